interface FoundPlace {
  shortName?: string
  /** The whole description. */
  name: string
  address: string
}

/** A building's address may tell its street alone. It is read, searched again and led to: the building has to be in it. */
export const addressToKeep = ({shortName = '', name, address}: FoundPlace) =>
  name === shortName || address.includes(shortName) ? address : name
