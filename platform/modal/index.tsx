import type {ComponentType} from 'react'
import {Modal as PhoneModal} from 'react-native'
import type {ModalProps} from './types'

export type {ModalProps}
export const Modal: ComponentType<ModalProps> = PhoneModal
