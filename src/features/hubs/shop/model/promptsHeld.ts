import { createContext } from 'react';

/** True while the app itself has something to say first: the shop's prompts wait. */
export const PromptsHeld = createContext(false);
