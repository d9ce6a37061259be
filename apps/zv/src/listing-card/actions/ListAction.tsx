/*
 * Draws the hide and shortlist buttons from what useListActions returns. Each button appears only
 * if there is a handler for it, so a card may show both, one or none. As an observer the component
 * draws again when MobX state it reads while rendering changes.
 */
import {observer} from 'mobx-react-lite'
import {useAutomationTest} from '@/core/automation/AutomationTestIdProvider'
import {Icon} from '@/design-system/icon/Icon'
import {HideEyeCrossedOutline} from '@/design-system/icons/HideEyeCrossedOutline'
import {useLocale} from '@zv/base/hooks/useLocale'
import {Touchable} from '@zv/kit/basics/touchable/Touchable'
import {cardAction, CardHeart} from './CardHeart'
import {useListActions, type ListActionsOptions} from './useListActions'

/** The buttons on a card's picture that hide and shortlist its listing. */
export const ListAction = observer(function ListAction(options: ListActionsOptions) {
  const {t} = useLocale()
  const {hiddenListings, shortlist} = useAutomationTest()
  // The heart brings its label, its state and its handler together. The automation id follows the
  // present state, not what a press would do: a shortlisted home has shortListIcon.
  const {hide, heart} = useListActions(options)
  return (
    <>
      {hide ? (
        <Touchable id={hiddenListings.hideIcon} aria-label={t('hide_listing')} style={cardAction} onPress={hide}>
          <Icon icon={HideEyeCrossedOutline} color="icon/active/tertiary" />
        </Touchable>
      ) : null}
      {heart.press ? (
        <CardHeart
          id={heart.isShortListed ? shortlist.shortListIcon : shortlist.unShortlistIcon}
          label={heart.label}
          isShortListed={heart.isShortListed}
          onPress={heart.press}
        />
      ) : null}
    </>
  )
})
