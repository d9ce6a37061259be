/** The browser's button is asked for in `browserHistory`. */
export const onHardwareBack = (_: () => boolean) => () => {}
