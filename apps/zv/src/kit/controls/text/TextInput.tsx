import type {ReactNode} from 'react'
import type {StyleProp, TextStyle} from 'react-native'
import {injectViewId} from '@/core/automation/injectViewId'
import {SearchMagnifyingGlassOutline} from '@/design-system/icons/SearchMagnifyingGlassOutline'
import {DefaultSurfaceForeground} from '@/design-system/surface/DefaultSurfaceForeground'
import {Surface} from '@/design-system/surface/Surface'
import {SearchField} from '@/design-system/text-field/SearchField'
import {TextField} from '@/design-system/text-field/TextField'
import type {TextFieldInputProps} from '@/design-system/text-field/TextFieldInput'
import {useTextField, useTextFieldColor} from '@/design-system/text-field/textFieldState'
import {Unit} from '@/design-system/text-field/Unit'
import {useVandra} from '@/design-system/theme/useVandra'
import {Touchable} from '../../basics/touchable/Touchable'
import type {GlyphName} from '../../icons/font/Icon'
import {IconConsumer} from '../../icons/font/IconConsumer'

const CANCEL_ICON_HIT_SLOP = {top: 12, left: 4, right: 12, bottom: 12}

export interface TextInputProps extends Omit<TextFieldInputProps, 'id' | 'style'> {
  id?: string
  showPlaceholderOnFocus?: boolean
  prefixText?: string
  onPrefixPress?: () => void
  prefixTextId?: string
  /** Shows the affixes even while the input is empty and at rest. */
  prefixTextAlwaysVisible?: boolean
  suffixText?: string
  suffixIcon?: GlyphName
  onSuffixIconPress?: () => void
  /** What a press on the icon does, for screen readers. */
  suffixIconLabel?: string
  suffixElement?: ReactNode
  withSearchIcon?: boolean
  withCancelIcon?: boolean
  clearIconId?: string
  backgroundColor?: string
  style?: StyleProp<TextStyle>
}

/** What is typed into, with what stands beside it. Screens place it as a `TextField`. */
export function TextInput({
  value,
  onChangeText,
  placeholder,
  showPlaceholderOnFocus = false,
  prefixText,
  onPrefixPress,
  prefixTextId,
  prefixTextAlwaysVisible = false,
  suffixText,
  suffixIcon,
  onSuffixIconPress,
  suffixIconLabel,
  suffixElement,
  withSearchIcon = false,
  withCancelIcon = false,
  clearIconId,
  backgroundColor,
  id,
  ...props
}: TextInputProps) {
  const {color, spacing} = useVandra()
  const iconColor = color(useTextFieldColor('icon'))
  const isFocused = useTextField().focused
  const hasAffixes = Boolean(value || isFocused || prefixTextAlwaysVisible)
  const prefix = prefixText && hasAffixes ? <Unit>{prefixText}</Unit> : null

  return (
    <TextField.InputLayout style={backgroundColor ? {backgroundColor} : undefined}>
      {withSearchIcon ? (
        <TextField.InputLayout.Icon>
          <SearchMagnifyingGlassOutline />
        </TextField.InputLayout.Icon>
      ) : null}
      {prefix && onPrefixPress ? (
        <Touchable id={prefixTextId} hitSlop={12} onPress={onPrefixPress} style={{alignSelf: 'center'}}>
          {prefix}
        </Touchable>
      ) : (
        prefix
      )}
      <TextField.InputLayout.Input
        {...props}
        // The counter never stops the typing.
        maxLength={undefined}
        placeholder={!value && (!isFocused || showPlaceholderOnFocus) ? placeholder : undefined}
        value={value}
        onChangeText={onChangeText}
        {...injectViewId(id)}
      />
      {withCancelIcon ? (
        <SearchField.InputLayout.ClearButton
          hitSlop={CANCEL_ICON_HIT_SLOP}
          style={{paddingEnd: 0}}
          onPress={() => onChangeText?.('')}
          {...injectViewId(clearIconId)}
        />
      ) : null}
      {suffixText && hasAffixes ? <Unit>{suffixText}</Unit> : null}
      {suffixIcon ? (
        <Surface.Pressable
          role="button"
          aria-label={suffixIconLabel}
          foregroundColor={DefaultSurfaceForeground}
          borderRadius="full"
          // As wide as a finger, up to the edge of the field.
          style={{padding: spacing('x3'), marginEnd: -spacing('x3')}}
          onPress={onSuffixIconPress}
        >
          <IconConsumer name={suffixIcon} style={{fontSize: 24, color: iconColor}} />
        </Surface.Pressable>
      ) : null}
      {suffixElement}
    </TextField.InputLayout>
  )
}
