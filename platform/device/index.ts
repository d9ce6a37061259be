import {brand, modelName, osName, osVersion} from 'expo-device'

/** As people tell it to those who help them. */
export const device = {brand: brand ?? '', model: modelName ?? '', system: osName ?? '', systemVersion: osVersion ?? ''}
