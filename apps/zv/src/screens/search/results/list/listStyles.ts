/*
 * Keeps the styles that the list's header and sort button share, made from the theme's colours,
 * with the place shrinking so that the order stays whole.
 */
import {createStyle} from '@zv/kit/styles/registry'
import {shadowStyles} from '@zv/kit/styles/shared'
import {LIST_PADDING} from '../cards/listConstants'

export const listStyles = createStyle(({colors}) => ({
  headerBaseContainer: {flexDirection: 'row', alignItems: 'center', gap: 8, paddingHorizontal: LIST_PADDING},
  headerCountContainer: {flex: 1},
  sortButton: {alignSelf: 'flex-start', overflow: 'visible', ...shadowStyles(colors).appBarShadow},
  placeAndOrder: {flexDirection: 'row'},
  // The place makes room for it.
  order: {flexShrink: 0},
  place: {flexShrink: 1},
}))
