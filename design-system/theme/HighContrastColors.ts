import {BaseColors} from './BaseColors'
import {DarkColors} from './DarkColors'
import {Palette} from './Palette'
import type {ColorRoles} from './VandraTheme'

const {gray, red, orange, blue, green, transparent} = Palette

export const HighContrastColors: ColorRoles = {
  surface: '#16130E',
  fill: {
    // Its tints are those of the dark theme.
    ...DarkColors.fill,
    active: {primary: red[30], secondary: red[20], tertiary: gray[10]},
    inactive: {primary: gray[50], secondary: gray[90], tertiary: gray[10]},
    error: {primary: red[30], secondary: red[100], tertiary: red[10]},
    warning: {primary: orange[30], secondary: orange[100], tertiary: orange[10]},
    success: {primary: green[30], secondary: green[90], tertiary: green[40]},
    neutral: {primary: gray[100], secondary: gray[70], tertiary: gray[80], quaternary: gray[0]},
    focus: {primary: blue[30]},
  },
  text: {
    ...BaseColors.text,
    active: {primary: gray[0], secondary: gray[20], tertiary: gray[100], quaternary: red[70]},
    inactive: {primary: gray[90], secondary: gray[0], tertiary: gray[80]},
    pressed: {primary: transparent.white[20]},
    hover: {primary: transparent.black[20]},
    error: {primary: red[30], secondary: red[100], tertiary: red[40]},
    warning: {primary: orange[30], secondary: orange[10], tertiary: orange[40]},
    success: {primary: green[30], secondary: green[10], tertiary: green[40]},
    neutral: {primary: gray[30]},
    focus: {primary: blue[50]},
  },
  border: {
    ...BaseColors.border,
    active: {primary: gray[30], secondary: gray[40], tertiary: gray[70], quaternary: red[40]},
    inactive: {primary: gray[10], secondary: gray[70], tertiary: gray[30]},
    pressed: {primary: transparent.white[20]},
    hover: {primary: transparent.black[20]},
    error: {primary: red[50], secondary: red[60], tertiary: red[30]},
    warning: {primary: orange[60], secondary: orange[10], tertiary: orange[70]},
    success: {primary: green[50], secondary: green[70], tertiary: green[30]},
    neutral: {primary: gray[50], secondary: red[40]},
    focus: {primary: blue[50]},
  },
  icon: {
    ...BaseColors.icon,
    active: {primary: gray[0], secondary: gray[40], tertiary: gray[100]},
    inactive: {primary: gray[30], secondary: gray[50], tertiary: gray[10]},
    pressed: {primary: transparent.white[20]},
    hover: {primary: transparent.black[20]},
    error: {primary: red[30], secondary: red[10], tertiary: red[60]},
    warning: {primary: orange[50], secondary: orange[10], tertiary: orange[70]},
    success: {primary: green[30], secondary: green[10], tertiary: green[90]},
    neutral: {primary: gray[50]},
    focus: {primary: blue[50]},
  },
}
