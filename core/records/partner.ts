/** A company whose people come to us under its name. */
export interface PartnerCompany {
  logoUrl?: string;
}
