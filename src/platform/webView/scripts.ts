/** A value as it stands in a script. Two line ends that JSON allows would end a line of an older engine's script. */
const literal = (value: unknown) =>
  JSON.stringify(value).replaceAll('\u2028', '\\u2028').replaceAll('\u2029', '\\u2029');

/** The platforms want scripts that end with a value. */
export const postScript = (text: string) => `window.postMessage(${literal(text)}, '*'); true;`;

export const viewportScript = (content: string) => `{
  const viewport = document.createElement('meta');
  viewport.name = 'viewport';
  viewport.content = ${literal(content)};
  document.head.append(viewport);
} true;`;
