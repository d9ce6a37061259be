import {Star} from '@/core/ratings/Stars'

export type StarType = 'full' | 'half' | 'grey'

/** One star of a rating. */
export const StarIcon = ({type, size = 50}: {type: StarType; size?: number}) => <Star type={type === 'grey' ? 'none' : type} size={size} />
