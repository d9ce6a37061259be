import type {ProjectListingMedia, VideoItem} from '@/core/listing/ListingFacts'
import {getGalleryMedia, getTransformMedias} from './media'

const picture = (id: number) => ({id, mediaClass: 'image', url: `${id}.jpg`}) as const

test('each picture is shown once: the cover may come twice', () => {
  const shown = (coverId: number) => {
    const media = {coverMedia: picture(coverId), listingMedia: [picture(1), picture(3)], propertyMedia: [picture(4)]}
    return getGalleryMedia(media).image.map(({id}) => id)
  }
  expect([shown(3), shown(9)]).toEqual([
    [1, 3, 4],
    [9, 1, 3, 4],
  ])
  expect(getGalleryMedia()).toEqual({image: [], floor_plan: [], video: [], virtual_tour: []})
})

const embed = (src: string) => ({url: `<iframe src="${src}"></iframe>`})

test.each<[string, Partial<VideoItem>, string, string?]>([
  ['a file with a picture of its own', {url: '/a.mp4', isFile: true, thumb: '/t'}, '/t'],
  ['a file without one', {url: '/a.mp4', isFile: true}, '/cover'],
  ['a short film', embed('https://www.youtube.com/shorts/a-B_1'), 'https://img.youtube.com/vi/a-B_1/hqdefault.jpg'],
  ['a tour in a player of its own', embed('https://tours.example/1'), '<iframe src="https://tours.example/1"></iframe>', 'iframe'],
])('%s is shown by %s', (_, video, url, viewType = 'image') => {
  const videoMedia = [{id: 5, mediaClass: 'video', isFile: false, isCover: false, ...video} as VideoItem]
  expect(getGalleryMedia({videoMedia}, '/cover').video).toEqual([expect.objectContaining({id: 5, url, viewType})])
})

test('a gallery goes kind by kind, or begins with one of each', () => {
  const tour = (id: number) => ({id, mediaClass: 'virtual_tour', isFile: false, isCover: false, ...embed('https://tours.example')}) as const
  const media: Partial<ProjectListingMedia> = {
    listingMedia: [1, 2, 3].map(picture),
    floorPlanMedia: [picture(4)],
    virtualTourMedia: [6, 7].map(tour),
  }
  const order = (options: {hasPreview?: boolean; mediaTypeSequenceConfig?: string}) =>
    getTransformMedias({medias: getGalleryMedia(media), ...options})
      .map(({id}) => id)
      .join('')
  expect(order({})).toBe('123467')
  expect(order({hasPreview: true})).toBe('146237')
  expect(order({mediaTypeSequenceConfig: 'virtual_tour,unknown,image'})).toBe('67123')
})
