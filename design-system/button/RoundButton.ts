import {createIconBasedButton} from './IconBasedButton'

/** Larger than an `IconButton`, mostly over photos and maps. */
export const RoundButton = createIconBasedButton('RoundButton', 48, 40)
