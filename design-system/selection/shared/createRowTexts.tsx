import {RowText} from '../../internal/RowText'
import type {TextProps} from '../../text/Text'

/** The texts beside a check box, radio or switch. They grey out with it. */
export function createRowTexts(useIsDisabled: () => boolean) {
  function Label(props: TextProps) {
    return <RowText typography="body/s" color={useIsDisabled() ? 'text/inactive/tertiary' : 'text/active/primary'} {...props} />
  }
  function SecondaryText(props: TextProps) {
    return <RowText typography="body/xs" color={useIsDisabled() ? 'text/inactive/tertiary' : 'text/active/secondary'} {...props} />
  }
  return {Label, SecondaryText}
}
