import { useState, type PointerEvent } from 'react';

/** Whether somebody is at something that moves by itself: with the mouse over it, or with the keyboard in it. */
export function useIsPointedAt() {
  const [isHeld, setIsHeld] = useState(false);
  const hold = {
    onPointerEnter: ({ pointerType }: PointerEvent) => setIsHeld(pointerType === 'mouse'),
    onPointerLeave: () => setIsHeld(false),
    onFocus: () => setIsHeld(true),
    onBlur: () => setIsHeld(false),
  };
  return [isHeld, hold] as const;
}
