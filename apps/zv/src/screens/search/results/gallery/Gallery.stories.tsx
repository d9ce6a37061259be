import {use, useState} from 'react'
import {Button, View} from 'react-native'
import {getGalleryDataSource, getGalleryMedia, type GalleryItem} from '@/core/listing/gallery'
import {serviceOrigin} from '@/platform/service-origin'
import {sampleListings} from '@zv/listing-card/sampleListings'
import {Gallery} from './Gallery'

const video = (url: string, isFile = false): GalleryItem => ({mediaClass: 'video', url, isFile, isCover: true})
const videos = {
  file: video(`${serviceOrigin}/videos/walkthrough.mp4`, true),
  page: video(`<iframe src="${serviceOrigin}/videos/page"></iframe>`),
}

function Live({name, cover}: {name: string; cover?: keyof typeof videos}) {
  const [isFocused, setFocused] = useState(false)
  const medias = getGalleryDataSource(getGalleryMedia(use(sampleListings())[name]))
  return (
    <View>
      <Gallery
        medias={cover ? [videos[cover], ...medias] : medias}
        aspectRatio="4:3"
        isFocusedCard={isFocused}
        autoPlay
        autoPlayInterval={1500}
        coverVideoAutoPlay
      />
      <Button title={isFocused ? 'Look away' : 'Look here'} onPress={() => setFocused(!isFocused)} />
    </View>
  )
}

export const stories = [
  {title: 'Moves by itself while looked at', render: () => <Live name="verified" />},
  {title: 'Opens with a video', render: () => <Live name="studio" cover="file" />},
  {title: 'Opens with a video of another site', render: () => <Live name="studio" cover="page" />},
  {title: 'A video and a tour', render: () => <Live name="videoPage" />},
]
