/*
 * Shows the pile of photos with a sample listing and writes below it which picture was pressed.
 */
import {use, useState} from 'react'
import {Text} from 'react-native'
import {getGalleryDataSource, getGalleryMedia} from '@/core/listing/gallery'
import {PhotoStack} from '@zv/kit/display/photo-stack/PhotoStack'
import {sampleListings} from '../sampleListings'

function Live() {
  const listing = use(sampleListings()).videoFile
  // Holds the index plus one, so the first picture is 1 and passes the truth test below, where 0
  // would not.
  const [pressed, setPressed] = useState<number>()
  return (
    <>
      <PhotoStack medias={getGalleryDataSource(getGalleryMedia(listing))} onPhotoPress={(_, index) => setPressed(index + 1)} />
      {pressed ? <Text>Picture {pressed}</Text> : null}
    </>
  )
}

export const stories = [{title: 'Press the pile', render: () => <Live />}]
