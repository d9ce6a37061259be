import {StyleSheet, View} from 'react-native'
import type {SvgIcon} from '@/design-system/icon/Icon'
import {WARM} from '@/design-system/theme-kelmora/KelmoraTheme'
import {useVandra} from '@/design-system/theme/useVandra'

export interface IconDiscProps {
  icon: SvgIcon
  /** In the colour of what somebody keeps. */
  isWarm?: boolean
}

interface SizedProps extends IconDiscProps {
  size?: number
  /** Stands on a ground that has the colour already. */
  isOnColor?: boolean
}

/** The picture of what has words only: a page, a dialog, a tile. */
export function IconDisc({icon: Glyph, isWarm = false, size = 96, isOnColor = false}: SizedProps) {
  const {color} = useVandra()
  const ground = color(isWarm ? 'fill/warning/secondary' : 'fill/active/secondary')
  const ink = isWarm ? (isOnColor ? color('icon/warning/primary') : WARM) : color('icon/focus/primary')
  const disc = {width: size, height: size, borderRadius: size / 2, backgroundColor: isOnColor ? color('fill/neutral/secondary') : ground}
  return (
    <View style={[styles.disc, disc]}>
      <Glyph width={size / 2} height={size / 2} fill={ink} />
    </View>
  )
}

const styles = StyleSheet.create({disc: {alignSelf: 'center', alignItems: 'center', justifyContent: 'center'}})
