export { ZelTouchOpacityButton as ZelHighlightButton } from '../ZelTouchOpacityButton/ZelTouchOpacityButton'
