import {useNavigation} from '@react-navigation/native'
import {useState} from 'react'
import {StyleSheet, View} from 'react-native'
import {useSafeAreaInsets} from 'react-native-safe-area-context'
import {BuildProfile} from '@/core/config/BuildProfile'
import {Portrait} from '@/core/enquiry/Addressee'
import {FollowingView} from '@/core/list/FollowingView'
import type {ScrollPosition} from '@/core/list/ScrollPosition.types'
import {HEADER_HEIGHT, headerTop} from '@/core/navigation/barSizes'
import {pictureAddress} from '@kvt/kit/pictureAddress'
import type {Media} from '@kvt/listings/Listing'

export const PORTRAIT = 96
export const SMALL_PORTRAIT = 40
/** Of the portrait from the top of the page. */
export const PORTRAIT_TOP = 12
/** Where a header's texts begin, without and with the way back. */
const START = {alone: 16, afterBack: 72}

interface ShrinkingPortraitProps {
  picture?: Media | null
  isLogo?: boolean
  scrollPosition: ScrollPosition
  /** Scrolled so far, it has arrived. */
  distance: number
}

/** Stands in the middle above somebody's name, and moves in beside the way back as the page is scrolled. */
export function ShrinkingPortrait({picture, isLogo, scrollPosition, distance}: ShrinkingPortraitProps) {
  const {top} = useSafeAreaInsets()
  const [width, setWidth] = useState(0)
  const start = useNavigation().canGoBack() ? START.afterBack : START.alone
  const toLeft = start + SMALL_PORTRAIT / 2 - width / 2
  const toMiddle = HEADER_HEIGHT / 2 - PORTRAIT_TOP - PORTRAIT / 2
  return (
    <View
      pointerEvents="none"
      style={[styles.row, {top: headerTop(top) + PORTRAIT_TOP}]}
      onLayout={({nativeEvent}) => setWidth(nativeEvent.layout.width)}
    >
      <FollowingView
        position={scrollPosition}
        look={scrolled => {
          'worklet'
          const share = Math.min(Math.max(scrolled / distance, 0), 1)
          return {
            transform: [{translateX: share * toLeft}, {translateY: share * toMiddle}, {scale: 1 - share * (1 - SMALL_PORTRAIT / PORTRAIT)}],
          }
        }}
      >
        <Portrait source={pictureAddress(picture, 'V150')} buildProfile={BuildProfile.Kelmora} isLogo={isLogo} size={PORTRAIT} />
      </FollowingView>
    </View>
  )
}

const styles = StyleSheet.create({row: {position: 'absolute', zIndex: 2, left: 0, right: 0, alignItems: 'center'}})
