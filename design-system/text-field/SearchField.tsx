import type {StyleProp, ViewStyle} from 'react-native'
import {CrossedSmallDeleteRemoveOutline} from '../icons/CrossedSmallDeleteRemoveOutline'
import {SearchMagnifyingGlassOutline} from '../icons/SearchMagnifyingGlassOutline'
import {compound} from '../internal/compound'
import {defaultWord} from '../internal/defaultWords'
import {stateToToken} from '../internal/pressState'
import {DefaultSurfaceForeground} from '../surface/DefaultSurfaceForeground'
import {Surface} from '../surface/Surface'
import type {SurfacePressableProps} from '../surface/SurfacePressable'
import {useVandra} from '../theme/useVandra'
import {withStaticProperties} from '../theme/withStaticProperties'
import {TextField, TextFieldComponent, type TextFieldInputLayoutProps} from './TextField'
import {useTextField} from './textFieldState'

function SearchFieldInputLayout({children, ...props}: TextFieldInputLayoutProps) {
  const {spacing} = useVandra()
  return (
    <TextField.InputLayout style={{paddingEnd: 0, gap: spacing('x2')}} elevation="soft/down/small" {...props}>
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

type ClearButtonProps = Omit<SurfacePressableProps, 'style' | 'children'> & {style?: StyleProp<ViewStyle>}

/** There while the field holds text; what a press clears is up to the caller. */
function SearchFieldClearButton({style, ...props}: ClearButtonProps) {
  const {spacing} = useVandra()
  if (!useTextField().currentLength) return null
  return (
    <Surface.Pressable
      role="button"
      aria-label={defaultWord('clear')}
      foregroundColor={DefaultSurfaceForeground}
      borderTopEndRadius="full"
      borderBottomEndRadius="full"
      style={[{paddingEnd: spacing('x4')}, style]}
      {...props}
    >
      <TextField.InputLayout.Icon>
        <CrossedSmallDeleteRemoveOutline />
      </TextField.InputLayout.Icon>
    </Surface.Pressable>
  )
}

export const SearchField = compound('SearchField', TextFieldComponent, {
  InputLayout: withStaticProperties(SearchFieldInputLayout, {
    Input: TextField.InputLayout.Input,
    ClearButton: SearchFieldClearButton,
  }),
})
