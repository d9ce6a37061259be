import {BaseColors} from './BaseColors'
import {Palette} from './Palette'
import type {ColorRoles} from './VandraTheme'

const {gray, red, orange, blue, green, transparent} = Palette

export const DarkColors: ColorRoles = {
  surface: '#16130E',
  fill: {
    ...BaseColors.fill,
    active: {primary: red[50], secondary: red[30], tertiary: gray[20]},
    inactive: {primary: gray[60], secondary: gray[30], tertiary: gray[70]},
    pressed: {primary: transparent.black[20]},
    hover: {
      primary: transparent.white[20],
      secondary: transparent.white[10],
      primaryRed: transparent.red[20],
      secondaryRed: transparent.red[10],
      primaryBlack: transparent.black[20],
      secondaryBlack: transparent.black[10],
    },
    error: {primary: red[50], secondary: red[80], tertiary: red[30]},
    warning: {primary: orange[40], secondary: orange[80], tertiary: orange[30]},
    success: {primary: green[50], secondary: green[80], tertiary: green[30]},
    neutral: {primary: gray[100], secondary: gray[80], tertiary: gray[70], quaternary: gray[20]},
    focus: {primary: blue[50]},
    transparency: {
      primary: transparent.white[10],
      secondary: transparent.black[10],
      primaryBlack: transparent.white[20],
      primaryWhite: transparent.black[20],
      secondaryBlack: transparent.white[10],
      secondaryWhite: transparent.black[20],
    },
  },
  text: {
    ...BaseColors.text,
    active: {primary: gray[10], secondary: gray[30], tertiary: gray[100], quaternary: red[70]},
    inactive: {primary: gray[40], secondary: gray[20], tertiary: gray[70]},
    pressed: {primary: transparent.black[20]},
    hover: {primary: transparent.white[20]},
    error: {primary: red[30], secondary: red[80], tertiary: red[30]},
    warning: {primary: orange[50], secondary: orange[80], tertiary: orange[30]},
    success: {primary: green[50], secondary: green[80], tertiary: green[30]},
    neutral: {primary: gray[30]},
    focus: {primary: blue[50]},
  },
  border: {
    ...BaseColors.border,
    active: {primary: gray[50], secondary: gray[80], tertiary: gray[30], quaternary: red[60]},
    inactive: {primary: gray[80], secondary: gray[30], tertiary: gray[70]},
    pressed: {primary: transparent.black[20]},
    hover: {primary: transparent.white[20]},
    error: {primary: red[50], secondary: red[80], tertiary: red[30]},
    warning: {primary: orange[50], secondary: orange[80], tertiary: orange[30]},
    success: {primary: green[50], secondary: green[80], tertiary: green[30]},
    neutral: {primary: gray[30], secondary: red[80]},
    focus: {primary: blue[50]},
  },
  icon: {
    ...BaseColors.icon,
    active: {primary: gray[10], secondary: gray[50], tertiary: gray[100]},
    inactive: {primary: gray[40], secondary: gray[30], tertiary: gray[70]},
    pressed: {primary: transparent.black[20]},
    hover: {primary: transparent.white[20]},
    error: {primary: red[50], secondary: red[80], tertiary: red[20]},
    warning: {primary: orange[40], secondary: orange[80], tertiary: orange[30]},
    success: {primary: green[50], secondary: green[80], tertiary: green[30]},
    neutral: {primary: gray[40]},
    focus: {primary: blue[30]},
  },
}
