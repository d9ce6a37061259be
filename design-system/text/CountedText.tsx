import {Text} from '@/design-system/text/Text'
import type {CountedTextProps} from './CountedText.types'

export const CountedText = ({onLines, ...props}: CountedTextProps) => (
  <Text {...props} onTextLayout={onLines && (({nativeEvent}) => onLines(nativeEvent.lines.length))} />
)
