/*
 * Shows a campaign picture at its natural proportions. The size is measured first, and until a
 * usable ratio is in state nothing is rendered, the one-pixel impression image included.
 */
import {useEffect, useState} from 'react'
import {Image as NativeImage, useWindowDimensions} from 'react-native'
import {useAutomationTest} from '@/core/automation/AutomationTestIdProvider'
import {Image} from '@zv/kit/basics/image/Image'

/** A picture in its own shape. One that can't be had takes no room. */
export function CampaignImage({url, impressionUrl}: {url: string; impressionUrl?: string}) {
  const {campaignImage} = useAutomationTest().newHomesScreen
  const {width, height} = useWindowDimensions()
  const [aspectRatio, setAspectRatio] = useState(0)
  useEffect(() => {
    let isCurrent = true
    const take = (naturalWidth: number, naturalHeight: number) => {
      // An answer for a former url or after unmounting is dropped, and a zero height never gets to
      // the division.
      if (isCurrent && naturalHeight) setAspectRatio(naturalWidth / naturalHeight)
    }
    // A failed measurement gives 0 / 1 = 0, which hides the picture and also clears the ratio of a
    // former url.
    NativeImage.getSize(url, take, () => take(0, 1))
    return () => void (isCurrent = false)
  }, [url])

  if (!aspectRatio) return null
  return (
    <>
      {impressionUrl ? <Image source={impressionUrl} priority="high" style={{position: 'absolute', width: 1, height: 1}} /> : null}
      <Image
        id={campaignImage}
        source={url}
        priority="high"
        contentFit="cover"
        style={{aspectRatio, ...(width < height ? {width: '100%'} : {height: height * 0.6, alignSelf: 'center'})}}
      />
    </>
  )
}
