/*
 * Shows a text with the part that matches a value in the error colour. The limit of one line
 * stands before the passed props, so a caller can override it.
 */
import {Text, type TextProps} from '@/design-system/text/Text'
import {highlight} from './highlight'

interface HighlightedTextProps extends Omit<TextProps, 'children'> {
  text: string
  /** What to look for in it. */
  value: string
}

export function HighlightedText({text, value, ...props}: HighlightedTextProps) {
  const [before, match, after] = highlight(text, value)
  return (
    <Text numberOfLines={1} {...props}>
      {before}
      {match ? (
        <Text typography={props.typography} color="text/error/primary">
          {match}
        </Text>
      ) : null}
      {after}
    </Text>
  )
}
