export interface PaymentMethod {
  /** "ideal", "sofort", "giropay" … */
  brandCode: string;
  name: string;
  /** The banks to choose from, where a method needs one. */
  issuers?: { issuerId: string; name: string }[];
}

/** Where the guest goes next: a payment page, or this program's confirmation. */
export interface PaymentResult {
  responseUrl: string;
}

/** How a guest wants to pay. The app is opened again when `redirectToApp` is set. */
export interface PaymentRequest {
  brandCode: string;
  issuerId?: string;
  countryCode: string;
  redirectToApp: boolean;
}
