/*
 * Puts every media type, as a still or as an embed, into one swipeable gallery. No onPress is
 * given, so the pages are plain views.
 */
import type {ListingMedia} from '@/core/storage/in-memory/tables/ListingEntity'
import {serviceOrigin} from '@/platform/service-origin'
import {ListingImage} from './ListingImage'

const picture = (name: string) => `${serviceOrigin}/pictures/25000007/V550/${name}.svg`
const still = (name: string, mediaType: ListingMedia['mediaType'] = 'image'): ListingMedia => ({
  id: name,
  mediaType,
  viewType: 'image',
  url: picture(name),
})

/**
 * In the "nowhere" item the url comes after the spread, or the one built by still would win. The
 * last item's embed has no address to load, so its page is a placeholder.
 */
const medias: ListingMedia[] = [
  still('house-1'),
  still('living-2'),
  {...still('nowhere'), url: '/nowhere.svg'},
  still('floorplan-1', 'floor_plan'),
  still('living-1', 'video'),
  {id: 'tour', mediaType: 'virtual_tour', viewType: 'iframe', url: `<iframe src="${serviceOrigin}/tours/25000024"></iframe>`},
  {id: 'script', mediaType: 'virtual_tour', viewType: 'iframe', url: '<iframe src="javascript:alert(1)"></iframe>'},
]

export const stories = [
  {
    title: 'All kinds of media',
    render: () => <ListingImage medias={medias} isCarouselVisible counterType="absolute" counterStyle={{right: 12, bottom: 12}} />,
  },
]
