import {useVandra} from '../theme/useVandra'
import {pressProps} from './pressProps'
import {Text, type TextProps} from './Text'

interface MarkedTextProps extends Omit<TextProps, 'children'> {
  children: string
  /** How the marked parts stand out. Links do by themselves, where their colour can be read. */
  marked?: Omit<TextProps, 'children'>
  /** Makes links of them. They are told apart by their place. */
  onLinkPress?: (index: number) => void
  /** Of each link, by its place. */
  linkProps?: readonly Omit<TextProps, 'children'>[]
}

const ignore = () => {}

/** A translation that marks some of its parts with "<b>" and "</b>". */
export function MarkedText({children, marked, onLinkPress, linkProps = [], ...props}: MarkedTextProps) {
  const {color} = useVandra()
  const link = (index: number) =>
    onLinkPress && {
      style: [{color: color('text/active/quaternary')}, marked?.style],
      underline: true,
      ...pressProps(() => onLinkPress(index), ignore),
      ...linkProps[index],
    }
  return (
    <Text {...props}>
      {children.split(/<b>([\s\S]*?)<\/b>/).map((part, index) =>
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
