/** How the market wants homes to be told. Screens read each where it matters; developers may try another value. */
const usual = {
  /** "Sale:" or "Rent:" before a price. */
  showsPriceTypeLabel: false,
  /** Of several prices, the one with this label stands on a card. Usually that is one without any. */
  preferredPriceLabelForSale: '',
  preferredPriceLabelForRent: '',
  /** No map says in which building a home is. */
  hideMarker: false,
  /** "Condominium (Duplex)". */
  showsUnitType: true,
  /** What a unit of its size costs, beside the size on a card: as the service tells it, or worked out from the price. */
  showsPricePerBuiltUpSize: false,
  showsPricePerLandArea: false,
  calculatesPricePerBuiltUpSize: false,
  calculatesPricePerLandArea: false,
  /** On the strip above the pictures of a card. */
  showsListerProfilePicture: true,
  /** A press on that strip opens the ways to reach the agent, else the home. */
  couldPresentListerProfile: true,
  /** Colours and logo of an agency are for agents with a licence. */
  respectsOrganisationBrandingByListerLicenseIdPresence: true,
  showsAgencyNameInAgencyBranding: false,
  /** Agents and developers have pages of their own. */
  agentProfile: true,
  /** What the page of a project tells, */
  description: true,
  projectInformation: true,
  promotion: true,
  propertyReview: true,
  /** and what it may tell as well. */
  childProperties: false,
  uniqueFeatures: false,
  threeSixtyTour: false,
  featuredArticles: false,
}

export type AppConfiguration = typeof usual

export const appConfiguration = {...usual}

/** What isn't named is as usual. */
export const tryConfiguration = (changes: Partial<AppConfiguration> = {}) => void Object.assign(appConfiguration, usual, changes)
