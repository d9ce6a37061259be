import {createTypography} from '../theme/BaseTypography'
import type {Partly} from '../theme/createProvider'
import {Palette} from '../theme/Palette'
import type {VandraTheme} from '../theme/VandraTheme'

export const KELMORA_FONT_FAMILY = 'Mulish'
export const KELMORA_FONT_WEIGHTS = {regular: '400', semiBold: '600'}

/** The one warm colour among the blues: for what somebody keeps, and for what comes on top. */
export const warm = {accent: '#FEB022', ground: '#FFF1D6'} as const

const {blue} = Palette

/** What Kelmora changes on the light theme; the rest is Zorvani's. */
export const KelmoraTheme: Partly<VandraTheme> = {
  colors: {
    fill: {active: {primary: blue[60], secondary: blue[10]}},
    text: {active: {quaternary: blue[70]}, focus: {primary: blue[60]}},
    border: {active: {quaternary: blue[70]}, neutral: {secondary: blue[30]}},
  },
  typography: createTypography({heading: KELMORA_FONT_FAMILY, body: KELMORA_FONT_FAMILY, weights: KELMORA_FONT_WEIGHTS}),
  buttons: {borderRadius: 'small'},
  alerts: {borderRadius: 'small'},
  card: {borderRadius: 'small-medium'},
  chips: {borderRadius: 'xsmall'},
  toast: {borderRadius: 'small'},
  placeholder: {borderRadius: 'medium'},
  popover: {borderRadius: 'small'},
  calendar: {borderRadius: 'small-medium'},
  tabContainer: {borderRadius: 'small'},
  tabControl: {borderRadius: 'xsmall'},
  forms: {borderRadius: 'small-medium'},
  selectionTile: {borderRadius: 'small-medium'},
  modal: {isHeaderDark: false},
}
