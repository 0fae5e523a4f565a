const { warn } = console;

/** The provider's library warns of what suits a developer's machine: its keys and sessions end with the process. */
console.warn = (...texts: unknown[]) => {
  if (!String(texts[0]).includes('oidc-provider WARNING')) warn(...texts);
};
