import {useAutomationTest} from '@/core/automation/AutomationTestIdProvider'
import {Button} from '@/design-system/button/Button'
import {useLocale} from '@zv/base/hooks/useLocale'
import {EmptyPage} from '@zv/kit/display/empty-state/EmptyPage'
import {NoResultImage} from '@zv/kit/images/images'

/** Stands in place of the results. */
export function NoHomes({onChangePlace}: {onChangePlace?: () => void}) {
  const {t} = useLocale()
  const {searchResultScreen} = useAutomationTest()
  return (
    <EmptyPage
      id={searchResultScreen.noSearchResult}
      imageSource={NoResultImage}
      title={t('common_empty_result_message')}
      body={t('srp_empty_result_description')}
    >
      {onChangePlace ? (
        <Button onPress={onChangePlace}>
          <Button.Text>{t('try_another_place')}</Button.Text>
        </Button>
      ) : null}
    </EmptyPage>
  )
}
