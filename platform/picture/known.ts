/** More than any screen shows; browser and phone forget pictures as well. */
const MOST = 500

const addresses = new Set<string>()

/** Pictures that this run has shown: they are at hand, and needn't fade in again. */
export const known = {
  add(address: string) {
    addresses.delete(address)
    addresses.add(address)
    if (addresses.size > MOST) addresses.delete(addresses.values().next().value!)
  },
  has: (address?: string | null) => Boolean(address) && addresses.has(address!),
}
