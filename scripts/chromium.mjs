// Finds a Chromium for the journeys and benchmarks; installs Debian's where there is none and it may.
import {execFileSync, spawnSync} from 'node:child_process'

/** Without windows of its own it needs half the processor. */
const LIGHT = 'chromium-headless-shell'

const onPath = () => {
  for (const name of [LIGHT, 'chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable']) {
    const found = spawnSync('sh', ['-c', `command -v ${name}`], {encoding: 'utf8'})
    if (found.status === 0) return found.stdout.trim()
  }
}

export function findChromium() {
  const found = process.env.CHROMIUM ?? onPath()
  if (found) return found
  if (process.getuid?.() === 0 && spawnSync('sh', ['-c', 'command -v apt-get']).status === 0) {
    console.log('No browser found: installing Chromium.')
    const options = {stdio: ['ignore', 'ignore', 'inherit'], env: {...process.env, DEBIAN_FRONTEND: 'noninteractive'}}
    execFileSync('apt-get', ['update', '-qq'], options)
    for (const name of [LIGHT, 'chromium']) {
      spawnSync('apt-get', ['install', '-y', '-qq', '--no-install-recommends', name], options)
      const installed = onPath()
      if (installed) return installed
    }
  }
  throw new Error('No Chromium found. Install one, or name yours: CHROMIUM=/path/to/chromium npm test')
}
