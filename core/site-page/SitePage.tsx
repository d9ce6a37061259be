import {useFocusEffect, useNavigation, useRoute} from '@react-navigation/native'
import {observer} from 'mobx-react-lite'
import {type ComponentType, type RefObject, useCallback, useEffect, useEffectEvent, useRef, useState} from 'react'
import {StyleSheet, View} from 'react-native'
import {useSafeAreaInsets} from 'react-native-safe-area-context'
import {login} from '@/core/account/login'
import {hasRunOut, renewLogin, useFreshLogin} from '@/core/account/useFreshLogin'
import {failureKindOf} from '@/core/loading/failureKindOf'
import type {FailedProps} from '@/core/loading/Loaded'
import {hiddenTab} from '@/core/navigation/tabs/hiddenTab'
import {useBackPress} from '@/core/navigation/useBackPress'
import {useOwnSwipe} from '@/core/navigation/useOwnSwipe'
import {ConnectionError} from '@/core/network/errors'
import {captureException} from '@/core/report/captureException'
import {ResultLoadingIndicator} from '@/core/result-views/ResultLoadingIndicator'
import {themedStyles} from '@/design-system/theme/themedStyles'
import {WebPage, type WebPageHandle} from '@/platform/web-page'
import {openOutside} from './openOutside'
import type {SitePageModel} from './SitePageModel'

/** Phones themselves would wait for minutes. */
const PATIENCE_MS = 20_000
const TOO_LATE = 504
const REFUSED = 401

type Stage = 'loading' | 'returning' | 'retrying' | 'shown' | {status?: number; hasNoPage?: boolean}

export interface SitePageProps {
  model: SitePageModel
  /** What readers of the screen are told that it shows. */
  title: string
  /** In place of the model's address. */
  address?: string
  /** A page for somebody else is loaded anew. */
  audience?: string | boolean
  /** It says nothing to guests, nor to whose login has run out and can't be renewed now. */
  isForUsersOnly?: boolean
  /** Covers the page until it is there. */
  hasIndicator?: boolean
  /** When the page goes back to its start. */
  resets?: 'closed' | 'covered'
  onMessage?: (text: string, page: RefObject<WebPageHandle | null>) => void
  shouldOpen?: (address: string) => boolean
  onFail?: (status?: number) => void
  /** Stands in place of a page that didn't come. */
  failed: ComponentType<FailedProps>
}

/** A page of our web site as a whole screen. The back button goes through what was visited in it before it leaves. */
export function SitePage({audience, resets = 'closed', ...page}: SitePageProps) {
  const {model} = page
  const [time, setTime] = useState(0)
  const navigation = useNavigation()
  const {key} = useRoute()
  useEffect(() => () => model.reset(), [model])
  useFocusEffect(
    useCallback(
      () => () => {
        // A page that closes isn't covered: nobody comes back to it.
        const isOpen = navigation.getState()?.routes.some(route => route.key === key)
        if (resets === 'closed' || !isOpen || navigation.isFocused()) return
        model.reset()
        setTime(count => count + 1)
      },
      [key, model, navigation, resets],
    ),
  )
  return <OpenPage key={`${audience} ${time}`} {...page} onRetry={() => setTime(time + 1)} />
}

type OpenPageProps = Omit<SitePageProps, 'audience' | 'resets'> & {onRetry: () => void}

