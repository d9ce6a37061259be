import {commonRegexp} from '@/core/text/commonRegexp'
import {Text, type TextProps} from '@/design-system/text/Text'
import {useTheme} from '../../styles/theme'
import {pressProps} from './pressProps'

interface MarkedTextProps extends Omit<TextProps, 'children'> {
  children: string
  /** How the marked parts stand out, when they are no links. */
  marked?: Omit<TextProps, 'children'>
  /** Makes links of them. They are told apart by their place. */
  onLinkPress?: (index: number) => void
}

const ignore = () => {}

/** A translation that marks some of its parts with "<b>" and "</b>". */
export function MarkedText({children, marked, onLinkPress, ...props}: MarkedTextProps) {
  const {zv_brand_primary_high: color} = useTheme().colors
  const link = (index: number) => onLinkPress && {style: {color}, underline: true, ...pressProps(() => onLinkPress(index), ignore)}
  return (
    <Text {...props}>
      {children.split(commonRegexp.boldText).map((part, index) =>
        index % 2 ? (
          <Text key={index} typography={props.typography} color={props.color} {...marked} {...link((index - 1) / 2)}>
            {part}
          </Text>
        ) : (
          part
        ),
      )}
    </Text>
  )
}
