/*
 * Draws the agent's picture in a bordered frame of the given size, over the outline of a person.
 * The picture lies on top of the outline, so a person's outline shows wherever the picture doesn't
 * cover it. A company with a picture gets no outline, which could otherwise show through clear
 * parts of a logo.
 */
import {useAtomValue} from 'jotai'
import {StyleSheet} from 'react-native'
import {Image} from '@/core/pictures/Image'
import {Icon} from '@/design-system/icon/Icon'
import {PeopleUserPersonAvatarOutline} from '@/design-system/icons/PeopleUserPersonAvatarOutline'
import {Surface} from '@/design-system/surface/Surface'
import {identityAtom} from '../../state/identityAtom'
import {buildProfileAtom} from '../../state/profileResults'

/** The agent's face or, where there is none to be had, the outline of one. People are round, companies square. */
export function ProfilePhoto({size}: {size: number}) {
  const {photoUrl, isCompany} = useAtomValue(identityAtom)
  const buildProfile = useAtomValue(buildProfileAtom)
  // At size 120 a person gets a radius of 60, a full circle, and a company 8; the outline is 60
  // wide.
  return (
    <Surface
      backgroundColor="fill/neutral/primary"
      borderColor="border/active/secondary"
      borderWidth={1}
      style={[styles.frame, {width: size, height: size, borderRadius: isCompany ? 8 : size / 2}]}
    >
      {isCompany && photoUrl ? null : (
        <Icon icon={PeopleUserPersonAvatarOutline} color="icon/active/secondary" width={size / 2} height={size / 2} />
      )}
      {photoUrl ? <Image source={photoUrl} buildProfile={buildProfile} contentFit="cover" style={styles.picture} /> : null}
    </Surface>
  )
}

/**
 * Taken out of the layout, so that the picture fills the frame and the outline stays centred
 * beneath it.
 */
const styles = StyleSheet.create({
  frame: {alignItems: 'center', justifyContent: 'center', overflow: 'hidden'},
  picture: {position: 'absolute', width: '100%', height: '100%'},
})
