import { useState } from 'react';

/**
 * For an input whose form gets something else than what is typed: "1,500" as 1500. The screen keeps showing what was
 * typed, so that nothing moves under the finger.
 */
export function usePlainText(value: string, onChange?: (text: string) => void, plain = (text: string) => text) {
  const [typed, setTyped] = useState(value);
  const change = (text: string) => {
    setTyped(text);
    onChange?.(plain(text));
  };
  return [plain(typed) === value ? typed : value, change] as const;
}
