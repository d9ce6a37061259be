/*
 * Shows a tool of the site and hands its messages to useWebViewActions, together with the sign-in
 * and the tool's current address. It observes the sign-in, so a login or logout gives SitePage a
 * new audience.
 */
import {observer} from 'mobx-react-lite'
import type {TextKey} from '@/core/i18n/older/TextKey'
import {useLocale} from '@zv/base/hooks/useLocale'
import {useStore} from '@zv/base/hooks/useStore'
import type {BaseWebViewModel} from './BaseWebViewModel'
import {SitePage} from './SitePage'
import {useWebViewActions} from './useWebViewActions'

interface ToolPageProps {
  model: BaseWebViewModel
  /**
   * A key and not a text, as ToolPage translates it and callers need no locale.
   */
  title: TextKey
  hasIndicator?: boolean
}

/** A tool of the web site, which says itself when it needs to know who is there. */
export const ToolPage = observer(function ToolPage({model, title, hasIndicator = false}: ToolPageProps) {
  const {authModel} = useStore()
  const {handleWebViewMessage} = useWebViewActions(authModel, {team: 'fintech', source: model.currentUrl})
  return (
    <SitePage
      model={model}
      title={useLocale().t(title)}
      audience={authModel.isLoggedIn}
      hasIndicator={hasIndicator}
      onMessage={handleWebViewMessage}
    />
  )
})
