/*
 * Makes an icon button 40 wide, or 32 when `small`.
 */
import {createIconBasedButton} from './IconBasedButton'

export const IconButton = createIconBasedButton('IconButton', 40, 32)
