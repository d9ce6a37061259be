import {openFromPage} from '@/core/site-page/openOutside'
import {useAlertDialog} from '@zv/base/hooks/useAlertDialog'
import {useLocale} from '@zv/base/hooks/useLocale'

/** Opens a link that a home owner's page gives, and says so when the phone has nothing for it. */
export function useExternalLink() {
  const alert = useAlertDialog()
  const {t} = useLocale()
  return async ({payload: {url}}: {payload: {url: string}}) => {
    if (await openFromPage(url)) return
    const buttonList = [{title: t('ok'), onPress: () => alert.dismiss()}]
    alert.show({title: t('app_not_found'), message: t('app_not_found_message', {url}), buttonList})
  }
}
