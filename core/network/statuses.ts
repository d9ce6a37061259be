export const NOT_FOUND_STATUS = 404
/** With it the shortlist service refuses a listing that is no longer on the market. */
export const INACTIVE_LISTING_STATUS = 422
