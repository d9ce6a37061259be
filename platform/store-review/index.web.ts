/** Browsers have no store. */
export const storeReview = {ask: async (): Promise<void> => {}}
