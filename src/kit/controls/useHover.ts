import { useState } from 'react';

interface PointerMove {
  nativeEvent: { pointerType?: string };
}

/** Whether a mouse is above what the handlers are given to. Only browsers tell. */
export function useHover() {
  const [isHovered, setHovered] = useState(false);
  const hoverHandlers = {
    onPointerEnter: ({ nativeEvent }: PointerMove) =>
      setHovered(nativeEvent.pointerType === 'mouse'),
    onPointerLeave: () => setHovered(false),
  };
  return { isHovered, hoverHandlers };
}
