import {Palette} from './Palette'

export type Shadow = {
  readonly offset: {readonly x: number; readonly y: number}
  readonly color: string
  readonly alpha: number
  readonly blur: number
}

function shadows(alpha: number, direction: 1 | -1) {
  const shadow = (y: number, blur: number): Shadow => ({offset: {x: 0, y: y * direction}, color: Palette.gray[70], alpha, blur})
  return {large: shadow(8, 16), medium: shadow(4, 8), small: shadow(2, 4)}
}

export const BaseElevation = {
  soft: {down: shadows(0.12, 1), up: shadows(0.12, -1)},
  hard: {down: shadows(0.2, 1), up: shadows(0.2, -1)},
}
