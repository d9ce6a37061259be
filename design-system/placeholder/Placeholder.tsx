import type {ViewProps} from 'react-native'
import {Surface} from '../surface/Surface'
import {useVandra} from '../theme/useVandra'

/** Holds the place of a line of text that is still to come. */
export const Placeholder = (props: ViewProps) => (
  <Surface aria-hidden backgroundColor="fill/neutral/primary" borderRadius={useVandra().placeholderBorderRadius()} {...props} />
)
