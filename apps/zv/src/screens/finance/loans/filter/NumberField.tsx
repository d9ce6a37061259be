/*
 * Lays out a titled input for a number, with an optional prefix before it and one line of help
 * below. It holds no text itself: each change goes to onChange as typed and the field shows the
 * value it is given, so reading the number is up to the caller.
 */
import {injectViewId} from '@/core/automation/injectViewId'
import {Text} from '@/design-system/text/Text'
import {TextField} from '@/design-system/text-field/TextField'

interface NumberFieldProps {
  title: string
  prefix?: string
  value: string
  /**
   * Picks the keyboard only; the text is not checked against it.
   */
  isDecimal?: boolean
  error?: string
  /** Always there: one that came when the field is left would move the button that is being pressed. */
  hint?: string
  id: string
  onChange: (text: string) => void
  onBlur?: () => void
}

export function NumberField({title, prefix, value, isDecimal, error, hint, id, onChange, onBlur}: NumberFieldProps) {
  // An error takes the place of the hint. To keep the hint, leave the error undefined: an empty
  // text would replace it too.
  const help = error ?? hint
  return (
    <TextField error={Boolean(error)}>
      <TextField.TitleLayout>
        <TextField.TitleLayout.Title>{title}</TextField.TitleLayout.Title>
      </TextField.TitleLayout>
      <TextField.InputLayout>
        {prefix ? (
          <Text typography="body/s" color="text/active/secondary" style={{alignSelf: 'center'}}>
            {prefix}
          </Text>
        ) : null}
        <TextField.InputLayout.Input
          value={value}
          keyboardType={isDecimal ? 'decimal-pad' : 'number-pad'}
          returnKeyType="done"
          onChangeText={onChange}
          onBlur={onBlur}
          {...injectViewId(id)}
        />
      </TextField.InputLayout>
      {help ? (
        <TextField.HelperLayout>
          <TextField.HelperLayout.HelpText>{help}</TextField.HelperLayout.HelpText>
        </TextField.HelperLayout>
      ) : null}
    </TextField>
  )
}
