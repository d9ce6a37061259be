import {runInAction} from 'mobx'
import {observer} from 'mobx-react-lite'
import {useState} from 'react'
import {View} from 'react-native'
import {VerifiedAgentModal} from '@/core/agent/VerifiedAgentModal'
import type {AnalyticOrigin} from '@/core/analytics/AnalyticOrigin'
import {useAnalytics} from '@zv/analytics/useAnalytics'
import {useLocale} from '@zv/base/hooks/useLocale'
import {useStore} from '@zv/base/hooks/useStore'
import {ListingTooltip} from '@zv/listing-card/info/ListingTooltip'
import {VerifiedBadge} from '@zv/listing-card/verified-badge/VerifiedBadge'

interface VerifiedAgentProps {
  /** Where presses are reported from. */
  currentPage: AnalyticOrigin
  /** Tells what the badge is about, to people who see it for the first time. */
  withIntroduction?: boolean
  isCentred?: boolean
}

/** The mark of an agent who has shown who they are, and what it means. */
export const VerifiedAgent = observer(function VerifiedAgent({
  currentPage,
  withIntroduction = false,
  isCentred = false,
}: VerifiedAgentProps) {
  const {t} = useLocale()
  const {appState} = useStore()
  const {trackClickEvent} = useAnalytics()
  const [isExplained, explain] = useState(false)
  const isIntroduced = withIntroduction && !appState.isVerifiedAgentIntroductionWidgetViewed
  const endIntroduction = () => runInAction(() => (appState.isVerifiedAgentIntroductionWidgetViewed = true))
  return (
    <View>
      <VerifiedBadge
        id="verifiedAgentBadge"
        badgeLabel={t('verified_agent')}
        backgroundColor="fill/brand/blue"
        showInfoIcon={false}
        currentPage={currentPage}
        toggleModal={() => explain(true)}
        style={isCentred && {justifyContent: 'center'}}
        tooltip={
          isIntroduced ? (
            <ListingTooltip
              title={t('verified_agent_popover.title')}
              content={t('verified_agent_popover.description')}
              buttonText={t('verified_agent_popover.button_text')}
              align={isCentred ? 'center' : 'start'}
              onPress={() => {
                explain(true)
                endIntroduction()
              }}
              onClose={endIntroduction}
            />
          ) : null
        }
      />
      <VerifiedAgentModal
        t={t}
        isVisible={isExplained}
        onDismiss={() => explain(false)}
        onReport={() => trackClickEvent({currentPage: 'VerifiedAgentModal', label: 'ReportVerifiedAgent'})}
      />
    </View>
  )
})
