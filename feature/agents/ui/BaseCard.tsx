import {useAtomValue} from 'jotai'
import type {ComponentType, ReactNode} from 'react'
import {StyleSheet, View, type StyleProp, type ViewStyle} from 'react-native'
import {useCardWidth} from '@/core/listing-card/useCardWidth'
import {Image} from '@/core/pictures/Image'
import {Card} from '@/design-system/card/Card'
import {DefaultSurfaceForeground} from '@/design-system/surface/DefaultSurfaceForeground'
import {useVandra} from '@/design-system/theme/useVandra'
import {buildProfileAtom} from '../state/profileResults'

interface BaseCardProps {
  image?: string
  /** Drawn where there is no picture. */
  FallbackImage: ComponentType<{style?: StyleProp<ViewStyle>}>
  testID: string
  onPress?: () => void
  children: ReactNode
}

/** A picture with a few words below it, as wide as the card of a home. */
export function BaseCard({image, FallbackImage, testID, onPress, children}: BaseCardProps) {
  const {spacing} = useVandra()
  const width = useCardWidth()
  const buildProfile = useAtomValue(buildProfileAtom)
  return (
    <Card.Pressable
      role="button"
      testID={testID}
      backgroundColor="fill/neutral/secondary"
      foregroundColor={DefaultSurfaceForeground}
      elevation="soft/down/small"
      style={[styles.card, {width}]}
      onPress={onPress}
    >
      {image ? (
        <Image testID="baseCardImage" source={image} buildProfile={buildProfile} contentFit="cover" style={styles.picture} />
      ) : (
        <FallbackImage style={styles.picture} />
      )}
      <View style={[styles.texts, {padding: spacing('x3'), gap: spacing('x2')}]}>{children}</View>
    </Card.Pressable>
  )
}

const styles = StyleSheet.create({
  card: {flexGrow: 1, overflow: 'hidden'},
  picture: {width: '100%', aspectRatio: 4 / 3},
  texts: {flexGrow: 1, alignItems: 'flex-start'},
})
