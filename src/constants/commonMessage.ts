const commonMessages = {
  unknown: 'Unexpected Error Occurred!',
} as const;

/** The text for a failure that carries no usable message of its own. */
export function getCommonMessage(key: keyof typeof commonMessages): string {
  return commonMessages[key];
}
