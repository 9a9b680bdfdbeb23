import { Component, type ReactNode } from 'react';

interface DialogBoundaryProps {
  onCrash: () => void;
  children: ReactNode;
}

/** A dialog that can't be drawn goes, and leaves the app below it as it was. */
export class DialogBoundary extends Component<DialogBoundaryProps> {
  override state = { hasCrashed: false };

  static getDerivedStateFromError() {
    return { hasCrashed: true };
  }

  override componentDidCatch() {
    this.props.onCrash();
  }

  /** The next dialog gets its chance. */
  override componentDidUpdate({ children }: DialogBoundaryProps) {
    if (this.state.hasCrashed && children !== this.props.children) {
      this.setState({ hasCrashed: false });
    }
  }

  override render() {
    return this.state.hasCrashed ? null : this.props.children;
  }
}
