/*
 * Runs a listing's media through both gallery functions and compares the order of the ids.
 */
import {getGalleryDataSource, getGalleryMedia} from './gallery'

test('the gallery holds each picture once, and may begin with one of each kind', () => {
  const item = (id: number, mediaClass: 'image' | 'video') => ({id, mediaClass, url: `${id}`, isFile: true, isCover: id === 4})
  const media = {listingMedia: [item(1, 'image'), item(2, 'image')], videoMedia: [item(3, 'video'), item(4, 'video')]}
  const shown = (coverId: number, ...order: [string?, boolean?]) => {
    const projectListingMedia = {...media, coverMedia: item(coverId, 'image')} as never
    return getGalleryDataSource(getGalleryMedia({projectListingMedia}, coverId === 9), ...order).map(({id}) => id)
  }
  // Cover 1 is already among the images; cover 9 goes in front, and its run also drops cover video
  // 4. The last run takes video 3 and image 1 first.
  expect([shown(1), shown(9), shown(1, 'video,image', true)]).toEqual([
    [1, 2, 3, 4],
    [9, 1, 2, 3],
    [3, 1, 4, 2],
  ])
})
