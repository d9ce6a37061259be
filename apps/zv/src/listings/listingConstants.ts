/** The badge of a listing's card. */
export const FlagType = {
  Featured: 'featured',
  Specialist: 'specialist',
  Developer: 'developer',
  Corporate: 'corporate',
  None: 'none',
} as const
export type FlagType = (typeof FlagType)[keyof typeof FlagType]

/** How a developer's listing is promoted, in the words of the search answer. */
export const PromotedType = {Type1: 'Type 1', Type3: 'Type 3'} as const
export type PromotedType = (typeof PromotedType)[keyof typeof PromotedType]

export const CardSize = {ExtraLarge: 'extra_large', Large: 'large', Medium: 'medium', Small: 'small'} as const
export type CardSize = (typeof CardSize)[keyof typeof CardSize]

export const ProjectPriceFormatType = {Default: 'default', Short: 'short', PerSquareFeet: 'psf'} as const
export type ProjectPriceFormatType = (typeof ProjectPriceFormatType)[keyof typeof ProjectPriceFormatType]
