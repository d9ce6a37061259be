/*
 * Holds the themed styles that header bars share, built from the current theme's colours.
 * Components get them by passing `barStyles` to `getCurrentThemeStyle`, so colours belong in the
 * factory and not in a static sheet.
 */
import {createStyle} from '@zv/kit/styles/registry'
import {NAVIGATION_TITLE_HEIGHT, shadowStyles} from '@zv/kit/styles/shared'

/** Where no status bar keeps the title off the edge. */
export const MIN_PADDING_TOP = 12

export const barStyles = createStyle(({colors}) => {
  // The base of both button frames. Their radii of 50 and 40 each exceed half of the 40 side, so
  // both come out as circles. `as const` keeps the alignment values as literals, which style types
  // demand.
  const round = {
    width: 40,
    height: 40,
    borderWidth: 1,
    borderColor: colors.zv_white,
    alignItems: 'center',
    justifyContent: 'center',
  } as const
  return {
    light: {backgroundColor: colors.zv_white},
    dark: {backgroundColor: colors.zv_teal_darkest},
    shadow: shadowStyles(colors).appBarShadow,
    row: {flexDirection: 'row', alignItems: 'center', paddingHorizontal: 16},
    titleRow: {minHeight: NAVIGATION_TITLE_HEIGHT, columnGap: 16},
    title: {flex: 1},
    right: {minWidth: 56, alignItems: 'flex-end'},
    backFrame: {...round, borderRadius: 50, backgroundColor: colors.zv_white},
    cancelFrame: {...round, borderRadius: 40, paddingTop: 1, paddingLeft: 1, backgroundColor: colors.zv_white},
    blackGlyph: {color: colors.zv_black},
  }
})
