import type {PlatformPressState} from './PlatformPressable.types'

/** What a pressable control tells its colours, shadow, style and content about itself. */
export type PressState = {
  readonly pressed: boolean
  readonly hovered: boolean
  readonly focused: boolean
  readonly disabled: boolean
}

/** A value, or how it follows from the press state. */
export type ByPressState<Value> = Value | ((state: PressState) => Value)

export const stateToToken = <Value>(value: ByPressState<Value>, state: PressState): Value =>
  typeof value === 'function' ? (value as (state: PressState) => Value)(state) : value

export const mergeState = <Value>(render: (state: PressState) => Value, state: PlatformPressState, disabled?: boolean | null): Value =>
  render({pressed: state.pressed, hovered: Boolean(state.hovered), focused: Boolean(state.focused), disabled: Boolean(disabled)})