const OpenPage = observer(function OpenPage({
  model,
  title,
  address,
  isForUsersOnly = false,
  hasIndicator = true,
  onMessage,
  shouldOpen,
  onFail,
  failed: Failed,
  onRetry,
}: OpenPageProps) {
  const styles = useStyles()
  const {bottom} = useSafeAreaInsets()
  const page = useRef<WebPageHandle>(null)
  const [canGoBack, setCanGoBack] = useState(false)
  const [stage, setStage] = useState<Stage>('loading')
  const failure = typeof stage === 'object' ? stage : undefined
  const isWaiting = stage === 'returning' || stage === 'retrying' || (stage === 'loading' && hasIndicator)
  /** Known before it is drawn: an iPhone asks at once whether it may go back. */
  const hasFailed = useRef(false)
  function turnTo(next: Stage) {
    hasFailed.current = typeof next === 'object'
    setStage(next)
  }
  /** Nothing is behind this failure: the next page is built anew. */
  function drop(status?: number) {
    turnTo({status, hasNoPage: true})
    setCanGoBack(false)
  }
  const giveUp = useEffectEvent(() => {
    turnTo({status: TOO_LATE})
    // The way back would take as long again. Only a page that was asked for again has one before it that is there.
    if (stage !== 'retrying') setCanGoBack(false)
  })
  const isLoginFresh = useFreshLogin()
  const [renewals, setRenewals] = useState(0)
  const goOn = useEffectEvent(async () => {
    // They may have gone back meanwhile.
    if (renewals > 0 && stage !== 'retrying') return
    if (isForUsersOnly && login.isRefused()) {
      const {isOffline} = await import('@/core/account/expiredLogin')
      const status = isOffline() ? undefined : REFUSED
      if (renewals > 0) turnTo({status})
      else drop(status)
    } else if (renewals > 0) page.current?.retry()
  })
  // Only once it is drawn does a browser's page know of a new login. Phones take none along to where a link has led.
  useEffect(() => {
    if (isLoginFresh) goOn().catch(captureException)
  }, [isLoginFresh, renewals])
  useEffect(() => {
    if (typeof stage === 'object' || stage === 'shown') return
    const patience = setTimeout(() => giveUp(), PATIENCE_MS)
    return () => clearTimeout(patience)
    // The page is only asked for once there is a login to take along.
  }, [stage, isLoginFresh, renewals])
  useBackPress(() => {
    if (!canGoBack) return false
    // First, because an iPhone may be there at once.
    if (failure || stage === 'retrying') turnTo('returning')
    page.current?.goBack()
    return true
  })
  // It goes through what was visited by itself, as long as it is in sight.
  useOwnSwipe(canGoBack && !failure && !isWaiting)

  /** A page built anew would have forgotten the way back, and what was filled in there. */
  function retry() {
    if (!canGoBack) return onRetry()
    turnTo('retrying')
    if (hasRunOut()) void renewLogin().then(() => setRenewals(count => count + 1))
    else page.current?.retry()
  }

  /** A page that is ended while it loads would only go the same way again. */
  function startAgain() {
    if (stage === 'shown') onRetry()
    else drop(failure ? failure.status : TOO_LATE)
  }

  const failed = failure && (
    <View style={StyleSheet.absoluteFill}>
      <Failed failure={failureKindOf(failure.status ? failure : new ConnectionError())} onRetry={retry} />
    </View>
  )
  if (!isLoginFresh || failure?.hasNoPage) return <View style={styles.page}>{failed ?? <ResultLoadingIndicator />}</View>
  const {webViewSource: source} = model
  return (
    <View style={styles.page}>
      {/* Behind a failure it stays: it knows the way back. */}
      <View aria-hidden={Boolean(failure)} style={[styles.page, {paddingBottom: bottom}, failure && hiddenTab]}>
        <WebPage
          ref={page}
          home={model.baseUrl}
          source={address ? {...source, uri: address} : source}
          title={title}
          script={model.injectedJavascript}
          // What came in place of a page is neither seen nor heard nor obeyed. Without a status it may be the page before, which still saves things.
          onMessage={onMessage && (text => failure?.status || onMessage(text, page))}
          onVisit={visit => {
            model.setCurrentUrl(visit.url)
            setCanGoBack(visit.canGoBack)
          }}
          shouldOpen={link => !hasFailed.current && (shouldOpen?.(link) ?? true)}
          onOutsideLink={link => void (hasFailed.current || openOutside(link).catch(captureException))}
          onLoad={() => setStage(now => (typeof now === 'string' ? 'shown' : now))}
          onFail={(status, isLeft) => {
            if (!isLeft) turnTo({status})
            onFail?.(status)
          }}
          onEnd={startAgain}
        />
        {isWaiting ? (
          <View style={[StyleSheet.absoluteFill, styles.page]}>
            <ResultLoadingIndicator />
          </View>
        ) : null}
      </View>
      {failed}
    </View>
  )
})

const useStyles = themedStyles(({color}) => ({page: {flex: 1, backgroundColor: color('surface')}}))
