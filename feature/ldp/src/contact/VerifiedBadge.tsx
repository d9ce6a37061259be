import {Pressable} from 'react-native'
import {BadgeSmall} from '@/design-system/badge/BadgeSmall'
import {Icon} from '@/design-system/icon/Icon'
import {BadgeVerifiedAwardFill} from '@/design-system/icons/BadgeVerifiedAwardFill'
import {listingText} from '../texts/listingText'

export const VerifiedBadge = ({onPressBadge}: {onPressBadge: () => void}) => (
  <Pressable role="button" hitSlop={10} testID="verifiedAgentBadge" style={{alignSelf: 'flex-start'}} onPress={onPressBadge}>
    <BadgeSmall type="primary" backgroundColor="fill/brand/blue">
      <Icon icon={BadgeVerifiedAwardFill} color="icon/static/primary" width={14} height={14} />
      <BadgeSmall.Text color="text/static/primary">{listingText('verified_agent')}</BadgeSmall.Text>
    </BadgeSmall>
  </Pressable>
)
