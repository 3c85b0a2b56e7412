/** @jsxImportSource react */
import { readFileSync } from 'node:fs'
import type { CSSProperties } from 'react'
import type { Native } from '../device/engine'
import { colorOf } from './styles'

/** The app's own pictures have lost their folders: "src_assets_image_app_logo". */
function ownPicture(name: string) {
  const file = `${name.replace('src_assets_image_', 'src/assets/image/')}.png`
  return `data:image/png;base64,${readFileSync(file, 'base64')}`
}

const fits: Record<string, CSSProperties['objectFit']> = {
  contain: 'contain',
  stretch: 'fill',
  fill: 'fill',
  center: 'none',
  none: 'none',
}

export function Picture({ props }: { props: Native }) {
  const [source] = [props.source ?? props.src].flat(2).filter(Boolean)
  const address: string | undefined = source?.uri ?? source
  if (!address) return null
  const picture = address.startsWith('src_') ? ownPicture(address) : address
  const objectFit = fits[props.contentFit ?? props.resizeMode] ?? 'cover'
  if (props.tintColor) {
    const mask = `url("${picture}") center / ${objectFit} no-repeat`
    return <div className="full" style={{ background: colorOf(props.tintColor), mask }} />
  }
  const filter = props.blurRadius && `blur(${props.blurRadius}px)`
  return <img className="full" src={picture} alt="" style={{ objectFit, filter }} />
}

export function Gradient({ view, props }: { view: number; props: Native }) {
  const [[x1, y1], [x2, y2]] = [props.startPoint ?? [0.5, 0], props.endPoint ?? [0.5, 1]]
  const colors: number[] = props.colors ?? []
  // Each corner has one for its width and one for its height.
  const radii = [0, 2, 4, 6].map(at => `${props.borderRadii?.[at] ?? 0}px`)
  return (
    <svg className="full" style={{ borderRadius: radii.join(' ') }}>
      <linearGradient id={`gradient-${view}`} {...{ x1, y1, x2, y2 }}>
        {colors.map((color, at) => (
          <stop
            key={at}
            offset={props.locations?.[at] ?? at / (colors.length - 1)}
            stopColor={colorOf(color)}
          />
        ))}
      </linearGradient>
      <rect width="100%" height="100%" fill={`url(#gradient-${view})`} />
    </svg>
  )
}
