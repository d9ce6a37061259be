import {createStyle} from '@zv/kit/styles/registry'
import {shadowStyles} from '@zv/kit/styles/shared'

export const listStyles = createStyle(({colors}) => ({
  headerBaseContainer: {flexDirection: 'row', alignItems: 'center', gap: 8, paddingHorizontal: 16},
  headerCountContainer: {flex: 1},
  sortButton: {alignSelf: 'flex-start', overflow: 'visible', ...shadowStyles(colors).appBarShadow},
  placeAndOrder: {flexDirection: 'row'},
  // The place makes room for it.
  order: {flexShrink: 0},
  place: {flexShrink: 1},
}))
