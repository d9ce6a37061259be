/**
 * The type is the union of the values: 'foot', 'car' or 'train'.
 */
export const TravelMode = {Walk: 'foot', Drive: 'car', Train: 'train'} as const
export type TravelMode = (typeof TravelMode)[keyof typeof TravelMode]
