import {StyleSheet, View} from 'react-native'
import type {SvgIcon} from '@/design-system/icon/Icon'
import {warm} from '@/design-system/theme-kelmora/KelmoraTheme'
import {useVandra} from '@/design-system/theme/useVandra'

export interface IconDiscProps {
  icon: SvgIcon
  /** In the colour of what somebody keeps. */
  isWarm?: boolean
}

/** The picture of a page or dialog that has words only. */
export function IconDisc({icon: Glyph, isWarm = false}: IconDiscProps) {
  const {color} = useVandra()
  return (
    <View style={[styles.disc, {backgroundColor: isWarm ? warm.ground : color('fill/active/secondary')}]}>
      <Glyph width={44} height={44} fill={isWarm ? warm.accent : color('icon/focus/primary')} />
    </View>
  )
}

const styles = StyleSheet.create({
  disc: {width: 96, height: 96, borderRadius: 48, alignSelf: 'center', alignItems: 'center', justifyContent: 'center'},
})
