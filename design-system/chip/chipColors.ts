import {firstMatch, type Rule} from '../internal/firstMatch'
import type {PressState} from '../internal/pressState'
import type {ColorToken} from '../theme/VandraTheme'

export interface ChipSettings {
  active?: boolean
  disabled?: boolean
}

interface Look {
  surface: ColorToken
  border: ColorToken
  text: ColorToken
}

const looks: readonly Rule<ChipSettings, Look>[] = [
  [{disabled: true}, {surface: 'fill/inactive/primary', border: 'border/inactive/primary', text: 'text/inactive/tertiary'}],
  [{active: true}, {surface: 'fill/neutral/quaternary', border: 'border/active/tertiary', text: 'text/active/tertiary'}],
]
const plain: Look = {surface: 'fill/neutral/secondary', border: 'border/active/primary', text: 'text/active/primary'}

const lookOf = (settings: ChipSettings) => firstMatch(looks, settings) ?? plain

export const surfaceColor = ({disabled}: Pick<PressState, 'disabled'>, active?: boolean) => lookOf({disabled, active}).surface
export const borderColor = ({disabled}: Pick<PressState, 'disabled'>, active?: boolean) => lookOf({disabled, active}).border
export const textColor = (disabled?: boolean, active?: boolean) => lookOf({disabled, active}).text
