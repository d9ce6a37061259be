import type {PressState} from '../internal/pressState'

/** The press state for controls of several parts: `props` go onto their `Surface.Pressable`, `state` to the parts that grey out with it. */
export function usePressableState<Props extends {disabled?: boolean | null}>(props: Props) {
  const state: PressState = {pressed: false, hovered: false, focused: false, disabled: Boolean(props.disabled)}
  return {props, state}
}
