import {IconBasedButton, type IconButtonProps} from './IconBasedButton'
import {BORDER_WIDTH, restingElevation} from './buttonLook'

/** An icon on a white disc with a shadow. */
export const RoundButton = ({small, ...props}: IconButtonProps) => (
  <IconBasedButton
    side={small ? 40 : 48}
    backgroundColor={props.disabled ? 'fill/inactive/primary' : 'fill/neutral/secondary'}
    borderColor="border/active/primary"
    borderWidth={props.disabled ? 0 : BORDER_WIDTH}
    elevation={restingElevation}
    {...props}
  />
)
