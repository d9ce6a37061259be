import {observer} from 'mobx-react-lite'
import {lazy, Suspense, useEffect, useState} from 'react'
import {linking} from '@/platform/linking'
import {useStore} from '@zv/base/hooks/useStore'
import {splashMembers} from './splash/SplashViewModel'

const IncomingLink = lazy(async () => ({default: (await import('@zv/screens/links/IncomingLink')).IncomingLink}))

/** The link that opened the app, and those that come while it runs. Their code is fetched with the first. */
export const Links = observer(function Links() {
  const {splashViewModel} = useStore(splashMembers)
  const {initialUrl} = splashViewModel
  const [link, setLink] = useState<{url: string}>()
  useEffect(() => {
    if (initialUrl) setLink({url: initialUrl})
  }, [initialUrl])
  useEffect(() => linking.subscribe(url => splashViewModel.shouldHandleURLChange(url) && setLink({url})), [splashViewModel])
  if (!link) return null
  return (
    <Suspense>
      <IncomingLink link={link} />
    </Suspense>
  )
})
