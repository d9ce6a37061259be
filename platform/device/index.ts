import {modelName, osVersion} from 'expo-device'

/** As people tell it to those who help them. */
export const device = {model: modelName ?? '', systemVersion: osVersion ?? ''}
