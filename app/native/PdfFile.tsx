import Pdf from 'react-native-pdf';

export interface PdfFileProps {
  /** A file on this phone. */
  uri: string;
  onError: (error: unknown) => void;
}

/** Shows all pages of a PDF below one another. */
export function PdfFile({ uri, onError }: PdfFileProps) {
  return <Pdf source={{ uri }} onError={onError} style={{ flex: 1, backgroundColor: 'transparent' }} />;
}
