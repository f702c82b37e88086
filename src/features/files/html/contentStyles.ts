import { colors, font } from '@/components/tokens';

/** The look of what the service's text editor writes. */
export const contentStyles = `
  body { font: ${font.size.l}px/1.7 system-ui, sans-serif; color: ${colors.text.primary};
    -webkit-text-size-adjust: 100%; text-size-adjust: 100%; }
  p, ul, ol, dl, table, blockquote, pre, figure { margin: 0 0 .6em; }
  h1, h2, h3, h4, h5, h6 { margin: .8em 0 .4em; line-height: 1.4; }
  h1 { font-size: 1.4em; } h2 { font-size: 1.25em; } h3 { font-size: 1.1em; }
  h4, h5, h6 { font-size: 1em; }
  body > :first-child { margin-top: 0; }
  ul, ol { padding-left: 1.5em; }
  a { color: ${colors.text.link}; }
  blockquote { padding: .2em 0 .2em 1em; border-left: 4px solid ${colors.line.primary};
    color: ${colors.text.secondary}; }
  pre { white-space: pre-wrap; }
  hr { margin: 1em 0; border: 0; border-top: 1px solid ${colors.line.primary}; }
  table { display: block; overflow-x: auto; border-collapse: collapse; }
  th, td { padding: .4em .6em; border: 1px solid ${colors.line.primary}; }
  figure { text-align: center; } figcaption { color: ${colors.text.secondary}; font-size: .9em; }
  video { max-width: 100%; height: auto; } audio { width: 100%; }
`;
