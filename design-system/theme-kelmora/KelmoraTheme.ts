import {createTypography} from '../theme/BaseTypography'
import type {Partly} from '../theme/createProvider'
import {Palette} from '../theme/Palette'
import type {VandraTheme} from '../theme/VandraTheme'

export const KELMORA_FONT_FAMILY = 'Mulish'
export const KELMORA_FONT_WEIGHTS = {regular: '400', semiBold: '600'}

/** The one warm colour among the blues: for what somebody keeps, and for what comes on top. It stands on "fill/warning/secondary". */
export const WARM = '#FEB022'

const {blue, gold, gray} = Palette

/** What Kelmora changes on the light theme; the rest is Zorvani's. */
export const KelmoraTheme: Partly<VandraTheme> = {
  colors: {
    fill: {active: {primary: blue[60], secondary: blue[10]}, warning: {secondary: '#FFF1D6'}},
    text: {active: {quaternary: blue[70]}, focus: {primary: blue[60]}},
    border: {active: {quaternary: blue[70]}, neutral: {secondary: blue[30]}},
  },
  typography: createTypography({heading: KELMORA_FONT_FAMILY, body: KELMORA_FONT_FAMILY, weights: KELMORA_FONT_WEIGHTS}),
  buttons: {fill: 'fill/active/primary', border: 'border/active/quaternary', borderRadius: 'small'},
  alerts: {borderRadius: 'small'},
  card: {borderRadius: 'small-medium'},
  toast: {borderRadius: 'small'},
  placeholder: {borderRadius: 'medium'},
  popover: {borderRadius: 'small'},
  calendar: {borderRadius: 'small-medium'},
  forms: {borderRadius: 'small-medium', lineBorderRadius: 'small-medium', isSystemFont: false},
  selectionTile: {borderRadius: 'small-medium'},
  modal: {isHeaderDark: false},
}

/** The same in the dark, where words in blue have to be light. */
export const KelmoraDarkTheme: Partly<VandraTheme> = {
  ...KelmoraTheme,
  colors: {
    surface: gray[80],
    // What stands out from the page is lighter than it.
    fill: {
      active: {primary: blue[50], secondary: blue[90]},
      inactive: {primary: gray[70]},
      neutral: {primary: gray[70], tertiary: gray[60]},
      warning: {secondary: gold[80]},
    },
    text: {active: {quaternary: blue[20]}, inactive: {tertiary: gray[40]}, focus: {primary: blue[20]}},
    border: {
      active: {secondary: gray[60], quaternary: blue[30]},
      inactive: {primary: gray[60]},
      neutral: {secondary: blue[30]},
      focus: {primary: blue[20]},
    },
    icon: {inactive: {tertiary: gray[40]}, focus: {primary: blue[20]}},
  },
}
