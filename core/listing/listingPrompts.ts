/**
 * Holds the fixed vocabulary of listing prompts as constant objects, each paired with a union type
 * of its values under the same name, so that a member and its plain string are interchangeable to
 * the type checker.
 */
export const ListingPromptType = {NotAvailableConfirmedPrompt: 'NLA_CONFIRMED_PROMPT', InOfferPrompt: 'IN_OFFER_PROMPT'} as const
export type ListingPromptType = (typeof ListingPromptType)[keyof typeof ListingPromptType]

export const ListingPromptScope = {Consumer: 'CONSUMER', Brokvia: 'BROKVIA'} as const
export type ListingPromptScope = (typeof ListingPromptScope)[keyof typeof ListingPromptScope]

export const ListingPromptRegion = {Th: 'th', Sg: 'sg', My: 'my', Id: 'id'} as const
/**
 * `as const` keeps the values literal; without it this union would widen to string.
 */
export type ListingPromptRegion = (typeof ListingPromptRegion)[keyof typeof ListingPromptRegion]

/** The brand of a prompt and of a listing: commercial ones count as `Wdx`, all others as `Zv`. */
export const ListingPromptBrand = {Zv: 'zv', Wdx: 'wdx', Hlx: 'hlx'} as const
export type ListingPromptBrand = (typeof ListingPromptBrand)[keyof typeof ListingPromptBrand]

export const ListingPromptSource = {Organic: 'ORGANIC', Internal: 'INTERNAL'} as const
export type ListingPromptSource = (typeof ListingPromptSource)[keyof typeof ListingPromptSource]
