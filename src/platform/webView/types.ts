import type { ReactElement, Ref } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export interface WebViewHandle {
  /** The page gets the record itself, in a message event of its own window. */
  send(message: object): void;
  /** One step back in the history of the page. */
  goBack(): void;
}

export interface LoadRequest {
  url: string;
  /** The user has tapped a link. */
  isLink: boolean;
}

/**
 * A page inside the app. It talks to the app with `ReactNativeWebView.postMessage(text)`, or with
 * `parent.postMessage(text, '*')` where a browser shows it in a frame.
 */
export interface WebViewProps {
  ref?: Ref<WebViewHandle>;
  /** A site, or the text of a page, which then belongs to no site. */
  source: { uri: string } | { html: string };
  /** What a screen reader calls the page. */
  title?: string;
  /**
   * Runs before the content of every page that loads, also of pages of other sites. Browsers let
   * nobody do that: there it runs once, beside the page.
   */
  scriptBeforeLoad?: string;
  /** Runs after every page load; only on phones. */
  scriptAfterLoad?: string;
  /** Off where the screen around it scrolls, or where the page does so itself. */
  canScroll?: boolean;
  /** Draws without the graphics processor; only on Android. */
  isDrawnInSoftware?: boolean;
  /** Drawn until the page is there. */
  loading?: ReactElement;
  onMessage?: (text: string) => void;
  /** Whether the page has a step to go back to; only on phones. */
  onCanGoBack?: (canGoBack: boolean) => void;
  /** Whether the view itself loads what the page asks for; only on phones. */
  shouldLoad?: (request: LoadRequest) => boolean;
  /** The site has answered with an error page. */
  onHttpError?: (status: number) => void;
  /** The site could not be reached. */
  onLoadError?: () => void;
  /**
   * The system has ended the page to get its memory back, and left nothing to see. Without a handler
   * the page loads again.
   */
  onGone?: () => void;
  /** The page offers a file; on iOS, where nobody else would save it. */
  onFileDownload?: (url: string) => void;
  style?: StyleProp<ViewStyle>;
}

/** The page that was shown last. */
export interface WebViewControls {
  props(): WebViewProps;
  /** What it has been sent. */
  received(): object[];
}
