import type {StyleProp, TextStyle} from 'react-native'
import {injectViewId} from '@/core/automation/injectViewId'
import {TransitionText} from '@/design-system/internal/Transition'
import {SLIDE_MS} from '@/design-system/internal/useSlidingMarker'
import {growing} from '../../basics/text/growing'
import {useTextConfig} from '../../basics/text/TextConfigProvider'
import {TextType} from '../../basics/text/TextType'
import {useTheme} from '../../styles/theme'

interface AnimatedTabTextProps {
  text: string
  /** The marker stands on this tab, or slides to it. */
  isMarked: boolean
  type?: TextType
  selectedColor?: string
  unSelectedColor?: string
  style?: StyleProp<TextStyle>
  id?: string
}

/** A tab's label, whose colour changes while the marker slides under it. */
export function AnimatedTabText({text, isMarked, type = TextType.Title1, selectedColor, unSelectedColor, style, id}: AnimatedTabTextProps) {
  const {colors} = useTheme()
  const {theme} = useTextConfig()
  const color = isMarked ? (selectedColor ?? colors.zv_white) : (unSelectedColor ?? colors.zv_text_neutral_primary_v2)
  return (
    <TransitionText
      {...growing}
      numberOfLines={1}
      transition={{color: SLIDE_MS}}
      style={[theme[type], style, {color}]}
      {...injectViewId(id)}
    >
      {text}
    </TransitionText>
  )
}
