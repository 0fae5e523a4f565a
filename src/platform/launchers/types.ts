/** Hands a customer's contact details to the phone's own apps. Each fails when no app takes them. */
export interface Launchers {
  /** The phone asks before it dials. */
  call(phoneNumber: string): Promise<void>;
  /** Opens a new, empty text message. */
  text(phoneNumber: string): Promise<void>;
  /** Opens a new, empty mail. */
  mail(address: string): Promise<void>;
  /** Shows the way to a place: "29.76,-95.36", or an address. */
  directions(destination: string): Promise<void>;
}
