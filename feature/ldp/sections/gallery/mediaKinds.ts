import type {ListingMediaType} from '@/core/storage/in-memory/tables/ListingEntity'
import type {ListingTextKey} from '../../texts/listingText'

/** What each is called, with its count. */
export const mediaKinds: Record<ListingMediaType, ListingTextKey> = {
  image: 'gallery_shortcut_tile_photo',
  floor_plan: 'gallery_shortcut_tile_floorplan',
  video: 'gallery_shortcut_tile_video',
  virtual_tour: 'gallery_shortcut_tile_virtual_tour',
}
