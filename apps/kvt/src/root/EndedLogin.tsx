import {useEndedLogin} from '@/core/account/endedLogin'
import {Overlay} from '@/core/sections/Overlay'

const loadDialog = async () => (await import('@kvt/kit/MessageDialog')).MessageDialog

/** Tells whose login has ended by itself, and leads back to it. */
export function EndedLogin() {
  const asked = useEndedLogin()
  return <Overlay load={loadDialog} occasion={asked && 'ended'} props={asked} />
}
