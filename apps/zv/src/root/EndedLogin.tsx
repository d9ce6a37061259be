import {useEffect, useEffectEvent} from 'react'
import {useEndedLogin} from '@/core/account/endedLogin'
import {useAlertDialog} from '@zv/base/hooks/useAlertDialog'

/** Tells whose login has ended by itself, and leads back to it. */
export function EndedLogin() {
  const dialog = useAlertDialog()
  const asked = useEndedLogin()
  const show = useEffectEvent(() => {
    if (!asked) return
    const {title, message, positive, cancel, onClose} = asked
    dialog.show({title, message, buttonList: [{title: cancel, onPress: onClose}, positive], onBack: onClose})
  })
  const isAsked = Boolean(asked)
  useEffect(() => {
    if (!isAsked) return
    show()
    return dialog.dismiss
  }, [isAsked, dialog])
  return null
}
