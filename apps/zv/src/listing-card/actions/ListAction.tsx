import {observer} from 'mobx-react-lite'
import {View} from 'react-native'
import {useAutomationTest} from '@/core/automation/AutomationTestIdProvider'
import {useLocale} from '@zv/base/hooks/useLocale'
import {SquareButton} from '@zv/kit/controls/buttons/SquareButton'
import {CONSUMER_ICONS} from '@zv/kit/icons/font/Icon'
import {useListActions, type ListActionsOptions} from './useListActions'

/** The buttons of a card that hide and shortlist its listing. */
export const ListAction = observer(function ListAction(options: ListActionsOptions) {
  const {t} = useLocale()
  const {hiddenListings, shortlist} = useAutomationTest()
  const {hide, heart} = useListActions(options)
  const {isShortListed} = heart
  return (
    <View style={{flexDirection: 'row', justifyContent: 'flex-end', gap: 8, paddingEnd: 8}}>
      {hide ? (
        <SquareButton id={hiddenListings.hideIcon} aria-label={t('hide_listing')} icon={CONSUMER_ICONS.Hide} theme="GREY" onPress={hide} />
      ) : null}
      {heart.press ? (
        <SquareButton
          id={isShortListed ? shortlist.shortListIcon : shortlist.unShortlistIcon}
          aria-label={heart.label}
          icon={isShortListed ? CONSUMER_ICONS.SavedFilled : CONSUMER_ICONS.Saved}
          theme={isShortListed ? 'GREY_FILLED' : 'GREY'}
          onPress={heart.press}
        />
      ) : null}
    </View>
  )
})
