import {Palette} from './Palette'

/** First colour first; whoever draws the gradient sets its direction. */
export type Gradient = readonly [string, string]

const {red, green, orange, blue, purple, teal, gold, transparent} = Palette
const gradient = (from: string, to: string): Gradient => [from, to]

export const BaseGradients = {
  single: {
    red: gradient(red[50], red[70]),
    green: gradient(green[50], green[70]),
    orange: gradient(orange[50], orange[70]),
    blue: gradient(blue[50], blue[70]),
    purple: gradient(purple[50], purple[70]),
    teal: gradient(teal[60], teal[70]),
  },
  double: {
    redOrange: gradient(red[50], orange[40]),
    blueTeal: gradient(blue[50], green[50]),
    greenTeal: gradient(green[50], teal[60]),
    goldOrange: gradient(gold[30], orange[40]),
    redPurple: gradient(red[50], purple[50]),
    greenBlue: gradient(green[50], blue[50]),
  },
  transparency: {
    black: {
      down: gradient(transparent.black[30], 'rgba(0,0,0,0)'),
      up: gradient('rgba(0,0,0,0)', transparent.black[30]),
    },
    white: {
      down: gradient(transparent.white[30], 'rgba(255,255,255,0)'),
      up: gradient('rgba(255,255,255,0)', transparent.white[30]),
    },
  },
}
