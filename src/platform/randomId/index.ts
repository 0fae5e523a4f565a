/** A new random identifier (UUID version 4). */
export { randomUUID } from 'expo-crypto';
