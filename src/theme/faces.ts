/** True once texts can be drawn: on a phone from the start, as their typefaces are part of the build. */
export const useTypefaces = (): boolean => true;
export const fetchTypefaces = (): void => {};
