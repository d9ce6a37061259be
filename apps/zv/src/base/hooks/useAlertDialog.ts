import {useContext} from 'react'
import {AlertContext} from '../providers/AlertProvider'

export function useAlertDialog() {
  const dialog = useContext(AlertContext)
  if (!dialog) throw new Error('useAlertDialog must be used within a AlertProvider.')
  return dialog
}
