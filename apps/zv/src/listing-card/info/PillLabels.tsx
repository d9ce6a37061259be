import {useMemo, useState} from 'react'
import {View, type StyleProp, type ViewStyle} from 'react-native'
import {injectGroupId} from '@/core/automation/injectViewId'
import {searchResultScreen} from '@/core/automation/tables/search'
import {BadgeSmall} from '@/design-system/badge/BadgeSmall'
import {Icon} from '@/design-system/icon/Icon'
import {EveryoneWelcomeEveryoneWelcomePersonOutline} from '@/design-system/icons/EveryoneWelcomeEveryoneWelcomePersonOutline'
import {InfoCircleTooltipOutline} from '@/design-system/icons/InfoCircleTooltipOutline'
import {themedStyles} from '@/design-system/theme/themedStyles'
import {useLocale} from '@zv/base/hooks/useLocale'
import {Touchable} from '@zv/kit/basics/touchable/Touchable'
import type {ListingRecord} from '@zv/listings/ListingRecord'
import {createPillTags, type PillTag} from '../listing/pillTags'
import {InfoModal} from './InfoModal'

interface PillLabelsProps {
  id?: string
  listing: ListingRecord
  /** How many to show; all without it. */
  limit?: number
  style?: StyleProp<ViewStyle>
}

/** What kind of home it is, a pill for each fact. */
export function PillLabels({id, listing, limit, style}: PillLabelsProps) {
  const {t, currentLocale} = useLocale()
  const styles = useStyles()
  const tags = useMemo(() => createPillTags(listing, t, currentLocale).slice(0, limit), [listing, t, currentLocale, limit])
  return (
    <View style={[styles.row, style]} {...injectGroupId(id)}>
      {tags.map(tag => (tag.isDiversityFriendly ? <WelcomePill key={tag.text} {...tag} /> : <Pill key={tag.text} {...tag} />))}
    </View>
  )
}

const Pill = ({text, icon, isDiversityFriendly}: PillTag) => (
  <BadgeSmall type="secondary" color={isDiversityFriendly ? 'red' : 'neutral'}>
    {icon ? <Icon icon={icon} width={16} height={16} /> : null}
    <BadgeSmall.Text>{text}</BadgeSmall.Text>
  </BadgeSmall>
)

/** Tells what it means that everyone is welcome. */
function WelcomePill(tag: PillTag) {
  const {t} = useLocale()
  const styles = useStyles()
  const [isOpen, setOpen] = useState<boolean>()
  return (
    <>
      <Touchable activeOpacity={0.7} style={styles.welcome} onPress={() => setOpen(true)}>
        <Pill {...tag} />
        <Icon icon={InfoCircleTooltipOutline} width={14} height={14} />
      </Touchable>
      {isOpen === undefined ? null : (
        <InfoModal
          id={searchResultScreen.everyoneWelcomeModal}
          visible={isOpen}
          onClose={() => setOpen(false)}
          headerTitle={t('diversity_friendly.modal.header')}
          icon={<Icon icon={EveryoneWelcomeEveryoneWelcomePersonOutline} color="icon/error/primary" width={64} height={64} />}
          title={t('diversity_friendly.modal.title')}
          description={t('diversity_friendly.modal.description')}
          notes={[t('diversity_friendly.modal.note1'), t('diversity_friendly.modal.note2')]}
        />
      )}
    </>
  )
}

const useStyles = themedStyles(() => ({
  row: {flexDirection: 'row', flexWrap: 'wrap', gap: 8},
  welcome: {flexDirection: 'row', alignItems: 'center', gap: 4},
}))
