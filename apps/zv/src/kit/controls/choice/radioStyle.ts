/*
 * Holds themed styles for a radio row, and the shape of its option.
 */
import {createStyle} from '../../styles/registry'

/**
 * A `button` of 18 with a border of 2 has 14 inside, which leaves 3 around a centred `selected` of
 * 8.
 */
export const dynamicStyle = createStyle(({colors}) => ({
  container: {flexDirection: 'row', alignItems: 'center'},
  title: {color: colors.zv_black, flex: 1},
  button: {width: 18, height: 18, borderRadius: 9, borderWidth: 2, alignItems: 'center', justifyContent: 'center'},
  selected: {width: 8, height: 8, borderRadius: 4},
  buttonContainer: {width: 28, height: 28, borderRadius: 100, borderWidth: 1, alignItems: 'center', justifyContent: 'center'},
  selectedContainer: {width: 20, height: 20, borderRadius: 100},
  groupButton: {paddingVertical: 12},
}))

export interface RadioOption {
  code: string
  description?: string
}
