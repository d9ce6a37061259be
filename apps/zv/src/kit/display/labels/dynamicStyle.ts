import {createStyle} from '../../styles/registry'

/** Labels stand against the left edge of a card's picture. */
const rightCorners = {borderTopRightRadius: 5, borderBottomRightRadius: 5}
const caption = {justifyContent: 'center', paddingVertical: 1, paddingHorizontal: 10} as const

export const dynamicStyle = createStyle(({colors}) => ({
  listing: {alignSelf: 'flex-start', justifyContent: 'center', height: 20, ...rightCorners},
  listingTitle: {color: colors.zv_white, paddingHorizontal: 10},
  anchor: {...caption, ...rightCorners},
  pill: {...caption, borderRadius: 5, borderWidth: 1},
}))
