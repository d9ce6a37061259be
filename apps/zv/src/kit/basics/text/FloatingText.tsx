import {useEffect, useState} from 'react'
import {StyleSheet, type StyleProp, type TextStyle, type ViewStyle} from 'react-native'
import {TransitionView} from '@/design-system/internal/Transition'
import {isCalm} from '@/platform/calm'
import {paced} from '@/platform/pace'
import {useTextScale} from '@/platform/text-scale'
import {View} from '../view/View'
import {growing} from './growing'
import {Text, type TextProps} from './Text'
import {useTextConfig} from './TextConfigProvider'
import {TextType} from './TextType'

export const LABEL_SWITCH_DELAY_MS = 2500
export const LABEL_SWITCH_DURATION_MS = paced(500)

interface FloatingTextProps extends Omit<TextProps, 'children' | 'style'> {
  data: readonly string[]
  /** The style of the box, which is as high as one line. */
  style?: StyleProp<ViewStyle>
  textStyle?: StyleProp<TextStyle>
}

/** Shows one text after the other in the same place, and rests on the first again: what never stops can't be read by everybody. */
export function FloatingText({data, type = TextType.BodyTextRegular, style, textStyle, ...props}: FloatingTextProps) {
  const [turn, setTurn] = useState(0)
  const isOver = isCalm() || turn >= data.length
  useEffect(() => {
    if (isOver) return
    const timer = setInterval(() => setTurn(last => last + 1), LABEL_SWITCH_DELAY_MS)
    return () => clearInterval(timer)
  }, [isOver])
  const lineHeight = useTextConfig().theme[type].lineHeight! * useTextScale(growing.maxFontSizeMultiplier)

  // The last text sinks while the current one rises; the next waits below.
  const turns = data.length > 1 ? [turn - 1, turn, turn + 1].filter(one => one >= 0) : data.length ? [0] : []
  return (
    <View style={[styles.box, {height: lineHeight}, style]}>
      {turns.map(one => {
        const isShown = one === turn || data.length === 1
        return (
          <TransitionView
            key={one}
            transition={{opacity: LABEL_SWITCH_DURATION_MS, transform: LABEL_SWITCH_DURATION_MS}}
            hidden={!isShown}
            style={[StyleSheet.absoluteFill, {opacity: isShown ? 1 : 0, transform: [{translateY: isShown ? 0 : lineHeight}]}]}
          >
            <Text {...props} type={type} style={textStyle}>
              {data[one % data.length]}
            </Text>
          </TransitionView>
        )
      })}
    </View>
  )
}

const styles = StyleSheet.create({box: {overflow: 'hidden'}})
