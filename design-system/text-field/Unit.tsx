import {RowText} from '../internal/RowText'
import type {TextProps} from '../text/Text'

/** A currency, unit or dial code beside what is typed. */
export const Unit = ({style, ...props}: TextProps) => (
  <RowText typography="body/xs" color="text/active/secondary" style={[{alignSelf: 'center'}, style]} {...props} />
)
