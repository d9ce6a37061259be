import type {ViewStyle} from 'react-native'
import {HEADER_HEIGHT} from '@/core/navigation/barSizes'
import type {KitColors} from './colors'

const softBlack = 'rgba(40, 44, 46, 0.2)'

const shadow = (elevation: number, y: number, radius: number, opacity: number, color: string): ViewStyle => ({
  elevation,
  shadowOffset: {width: 0, height: y},
  shadowRadius: radius,
  shadowOpacity: opacity,
  shadowColor: color,
})

/** Named shadows, to be spread into a style of one's own. */
export const shadowStyles = (colors: KitColors) => {
  const white = {backgroundColor: colors.zv_white}
  return {
    appBarShadow: {...shadow(6, 2, 3, 0.4, colors.zv_grey_dark), ...white},
    appBarShadowBottom: {...shadow(6, -2, 3, 0.4, colors.zv_grey_dark), ...white},
    listingCardShadow: {...shadow(4, 2, 4, 1, softBlack), ...white},
    hardShadow: {...shadow(3, 2, 3, 1, softBlack), ...white},
    mapShadow: {...shadow(5, 2, 3, 1, softBlack), ...white},
    downSmall: shadow(4, 2, 4, 0.12, '#282C2E'),
    subtleShadow: {...shadow(5, 2, 24, 1, softBlack), ...white},
  }
}

/** Title row of a navigation bar. */
export const NAVIGATION_TITLE_HEIGHT = 52
/** Optional second row under a navigation bar. */
export const NAVIGATION_CHILD_HEIGHT = 48
/** Search bar with its back button's row, and without it. */
export const NAVIGATION_TITLE_HEIGHT_WITH_BACK_BTN = 104
export const NAVIGATION_SEARCH_TITLE_HEIGHT_NEW_DESIGN = 56
export const NAVIGATION_TITLE_HEIGHT_NEW_DESIGN = HEADER_HEIGHT
/** Beside a line of text. */
export const SMALL_ICON_SIZE = 16
