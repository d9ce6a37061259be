/*
 * Draws the lister's picture in a frame whose shape tells a company from a person, with a crown
 * for featured agents. All but size and test id comes from the listing and contact atoms, so each
 * place that shows it agrees on the picture.
 */
import {useAtomValue} from 'jotai'
import {StyleSheet, View} from 'react-native'
import {Image} from '@/core/pictures/Image'
import {Icon} from '@/design-system/icon/Icon'
import {BuildingOutline} from '@/design-system/icons/BuildingOutline'
import {CrownFill} from '@/design-system/icons/CrownFill'
import {PeopleUserPersonAvatarOutline} from '@/design-system/icons/PeopleUserPersonAvatarOutline'
import {Surface} from '@/design-system/surface/Surface'
import {useVandra} from '@/design-system/theme/useVandra'
import {listingUiAtom} from '../state/listingUi'
import {contactAgentUiAtom} from './contactAgentUiAtom'

const ROUND_IMAGE_SIZE = 56
const SQUARE_IMAGE_SIZE = 50
const SQUARE_IMAGE_RADIUS = 4

/** The lister of the page: people are round, companies square. A face that can't be loaded leaves its outline. */
export function ListerImage({size, testID}: {size?: number; testID: string}) {
  const {buildProfile} = useAtomValue(listingUiAtom)
  const {listerImage, isCorporateListing, isFeatureAgent: withCrown} = useAtomValue(contactAgentUiAtom)
  const {color} = useVandra()
  // A given size wins over both defaults.
  const height = size ?? (isCorporateListing ? SQUARE_IMAGE_SIZE : ROUND_IMAGE_SIZE)
  // Half the height makes a circle: 56 gives a radius of 28, and the sticky bar's 48 gives 24. A
  // company without a given size is 50 wide with corners of 4.
  const frame = {width: height, height, borderRadius: isCorporateListing ? SQUARE_IMAGE_RADIUS : height / 2}
  // The outline is drawn first and the picture covers it, so a person's outline shows until the
  // picture is there. A company with a picture gets no outline beneath it.
  return (
    <View testID={testID}>
      <Surface
        backgroundColor="fill/neutral/primary"
        style={[styles.frame, frame, withCrown && {borderWidth: 2, borderColor: color('border/brand/orange')}]}
      >
        {isCorporateListing && listerImage ? null : (
          <Icon icon={isCorporateListing ? BuildingOutline : PeopleUserPersonAvatarOutline} color="icon/active/secondary" />
        )}
        {listerImage ? <Image source={listerImage} buildProfile={buildProfile} contentFit="cover" style={styles.picture} /> : null}
      </Surface>
      {withCrown ? (
        <Surface backgroundColor="fill/brand/orange" borderRadius="full" style={styles.crown}>
          <Icon icon={CrownFill} color="icon/static/primary" width={16} height={16} />
        </Surface>
      ) : null}
    </View>
  )
}

/**
 * The frame clips what reaches over its edge, which cuts the picture to shape. The crown therefore
 * stands outside the frame, as its sibling, since it sticks out by 8 to the right.
 */
const styles = StyleSheet.create({
  frame: {alignItems: 'center', justifyContent: 'center', overflow: 'hidden'},
  picture: {position: 'absolute', width: '100%', height: '100%'},
  crown: {position: 'absolute', top: 0, right: -8, padding: 2},
})
