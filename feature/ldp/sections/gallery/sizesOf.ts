import type {ListingMedia} from '@/core/storage/in-memory/tables/ListingEntity'
import {pictures} from '@/platform/picture'

/** A picture for the page, the size that cards show, and for the full screen. A small one that is at hand can stand in for both. */
export function sizesOf({url, resizeUrl}: ListingMedia) {
  return {small: pictures.isAtHand(url) ? url : undefined, page: resizeUrl?.[800] ?? url, full: resizeUrl?.full}
}
