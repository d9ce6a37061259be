import type {ComponentProps} from 'react'
import {TextField} from '@/design-system/text-field/TextField'

type Input = ComponentProps<typeof TextField.InputLayout.Input>

interface InputFieldProps extends Input {
  label: string
  /** What is wrong with the text; nothing as long as it is fine. */
  errorText?: string
}

/** A field with its name above it, and below it what is wrong. */
export const InputField = ({label, errorText, ...input}: InputFieldProps) => (
  <TextField error={Boolean(errorText)}>
    <TextField.TitleLayout>
      <TextField.TitleLayout.Title>{label}</TextField.TitleLayout.Title>
    </TextField.TitleLayout>
    <TextField.InputLayout>
      <TextField.InputLayout.Input {...input} />
    </TextField.InputLayout>
    {errorText ? (
      <TextField.HelperLayout>
        <TextField.HelperLayout.HelpText>{errorText}</TextField.HelperLayout.HelpText>
      </TextField.HelperLayout>
    ) : null}
  </TextField>
)
