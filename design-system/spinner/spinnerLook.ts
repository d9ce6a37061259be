import type {ViewProps} from 'react-native'
import type {ColorToken} from '../theme/VandraTheme'

export type SpinnerSize = 'default' | 'small' | 'xsmall'
export type SpinnerColor = 'light' | 'dark' | 'red' | 'orange' | 'green'
export type SpinnerProps = ViewProps & {size?: SpinnerSize; color?: SpinnerColor}

const sizes: Record<SpinnerSize, {size: number; strokeWidth: number}> = {
  default: {size: 32, strokeWidth: 3},
  small: {size: 24, strokeWidth: 2.5},
  xsmall: {size: 16, strokeWidth: 1.5},
}

/** The ring (`bg`) and the arc that runs on it (`fill`). */
const colors: Record<SpinnerColor, {bg: ColorToken; fill: ColorToken}> = {
  light: {bg: 'fill/pressed/primary', fill: 'fill/neutral/secondary'},
  dark: {bg: 'fill/hover/primary', fill: 'fill/active/tertiary'},
  red: {bg: 'fill/error/secondary', fill: 'fill/error/primary'},
  orange: {bg: 'fill/warning/secondary', fill: 'fill/warning/primary'},
  green: {bg: 'fill/success/secondary', fill: 'fill/success/primary'},
}

export const getSpinnerSize = (size: SpinnerSize) => sizes[size] ?? sizes.default
export const getSpinnerType = (color: SpinnerColor) => colors[color] ?? colors.light
