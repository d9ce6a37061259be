import {Palette} from './Palette'

const {gray, red, teal, purple, orange, blue, green, gold, white, black, transparent} = Palette

/** Brand colours are the same on every theme. */
const brand = {
  red: red[50],
  green: green[50],
  blue: blue[50],
  teal: teal[60],
  orange: orange[50],
  purple: purple[50],
  gold: gold[40],
  darkblue: blue[90],
}

/** Colours by what they are used for, on the light theme. */
export const BaseColors = {
  surface: '#FFFFFF',
  fill: {
    active: {primary: red[60], secondary: red[10], tertiary: gray[80]},
    inactive: {primary: gray[10], secondary: gray[70], tertiary: gray[30]},
    pressed: {primary: transparent.white[20]},
    hover: {
      primary: transparent.black[20],
      secondary: transparent.black[10],
      primaryRed: transparent.red[20],
      secondaryRed: transparent.red[10],
      primaryBlack: transparent.black[20],
      secondaryBlack: transparent.black[10],
    },
    error: {primary: red[60], secondary: red[10], tertiary: red[80]},
    warning: {primary: orange[50], secondary: orange[10], tertiary: orange[70]},
    success: {primary: green[60], secondary: green[10], tertiary: green[70]},
    neutral: {primary: gray[10], secondary: gray[0], tertiary: gray[20], quaternary: gray[80]},
    static: {primary: white[100], secondary: black[100]},
    focus: {primary: blue[60]},
    brand,
    transparency: {
      primary: transparent.black[10],
      secondary: transparent.white[10],
      primaryBlack: transparent.black[20],
      primaryWhite: transparent.white[20],
      secondaryBlack: transparent.black[10],
      secondaryWhite: transparent.white[20],
    },
    overlay: transparent.black[40],
  },
  text: {
    active: {primary: gray[90], secondary: gray[50], tertiary: gray[0], quaternary: red[70]},
    inactive: {primary: gray[40], secondary: gray[70], tertiary: gray[20]},
    pressed: {primary: transparent.white[20]},
    hover: {primary: transparent.black[20]},
    error: {primary: red[60], secondary: red[10], tertiary: red[70]},
    warning: {primary: orange[50], secondary: orange[10], tertiary: orange[70]},
    success: {primary: green[60], secondary: green[10], tertiary: green[80]},
    neutral: {primary: gray[50]},
    static: {primary: white[100], secondary: blue[100]},
    focus: {primary: blue[60]},
    brand,
  },
  border: {
    active: {primary: gray[40], secondary: gray[10], tertiary: gray[70], quaternary: red[70]},
    inactive: {primary: gray[20], secondary: gray[70], tertiary: gray[30]},
    pressed: {primary: transparent.white[20]},
    hover: {primary: transparent.black[20]},
    error: {primary: red[60], secondary: red[10], tertiary: red[70]},
    warning: {primary: orange[60], secondary: orange[10], tertiary: orange[70]},
    success: {primary: green[60], secondary: green[10], tertiary: green[70]},
    neutral: {primary: gray[50], secondary: red[20]},
    static: {primary: white[100], secondary: black[100]},
    focus: {primary: blue[60]},
    brand,
  },
  icon: {
    active: {primary: gray[90], secondary: gray[50], tertiary: gray[0]},
    inactive: {primary: gray[20], secondary: gray[70], tertiary: gray[30]},
    pressed: {primary: transparent.white[20]},
    hover: {primary: transparent.black[20]},
    error: {primary: red[60], secondary: red[10], tertiary: red[80]},
    warning: {primary: orange[50], secondary: orange[10], tertiary: orange[70]},
    success: {primary: green[60], secondary: green[10], tertiary: green[70]},
    neutral: {primary: gray[50]},
    static: {primary: white[100], secondary: black[100]},
    focus: {primary: blue[50]},
    brand,
  },
} as const
