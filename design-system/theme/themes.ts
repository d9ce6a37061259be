import {BaseColors} from './BaseColors'
import {BaseElevation} from './BaseElevation'
import {BaseGradients} from './BaseGradients'
import {BaseTypography} from './BaseTypography'
import {DarkColors} from './DarkColors'
import {BaseBorderRadii, BaseBreakpoints, BaseSpacing} from './dimensions'
import {HighContrastColors} from './HighContrastColors'
import type {VandraTheme} from './VandraTheme'

export enum ThemeVariant {
  Light = 'Light',
  Dark = 'Dark',
  HighContrast = 'HighContrast',
}

export const BaseTheme: VandraTheme = {
  colors: BaseColors,
  gradients: BaseGradients,
  typography: BaseTypography,
  dimension: {spacing: BaseSpacing, breakpoint: BaseBreakpoints},
  shape: {borderRadius: BaseBorderRadii},
  elevation: BaseElevation,
  buttons: {fill: 'fill/active/primary', border: 'border/active/quaternary', borderRadius: 'full'},
  alerts: {borderRadius: 'medium'},
  card: {borderRadius: 'medium'},
  chips: {borderRadius: 'small'},
  toast: {borderRadius: 'medium'},
  placeholder: {borderRadius: 'full'},
  popover: {borderRadius: 'medium'},
  calendar: {borderRadius: 'medium'},
  tabContainer: {borderRadius: 'full'},
  tabControl: {borderRadius: 'full'},
  forms: {borderRadius: 'medium', lineBorderRadius: 'full', isSystemFont: true},
  selectionTile: {borderRadius: 'medium'},
  modal: {isHeaderDark: true},
}

export const DarkTheme: VandraTheme = {...BaseTheme, colors: DarkColors}
export const HighContrastTheme: VandraTheme = {...BaseTheme, colors: HighContrastColors}
