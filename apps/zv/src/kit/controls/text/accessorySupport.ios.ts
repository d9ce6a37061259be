export const INPUT_ACCESSORY_SUPPORTED: boolean = true
