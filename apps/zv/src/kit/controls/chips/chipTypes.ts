import type {StyleProp, ViewStyle} from 'react-native'
import type {SelectionOption} from '../choice/SelectionOption'

/** Input chips can be taken away; action chips may have an icon on both sides. */
export type ChipType = 'SINGLE_SELECT' | 'MULTI_SELECT' | 'INPUT' | 'ACTION'

export interface ChipProps {
  id?: string
  option: SelectionOption
  onPress: (option: SelectionOption) => void
  type?: ChipType
  style?: StyleProp<ViewStyle>
  /** Of older screens: there is one design by now. */
  withNewDesign?: boolean
  numberOfLines?: number
  /** When off, the caller marks the option itself. */
  updateSelected?: boolean
}

/** A chosen single chip stays chosen; all others toggle. */
export function select(option: SelectionOption, type: ChipType) {
  option.selected = type === 'SINGLE_SELECT' || !option.selected
}

export function clearOthers(options: readonly SelectionOption[], chosen: SelectionOption) {
  for (const option of options) if (option.code !== chosen.code) option.selected = false
}
