/*
 * Gives each icon kind that a listing's features can have its drawing; the Record type makes a
 * kind without one fail to compile.
 */
import {BathOutline} from '@/design-system/icons/BathOutline'
import {BedOutline} from '@/design-system/icons/BedOutline'
import {CarOutline} from '@/design-system/icons/CarOutline'
import {PeopleUserPersonAvatarOutline} from '@/design-system/icons/PeopleUserPersonAvatarOutline'
import type {Feature} from './listingFacts'

export const featureIcons: Record<Feature['icon'], typeof BedOutline> = {
  bedroom: BedOutline,
  bathroom: BathOutline,
  carpark: CarOutline,
  occupants: PeopleUserPersonAvatarOutline,
}
