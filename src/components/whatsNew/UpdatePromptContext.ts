import { createContext } from 'react';

/** Whether the prompt to update the app is open: the slides wait, for they would cover it. */
export const UpdatePromptContext = createContext(false);
