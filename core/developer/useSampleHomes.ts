import {useEffect, useState} from 'react'
import {buildConfig} from '@/platform/build-config'
import {steerSandbox} from './steerSandbox'

/** The sandbox names the homes that show something special. */
export function useSampleHomes() {
  const [homes, setHomes] = useState<[name: string, id: number][]>([])
  useEffect(() => {
    void steerSandbox<Record<string, Record<string, number>>>('homes').then(
      markets => setHomes(Object.entries(markets[buildConfig.COUNTRY] ?? {})),
      () => {},
    )
  }, [])
  return homes
}
