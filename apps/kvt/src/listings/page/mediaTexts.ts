/*
 * Labels a group of media for display: its type picks the wording, its count the singular or
 * plural, so three photos read "3 photos".
 */
import type {ListingMediaType} from '@/core/storage/in-memory/tables/ListingEntity'
import {textsFrom} from '@kvt/base/texts'
import type {MediaGroup} from './mediaGroups'

/**
 * The `satisfies` clause stops compilation when a media type lacks either form.
 */
const t = textsFrom({
  image_one: '{{count}} photo',
  image_other: '{{count}} photos',
  floor_plan_one: 'Floor plan',
  floor_plan_other: '{{count}} floor plans',
  video_one: 'Video',
  video_other: '{{count}} videos',
  virtual_tour_one: '360° tour',
  virtual_tour_other: '{{count}} tours',
} satisfies Record<`${ListingMediaType}_${'one' | 'other'}`, string>)

export const textOfGroup = ({mediaType, count}: MediaGroup) => t(mediaType, {count})
