/*
 * Draws options as a row of joined buttons and reports the code of the one pressed. The choice is
 * the caller's to keep: nothing changes here until a new `value` comes in.
 */
import {View, type ViewStyle} from 'react-native'
import {StandardButton} from './StandardButton'

interface StandardButtonPickerProps {
  /**
   * Codes must differ, as they are the React keys too. An `id` of 'beds' becomes 'beds-selected'
   * while its option is chosen.
   */
  data: readonly {code: string; description: string; id?: string}[]
  value?: string
  onValueChange: (code: string) => void
}

const squareStart: ViewStyle = {borderTopLeftRadius: 0, borderBottomLeftRadius: 0}
const squareEnd: ViewStyle = {borderTopRightRadius: 0, borderBottomRightRadius: 0}

/** Neighbours share one border line, and only the row's ends are round. */
function segmentStyle(index: number, count: number): ViewStyle {
  // Of three outlined buttons, the first gives up its right border and the last its left, so both
  // inner lines are the middle one's.
  if (index === 0) return {...squareEnd, borderRightWidth: 0}
  if (index === count - 1) return {...squareStart, borderLeftWidth: 0}
  return {...squareStart, ...squareEnd}
}

/** One choice out of a row of joined buttons. */
export function StandardButtonPicker({data, value, onValueChange}: StandardButtonPickerProps) {
  return (
    <View style={{flexDirection: 'row'}}>
      {data.map(({code, description, id}, index) => {
        // A missing `value`, or one that matches no code, leaves every button outlined.
        const selected = code === value
        return (
          <StandardButton
            key={code}
            title={description}
            type={selected ? 'contained' : 'outlined'}
            aria-pressed={selected}
            id={id && selected ? `${id}-selected` : id}
            style={segmentStyle(index, data.length)}
            onPress={() => onValueChange(code)}
          />
        )
      })}
    </View>
  )
}
