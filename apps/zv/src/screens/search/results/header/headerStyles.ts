import {createStyle} from '@zv/kit/styles/registry'
import {shadowStyles} from '@zv/kit/styles/shared'

export const headerStyles = createStyle(({colors}) => {
  const {appBarShadow} = shadowStyles(colors)
  return {
    headerContainer: {zIndex: 2},
    filterBar: appBarShadow,
    headerTopContainer: {flexDirection: 'row', gap: 16, paddingHorizontal: 16, paddingTop: 4, paddingBottom: 8},
    searchContainer: {flex: 1},
    filterButton: {alignSelf: 'flex-start', overflow: 'visible', padding: 12, ...appBarShadow},
    redDotWithNumber: {position: 'absolute', top: -4, right: -4, zIndex: 1, alignItems: 'center', justifyContent: 'center'},
  }
})
