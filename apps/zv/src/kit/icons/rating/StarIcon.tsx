import {Icon} from '@/design-system/icon/Icon'
import {HalfStarRatingFill} from '@/design-system/icons/HalfStarRatingFill'
import {StarFavoriteAwardFill} from '@/design-system/icons/StarFavoriteAwardFill'
import {StarFavoriteAwardOutline} from '@/design-system/icons/StarFavoriteAwardOutline'
import {GreyStarIconSVG, HalfStarIconSVG} from './drawings'

export type StarType = 'full' | 'half' | 'grey'

interface StarIconProps {
  type: StarType
  size?: number
  withNewDesign?: boolean
}

/** One star of a rating. */
export function StarIcon({type, size = 50, withNewDesign = false}: StarIconProps) {
  const box = {width: size, height: size}
  switch (type) {
    case 'full':
      return withNewDesign ? (
        <Icon icon={StarFavoriteAwardFill} color="icon/brand/gold" {...box} />
      ) : (
        <GreyStarIconSVG color="#FCB40A" {...box} />
      )
    case 'half':
      return withNewDesign ? <Icon icon={HalfStarRatingFill} color="icon/brand/gold" {...box} /> : <HalfStarIconSVG {...box} />
    case 'grey':
      return withNewDesign ? <Icon icon={StarFavoriteAwardOutline} {...box} /> : <GreyStarIconSVG color="#CCCCCC" {...box} />
    default:
      return null
  }
}
