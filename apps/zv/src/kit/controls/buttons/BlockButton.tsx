import {useTheme} from '../../styles/theme'
import {PlainButton, type PlainButtonProps} from './PlainButton'

export interface BlockButtonProps extends Omit<PlainButtonProps, 'loading'> {
  /** Anything but the named ones is white with a border. */
  theme?: 'PRIMARY' | 'TEAL' | 'LIGHT_TEAL' | 'WHITE'
  isLoading?: boolean
}

/** The older screens' main call to action. */
export function BlockButton({theme = 'PRIMARY', isLoading, ...props}: BlockButtonProps) {
  const {colors} = useTheme()
  const fill = {PRIMARY: undefined, TEAL: colors.zv_teal_darkest, LIGHT_TEAL: colors.zv_teal_dark, WHITE: undefined}[theme]
  return (
    <PlainButton
      type={theme === 'PRIMARY' ? 'primary' : 'secondary'}
      height={48}
      paint={fill ? {fill, words: colors.zv_white} : undefined}
      loading={isLoading}
      {...props}
    />
  )
}
