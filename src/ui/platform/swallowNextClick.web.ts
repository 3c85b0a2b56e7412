import type { swallowNextClick as native } from './swallowNextClick'

const swallow = (event: Event) => {
  event.preventDefault()
  event.stopPropagation()
}

/** A browser gives the click of a touch to whatever lies under the finger when it is lifted. */
export const swallowNextClick: typeof native = (isLifted = false) => {
  const isOver = new AbortController()
  const options = { capture: true, once: true, signal: isOver.signal }
  const end = () => setTimeout(() => isOver.abort(), 50)
  addEventListener('click', swallow, options)
  if (isLifted) end()
  else for (const name of ['mouseup', 'touchend']) addEventListener(name, end, options)
}
