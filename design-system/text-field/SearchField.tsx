/*
 * A text field for searching, built on TextFieldComponent, so its parts share the same field
 * state. Its row puts a magnifying glass before the children, and its clear button shows by the
 * length the caller reports.
 */
import {SearchMagnifyingGlassOutline} from '../icons/SearchMagnifyingGlassOutline'
import {compound} from '../internal/compound'
import {stateToToken} from '../internal/pressState'
import {useVandra} from '../theme/useVandra'
import {withStaticProperties} from '../theme/withStaticProperties'
import {ClearButton, type ClearButtonProps} from './ClearButton'
import {TextField, TextFieldComponent, type TextFieldInputLayoutProps} from './TextField'
import {useTextField} from './textFieldState'

/**
 * The end padding is dropped because the clear button brings its own, which also makes that edge
 * pressable.
 */
function SearchFieldInputLayout({children, style, ...props}: TextFieldInputLayoutProps) {
  const {spacing} = useVandra()
  return (
    <TextField.InputLayout style={[{paddingEnd: 0, gap: spacing('x2')}, style]} elevation="soft/down/small" {...props}>
      {state => (
        <>
          <TextField.InputLayout.Icon>
            <SearchMagnifyingGlassOutline />
          </TextField.InputLayout.Icon>
          {stateToToken(children, state)}
        </>
      )}
    </TextField.InputLayout>
  )
}

/** There while the field holds text. */
function SearchFieldClearButton({style, ...props}: ClearButtonProps) {
  // Both hooks run before the early return, so their order stays the same whether or not the
  // button shows.
  const {spacing} = useVandra()
  // A currentLength that is 0 or not passed hides the button.
  if (!useTextField().currentLength) return null
  return <ClearButton style={[{paddingStart: 0, paddingEnd: spacing('x4')}, style]} {...props} />
}

export const SearchField = compound('SearchField', TextFieldComponent, {
  InputLayout: withStaticProperties(SearchFieldInputLayout, {
    Input: TextField.InputLayout.Input,
    ClearButton: SearchFieldClearButton,
  }),
})
