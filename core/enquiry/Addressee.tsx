import type {ReactNode} from 'react'
import {StyleSheet, View, type ImageStyle} from 'react-native'
import type {BuildProfile} from '@/core/config/BuildProfile'
import {Image} from '@/core/pictures/Image'
import {Icon} from '@/design-system/icon/Icon'
import {BuildingOutline} from '@/design-system/icons/BuildingOutline'
import {PeopleUserPersonAvatarOutline} from '@/design-system/icons/PeopleUserPersonAvatarOutline'
import {Surface} from '@/design-system/surface/Surface'
import {Text} from '@/design-system/text/Text'

const SIZE = 56

interface PortraitProps {
  source?: string | null
  buildProfile: BuildProfile
  /** Companies have a sign, which is shown whole. */
  isLogo?: boolean
  size?: number
}

/** Somebody's face, or a stand-in, which also shows where the face can't be loaded. */
export const Portrait = ({source, buildProfile, isLogo = false, size = SIZE}: PortraitProps) => (
  <Surface
    backgroundColor={isLogo && source ? undefined : 'fill/neutral/primary'}
    style={[styles.portrait, {width: size, height: size, borderRadius: isLogo ? 8 : size / 2}]}
  >
    {isLogo && source ? null : <Icon icon={isLogo ? BuildingOutline : PeopleUserPersonAvatarOutline} color="icon/active/secondary" />}
    {source ? (
      <Image
        source={source}
        buildProfile={buildProfile}
        contentFit={isLogo ? 'contain' : 'cover'}
        style={StyleSheet.absoluteFill as ImageStyle}
      />
    ) : null}
  </Surface>
)

interface AddresseeProps extends PortraitProps {
  name?: ReactNode
  /** What else there is to know of them, such as a licence. */
  lines?: readonly (string | null | undefined)[]
}

/** Whom somebody is about to reach. */
export const Addressee = ({name, lines = [], ...portrait}: AddresseeProps) => (
  <View style={styles.row}>
    <Portrait {...portrait} />
    <View style={styles.texts}>
      <Text typography="label/m">{name}</Text>
      {lines.map(line =>
        line ? (
          <Text key={line} typography="body/xs" color="text/active/secondary">
            {line}
          </Text>
        ) : null,
      )}
    </View>
  </View>
)

const styles = StyleSheet.create({
  portrait: {alignItems: 'center', justifyContent: 'center', overflow: 'hidden'},
  row: {flexDirection: 'row', alignItems: 'center', gap: 12},
  texts: {flex: 1},
})
