import {Text, type TextProps} from '../text/Text'

/** A text that makes room for its neighbours in a row. Browsers do that by themselves, phones would push them out. */
export const RowText = ({style, ...props}: TextProps) => <Text {...props} style={[{flexShrink: 1}, style]} />
