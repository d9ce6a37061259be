import {IconBasedButton, type IconButtonProps} from './IconBasedButton'

/** Nothing but an icon. */
export const IconButton = ({small, ...props}: IconButtonProps) => <IconBasedButton side={small ? 32 : 40} {...props} />
