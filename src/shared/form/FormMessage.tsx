import { type ComponentProps, use, useEffect, useEffectEvent } from 'react';
import { InfoBox } from '@/ui';
import { ShowTopContext } from './FormScroll';

interface FormMessageProps extends ComponentProps<typeof InfoBox> {
  /** The same answer may come again. */
  isBusy?: boolean;
}

/** Stands above the fields, and comes into sight for who has pressed a button far below. */
export function FormMessage({ isBusy = false, ...box }: FormMessageProps) {
  const { message } = box;
  const showTop = use(ShowTopContext);
  const show = useEffectEvent(() => showTop());
  useEffect(() => {
    if (message && !isBusy) show();
  }, [message, isBusy]);
  return <InfoBox {...box} />;
}
