/*
 * Puts a label and its value at opposite ends of one line, centred on each other vertically.
 */
import type {StyleProp, ViewStyle} from 'react-native'
import {injectViewId} from '@/core/automation/injectViewId'
import {RowText} from '@/design-system/internal/RowText'
import {View} from '../../basics/view/View'

interface RowLayoutProps {
  label: string
  /** The value, at the end of the line. */
  subLabel: string
  /**
   * Marks the label; the value gets a derived one, so `price` gives `price-subLabel`. Without an
   * id, neither gets one.
   */
  id?: string
  styles?: StyleProp<ViewStyle>
}

export const RowLayout = ({label, subLabel, id, styles}: RowLayoutProps) => (
  <View style={[{flexDirection: 'row', justifyContent: 'space-between', alignItems: 'center'}, styles]}>
    <RowText typography="body/s" {...injectViewId(id)}>
      {label}
    </RowText>
    <RowText typography="body/s" {...injectViewId(id && `${id}-subLabel`)}>
      {subLabel}
    </RowText>
  </View>
)
