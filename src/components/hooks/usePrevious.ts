import { useEffect, useState } from 'react';

function createMemory<Value>() {
  let kept: Value | undefined;
  return {
    read: () => kept,
    keep: (value: Value) => {
      kept = value;
    },
  };
}

/** The value of the render before, changed or not; nothing at the first. */
export function usePrevious<Value>(value: Value): Value | undefined {
  // The React Compiler would cache `memory.read()`, because `memory` is always the same object.
  'use no memo';
  const [memory] = useState(createMemory<Value>);
  const previous = memory.read();
  useEffect(() => memory.keep(value));
  return previous;
}
