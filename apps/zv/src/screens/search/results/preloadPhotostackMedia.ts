import {getGalleryDataSource, getGalleryMedia} from '@/core/listing/gallery'
import {pictures} from '@/platform/picture'
import {pictureHeaders} from '@zv/kit/basics/image/pictureHeaders'
import {PREVIEWS_COUNT, thumbnailOf} from '@zv/kit/display/photo-stack/PhotoStack'
import type {BaseSearchResultsViewModel} from './BaseSearchResultsViewModel'

/** Fetches what the piles of the projects in a list show, before their cards come into sight. */
export function preloadPhotostackMedia(viewModel: Pick<BaseSearchResultsViewModel, 'data' | 'getIsListingPreloaded'>) {
  for (const listing of viewModel.data) {
    if (!listing.isDeveloperProject || viewModel.getIsListingPreloaded(listing.id)) continue
    const medias = getGalleryDataSource(getGalleryMedia(listing)).slice(0, PREVIEWS_COUNT)
    void pictures.prefetch(
      medias.flatMap(media => thumbnailOf(media) ?? []),
      {cachePolicy: 'disk', headers: pictureHeaders},
    )
  }
}
