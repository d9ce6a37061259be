import {RoundButton as VandraRoundButton} from '@/design-system/button/RoundButton'
import type {IconButtonProps} from './IconButton'

/** An icon on a white disc with a shadow. */
export const RoundButton = (props: IconButtonProps) => (
  <VandraRoundButton appearance="light" borderColor="border/active/primary" {...props} />
)
