/** Phones have no Tab key. */
export const useTabStop = (_page: number) => ({})
