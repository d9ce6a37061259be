/** Only browsers have a Tab key that goes through a page. */
export const useComesNext = (_notice: {current: unknown}, _offer: unknown) => {}
