/** Whether the keyboard can carry a bar of ours; only iPhones' can, whose number pad has no key to close it. */
export const INPUT_ACCESSORY_SUPPORTED: boolean = false
