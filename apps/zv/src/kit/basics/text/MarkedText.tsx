import {Text, type TextProps} from '@/design-system/text/Text'
import {commonRegexp} from '@/core/text/commonRegexp'

interface MarkedTextProps extends Omit<TextProps, 'children'> {
  children: string
  /** The look of a part, by its place among the marked ones. */
  marked: (index: number) => TextProps
}

/** A translation that marks some of its parts with "<b>" and "</b>": links, or what has to stand out. */
export const MarkedText = ({children, marked, ...props}: MarkedTextProps) => (
  <Text {...props}>
    {children.split(commonRegexp.boldText).map((part, index) =>
      index % 2 ? (
        <Text key={index} typography={props.typography} color={props.color} {...marked((index - 1) / 2)}>
          {part}
        </Text>
      ) : (
        part
      ),
    )}
  </Text>
)
