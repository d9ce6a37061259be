/** The gap between the result list and the edges of the screen. */
export const LIST_PADDING = 16

/** The result that our own services stand before. */
export const PROMOTIONAL_SERVICES_INDEX = 5

/** From when on one of the older, smaller cards counts as seen. */
export const LIST_VIEWABILITY_CONFIG = {itemVisiblePercentThreshold: 70}

/** The colour behind the agent's name where no agency shows its own colour. */
export const baseBannerColor = '#EFF1F5'

/** The agencies' own colours by agency id, for the largest cards. */
export const agencyColors: Readonly<Record<string, string>> = {
  2: '#BB162C',
  5: '#B5531C',
  11: '#7A0B0B',
  3673: '#82613D',
  4186: '#B5531C',
  4338: '#890802',
  4618: '#03487A',
  4647: '#002D62',
  4701: '#921429',
  5637: '#93700F',
  5752: '#93700F',
  7557: '#030504',
  12870: '#56286F',
  13230: '#9B1216',
  13565: '#1D314E',
  13915: '#414142',
  14266: '#7B5C56',
  14659: '#113B7B',
  default: '#1C1F22',
}
