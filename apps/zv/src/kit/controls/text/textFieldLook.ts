import type {KitColors} from '../../styles/colors'

export const TextFieldTheme = {Default: 'default', Teal: 'teal'} as const
export type TextFieldTheme = (typeof TextFieldTheme)[keyof typeof TextFieldTheme]

interface State {
  isFocused: boolean
  /** An error without a text counts for the border alone. */
  error?: string
  editable: boolean
}

/** The teal look stands on dark backgrounds. */
export function textInputLook(theme: TextFieldTheme | undefined, colors: KitColors, {isFocused, error, editable}: State) {
  const hasError = error !== undefined && error !== null
  if (theme === TextFieldTheme.Teal) {
    return {
      border: {borderWidth: hasError || isFocused ? 2 : 1, borderColor: hasError ? colors.zv_orange : colors.zv_white},
      text: colors.zv_white,
      placeholder: colors.zv_grey,
      prefix: colors.zv_teal_lighter,
      cursor: colors.zv_white,
    }
  }
  const idleBorder = isFocused ? colors.zv_black : colors.zv_grey_medium
  return {
    border: {borderWidth: isFocused && !hasError ? 2 : 1, borderColor: hasError ? colors.zv_orange : idleBorder},
    text: editable ? colors.zv_black : colors.zv_grey_darker,
    placeholder: colors.zv_grey_darker,
    prefix: colors.zv_black,
    cursor: undefined,
  }
}

export function labelLook(theme: TextFieldTheme | undefined, colors: KitColors, {error, editable}: Omit<State, 'isFocused'>) {
  const isTeal = theme === TextFieldTheme.Teal
  const calm = isTeal ? colors.zv_white : editable ? colors.zv_black : colors.zv_grey_darker
  return {
    label: error ? (isTeal ? colors.zv_orange : colors.zv_orange_dark) : calm,
    background: isTeal ? colors.zv_teal_darkest : colors.zv_white,
    error: isTeal ? colors.zv_orange_lighter : colors.zv_orange_dark,
  }
}
