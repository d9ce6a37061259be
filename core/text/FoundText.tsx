import {Text, type TextProps} from '@/design-system/text/Text'
import {markWords} from './markWords'

interface FoundTextProps extends Omit<TextProps, 'children'> {
  text: string
  /** What somebody searches for. */
  typed?: string
}

/** What a search has found, with the typed words in bold. */
export const FoundText = ({text, typed = '', ...props}: FoundTextProps) => (
  <Text numberOfLines={2} {...props}>
    {markWords(text, typed).map((piece, index) =>
      index % 2 ? (
        <Text key={index} typography={props.typography === 'body/xs' ? 'label/s' : 'label/m'} color={props.color}>
          {piece}
        </Text>
      ) : (
        piece
      ),
    )}
  </Text>
)
