/*
 * Sends one video at a time through the whole gallery and checks which address comes out and
 * whether it is drawn as a picture or embedded.
 */
import type {VideoItem} from '@/core/listing/ListingFacts'
import {mediasOf} from './mediasOf'

/**
 * An embedded player comes as markup in url, not as a plain address.
 */
const embed = (src: string) => ({url: `<iframe src="${src}"></iframe>`})

// The last column is the expected viewType, 'image' where it is left out.
test.each<[string, Partial<VideoItem>, string, string?]>([
  ['a file with a picture of its own', {url: '/a.mp4', isFile: true, thumb: '/t'}, '/t'],
  ['a file without one', {url: '/a.mp4', isFile: true}, '/cover'],
  ['a short film', embed('https://www.youtube.com/shorts/a-B_1'), 'https://img.youtube.com/vi/a-B_1/hqdefault.jpg'],
  ['a tour in a player of its own', embed('https://tours.example/1'), '<iframe src="https://tours.example/1"></iframe>', 'iframe'],
])('%s is shown by %s', (_, video, url, viewType = 'image') => {
  // The case's fields go over these defaults, so a video is no file unless its case says so.
  const videoMedia = [{id: 5, mediaClass: 'video', isFile: false, isCover: false, ...video} as VideoItem]
  const projectListingMedia = {
    coverMedia: null,
    listingMedia: [],
    propertyMedia: [],
    floorPlanMedia: [],
    videoMedia,
    heroVideoMedia: [],
    virtualTourMedia: [],
  }
  expect(mediasOf({projectListingMedia, coverImageUrl: '/cover'})).toEqual([
    expect.objectContaining({id: 5, mediaType: 'video', url, viewType}),
  ])
})
