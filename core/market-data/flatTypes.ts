/** Singapore's public flats as people call them. Short lists write them by their codes, as `propertyTypes/sg` does. */
export const flatTypeNames: Partial<Record<string, string>> = {
  '1R': '1-room',
  '2A': '2-room Model A',
  '2I': '2-room Improved',
  '2S': '2-room Standard',
  '2RF': '2-room Flexi',
  '3A': '3-room Model A',
  '3NG': '3-room New Generation',
  '3Am': '3-room Model A (modified)',
  '3NGm': '3-room New Generation (modified)',
  '3I': '3-room Improved',
  '3Im': '3-room Improved (modified)',
  '3S': '3-room Simplified',
  '3STD': '3-room Standard',
  '3PA': '3-room Premium',
  '4A': '4-room Model A',
  '4NG': '4-room New Generation',
  '4PA': '4-room Premium',
  '4I': '4-room Improved',
  '4S': '4-room Simplified',
  '4STD': '4-room Standard',
  '5A': '5-room Model A',
  '5I': '5-room Improved',
  '5PA': '5-room Premium',
  '5S': '5-room Standard',
  '6J': 'Jumbo',
  EA: 'Executive Apartment',
  EM: 'Executive Maisonette',
  MG: '3Gen',
  TE: 'Executive Terrace',
}

const flatsWith = (count: string) => Object.keys(flatTypeNames).filter(code => code.startsWith(count))

/** People choose flats by the number of rooms, whatever their types. */
export const flatsByRooms = [
  ...['2', '3', '4', '5'].map(count => ({code: `${count}ROOM`, name: `${count}-room`, types: flatsWith(count)})),
  {code: 'EXEC', name: 'Executive', types: ['EA', 'EM', 'TE']},
]
