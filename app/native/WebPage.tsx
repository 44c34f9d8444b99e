export { WebView as WebPage, type WebViewProps as WebPageProps } from 'react-native-webview';
