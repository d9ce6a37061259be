/** The parts of Singapore that agents name when they say where they work. */
export interface AgentRegion {
  /** Its districts, from the first to the last. */
  id: string
  name: string
  code: string
}

export const districts: readonly AgentRegion[] = [
  {id: 'D01-08', name: 'City & South West (D01-08)', code: 'A'},
  {id: 'D09-10', name: 'Orchard / Holland (D09-10)', code: 'B'},
  {id: 'D11-12', name: 'Newton / Bt. Timah (D11-12)', code: 'C'},
  {id: 'D12-14', name: 'Balestier / Geylang (D12-14)', code: 'D'},
  {id: 'D15-16', name: 'East Coast (D15-16)', code: 'E'},
  {id: 'D17-18', name: 'Changi / Pasir Ris (D17-18)', code: 'F'},
  {id: 'D19-20', name: 'Serangoon / Thomson (D19-20)', code: 'G'},
  {id: 'D21-24', name: 'West (D21-24)', code: 'H'},
  {id: 'D25-28', name: 'North (D25-28)', code: 'I'},
]

export const getSelectedRegionFromCode = (code?: string) => districts.find(region => region.code === code)

/** "D12-14" is D12, D13 and D14. Nothing for a code that names no region. */
export function getDistrictCodesFromRegion(code: string): string[] {
  const region = getSelectedRegionFromCode(code)
  if (!region) return []
  const [first, last] = region.id.replace('D', '').split('-').map(Number)
  return Array.from({length: last - first + 1}, (_, index) => `D${String(first + index).padStart(2, '0')}`)
}
