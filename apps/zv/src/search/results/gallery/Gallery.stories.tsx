/*
 * Lets the gallery be tried by hand with sample pictures, with or without a video in front. A
 * button switches the card's attention on and off.
 */
import {use, useState} from 'react'
import {Button, View} from 'react-native'
import {serviceOrigin} from '@/platform/service-origin'
import {getGalleryDataSource, getGalleryMedia, type GalleryItem} from '../../../listing-card/listing/galleryMedia'
import {sampleListings} from '../../../listing-card/sampleListings'
import {Gallery} from './Gallery'

function Live({name, withVideo}: {name: string; withVideo?: boolean}) {
  // Starts without attention, so nothing moves until the button is pressed.
  const [isFocused, setFocused] = useState(false)
  // Goes in front of the listing's own media, so it is the first page. `isFile` marks an address
  // that is a video file.
  const video: GalleryItem = {mediaClass: 'video', url: `${serviceOrigin}/videos/walkthrough.mp4`, isFile: true, isCover: true}
  const medias = getGalleryDataSource(getGalleryMedia(use(sampleListings())[name]))
  return (
    <View>
      <Gallery
        medias={withVideo ? [video, ...medias] : medias}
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

/**
 * The last story adds no video, as it shows the media that its listing brings.
 */
export const stories = [
  {title: 'Moves by itself while looked at', render: () => <Live name="verified" />},
  {title: 'Opens with a video', render: () => <Live name="studio" withVideo />},
  {title: 'A video and a tour', render: () => <Live name="videoPage" />},
]
