import type {ColorToken} from '../theme/VandraTheme'

/** The ground of a row while it is pressed. */
export const surfaceBackground = ({pressed}: {pressed: boolean}): ColorToken | undefined => (pressed ? 'fill/inactive/primary' : undefined)
