/** A sale or a rental that was registered, as the services tell it. Rentals of private homes come with ranges in place of exact sizes. */
export interface PastTransaction {
  /** A day, such as "2024-03-05". */
  contractDate?: string | null
  transactedPrice?: number | null
  psf?: number | null
  psfMin?: number | null
  psfMax?: number | null
  areaSqft?: number | null
  areaSqftMin?: number | null
  areaSqftMax?: number | null
  landAreaSqft?: number | null
  bedrooms?: number | string | null
  floor?: string | null
  propertyType?: string | null
  flatTypeName?: string | null
  projectName?: string | null
  address?: string | null
  streetName?: string | null
  city?: string | null
  state?: string | null
  completionYear?: number | null
  tenureType?: string | null
  tenureYears?: number | null
  tenureStartYear?: number | string | null
  tenureUntilDate?: string | null
}
