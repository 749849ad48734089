import { useEffect, useRef, useState } from 'react';

const TYPING_PAUSE = 300;

/** What is searched for. The field keeps its own text, so a letter draws nothing else until the shopper pauses. */
export function useSearchTerm(initial = '', onSearch?: (term: string) => void) {
  const [term, setTerm] = useState(initial);
  const [fieldKey, setFieldKey] = useState(0);
  const pause = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(pause.current), []);

  function type(text: string) {
    const typed = text.trim();
    clearTimeout(pause.current);
    pause.current = setTimeout(() => {
      setTerm(typed);
      if (typed && typed !== term) onSearch?.(typed);
    }, TYPING_PAUSE);
  }

  function clear() {
    clearTimeout(pause.current);
    setTerm('');
    setFieldKey((key) => key + 1);
  }

  /** `fieldKey` is the field's `key`: it starts empty again after `clear`. */
  return { term, type, clear, fieldKey };
}
