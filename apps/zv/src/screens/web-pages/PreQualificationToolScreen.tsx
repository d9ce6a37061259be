/*
 * Shows the pre-qualification tool, or its landing page to guests. A message from the page is
 * taken in one of three ways: it opens the login, it opens the tool, or it goes to the common
 * actions once the tool is there.
 */
import {observer} from 'mobx-react-lite'
import {type RefObject, useState} from 'react'
import type {WebPageHandle} from '@/platform/web-page'
import {useLocale} from '@zv/base/hooks/useLocale'
import {useStore} from '@zv/base/hooks/useStore'
import {ROUTES} from '@zv/base/routes/routes'
import type {ScreenProps} from '@zv/navigation/ScreenProps'
import {pageMembers} from './pageMembers'
import {SitePage} from './SitePage'
import {useWebViewActions} from './useWebViewActions'

/** Guests see what it is about first; whatever they press there leads to the login, and on to the tool. */
export const PreQualificationToolScreen = observer(function PreQualificationToolScreen({
  navigation,
}: ScreenProps<'PRE_QUALIFICATION_TOOL_SCREEN'>) {
  const {authModel, preQualificationToolViewModel: model} = useStore(pageMembers)
  const {isLoggedIn} = authModel
  // The sign-in counts only for the first render. Later the address changes through openTool
  // alone, after a login or at the next message.
  const [source, setSource] = useState(isLoggedIn ? model.loggedInUrl : model.baseUrl)
  const {handleWebViewMessage} = useWebViewActions(authModel)
  const openTool = () => setSource(model.loggedInUrl)

  // On the landing page the text of a message isn't read. The second case serves users who signed
  // in without onSuccessLogin having moved them on.
  function hear(text: string, page: RefObject<WebPageHandle | null>) {
    if (!isLoggedIn) navigation.navigate(ROUTES.LOGIN_STACK_NAVIGATOR, {handlers: {onSuccessLogin: openTool}})
    else if (source === model.baseUrl) openTool()
    else void handleWebViewMessage(text, page)
  }
  return (
    <SitePage
      model={model}
      title={useLocale().t('pre_qualification_tool')}
      address={source}
      audience={`${isLoggedIn} ${source}`}
      hasIndicator={false}
      onMessage={hear}
    />
  )
})
