import {createStyle} from '@zv/kit/styles/registry'

/** Styles of a card's text part and the pieces it is made of. */
export const infoStyles = createStyle(({colors}) => ({
  block: {gap: 4},
  badge: {marginBottom: 8},
  badgeInHeader: {marginVertical: 8},
  footer: {flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 8, marginTop: 8},
  pills: {flexShrink: 1},
  posted: {flexDirection: 'row', alignItems: 'center', gap: 4},
  postedText: {color: colors.zv_grey_darker},
  headline: {marginTop: 8, textAlign: 'center', color: colors.zv_black},
  // From edge to edge of the card.
  prices: {marginTop: 12, marginHorizontal: -16},
  lister: {flexDirection: 'row', alignItems: 'center', gap: 12, marginTop: 12},
  listerText: {flex: 1, gap: 4},
  contact: {margin: 16},
  buttons: {flexDirection: 'row', gap: 8, marginTop: 16},
  button: {flex: 1},
}))
