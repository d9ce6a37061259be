import {useEffect, useState} from 'react'
import {Toast} from './Toast'
import {type ToastRequest, ToastService} from './ToastService'

export function ToastProvider() {
  const [toast, setToast] = useState<{request: ToastRequest; count: number}>()
  useEffect(() => ToastService.register(request => setToast(last => ({request, count: (last?.count ?? 0) + 1}))), [])
  if (!toast) return null
  const {text, duration, onHide} = toast.request
  return (
    <Toast
      key={toast.count}
      text={text}
      duration={duration}
      onHide={() => {
        setToast(undefined)
        onHide?.()
      }}
    />
  )
}
