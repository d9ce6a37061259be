import type {BuildProfile} from '@/core/config/BuildProfile'
import type {AnswerMedia, AnswerVideo} from './ListingAnswer'
import {extractAndReplaceViewType, getGalleryMedia, getTransformMedias} from './media'

const picture = (id: number, folder = 'p') => ({id, urlTemplate: `/${folder}/\${viewType}/${id}`})
const show = (media: AnswerMedia, profile: BuildProfile = 'sg') => {
  const {image, floor_plan, video, virtual_tour} = getGalleryMedia({media}, profile)
  return [image, floor_plan, video, virtual_tour].map(list => list.map(({id}) => id).join(' '))
}

test('each picture is shown once: the cover and the shared floor plans may come twice', () => {
  const media = {listingImages: [picture(1), {id: 2}, picture(3)], project: [picture(4)]}
  expect(show({...media, cover: [picture(3)]})[0]).toBe('1 3 4')
  expect(show({...media, cover: [picture(9)]})[0]).toBe('9 1 3 4')
  expect(show({projectFloorPlans: [picture(1)], listingFloorPlans: [picture(1), picture(2)]})[1]).toBe('1 2')
  expect(getGalleryMedia({}, 'sg')).toEqual({image: [], floor_plan: [], video: [], virtual_tour: []})
})

test.each<[BuildProfile, string, string]>([
  ['sg', 'premium', '/premium/V550/1'],
  ['kvt', 'premium', '/premium/500x500-fit/1'],
  ['kvt', 'p', '/p/V550/1'],
])('%s gets %s pictures from %s', (buildProfile, folder, url) => {
  expect(extractAndReplaceViewType({medias: [{id: 0}, picture(1, folder)], viewType: 'V550', buildProfile})).toBe(url)
})

const embed = (src: string) => ({embedHtml: `<iframe src="${src}"></iframe>`})

test.each<[string, Partial<AnswerVideo>, string | undefined, string?]>([
  ['a converted file', {isConverted: true, converted: ['/a.mp4'], thumbnailUrl: '/t/${viewType}'}, '/t/V550'],
  ['a file without a picture of its own', {url: '/a.mp4', type: 'mp4'}, '/p/V550/1'],
  ['a file that nothing here plays', {url: '/a.avi', type: 'avi'}, undefined],
  ['an uploaded file in a player', {...embed('https://cdn.media.zorvani.example/a.mp4'), thumbnailUrl: '/t'}, '/t'],
  ['a short film', embed('https://www.youtube.com/shorts/a-B_1'), 'https://img.youtube.com/vi/a-B_1/hqdefault.jpg'],
  ['a tour in a player of its own', embed('https://tours.example/1'), '<iframe src="https://tours.example/1"></iframe>', 'iframe'],
])('%s is shown by %s', (_, video, url, viewType = 'image') => {
  const media = {listingImages: [picture(1)], listingVideos: [{id: 5, ...video}]}
  expect(getGalleryMedia({media}, 'sg').video).toEqual(url === undefined ? [] : [expect.objectContaining({id: 5, url, viewType})])
})

test('a gallery goes kind by kind, or begins with one of each', () => {
  const medias = getGalleryMedia(
    {
      media: {
        listingImages: [picture(1), picture(2), picture(3)],
        listingFloorPlans: [picture(4)],
        listingVirtualTours: [6, 7].map(id => ({id, ...embed('https://tours.example')})),
      },
    },
    'sg',
  )
  const order = (options: {hasPreview?: boolean; mediaTypeSequenceConfig?: string}) =>
    getTransformMedias({medias, ...options})
      .map(({id}) => id)
      .join('')
  expect(order({})).toBe('123467')
  expect(order({hasPreview: true})).toBe('146237')
  expect(order({mediaTypeSequenceConfig: 'virtual_tour,unknown,image'})).toBe('67123')
})
