import { useEffect, useState } from 'react';
import { Image, type ImageProps, type ImageSourcePropType, View } from 'react-native';
import { AddressBookApi } from '../../../services/contacts/AddressBookApi';

const FRESH = 10 * 60_000;

/** A list draws its rows anew while it is scrolled. With another signed address each time it would load their pictures again. */
const signed = new Map<string, { url: string; until: number }>();

const knownUrl = (uri = '') => {
  const known = signed.get(uri);
  return known && known.until > Date.now() ? known.url : undefined;
};

async function sign(uri: string) {
  const url = await AddressBookApi.getPrivateImage(uri);
  signed.set(uri, { url, until: Date.now() + FRESH });
  return url;
}

interface PrivateImageViewProps extends Omit<ImageProps, 'source' | 'defaultSource'> {
  /** Stored address of a private file. */
  uri?: string;
  /** Without an address, and until the picture is there. */
  defaultImage?: ImageSourcePropType;
  width: number;
  height: number;
}

/** The photo of a child. Only people who may see the child can load it. */
export const PrivateImageView = (props: PrivateImageViewProps) => <Picture key={props.uri} {...props} />;

/** Each address has a view of its own, so that no face stays beside the name of another child. */
function Picture({ uri, defaultImage, width, height, style, ...image }: PrivateImageViewProps) {
  const [imageUrl, setImageUrl] = useState(() => knownUrl(uri));
  useEffect(() => {
    let isGone = false;
    if (uri && !knownUrl(uri))
      sign(uri).then(
        (url) => isGone || setImageUrl(url),
        () => {},
      );
    return () => void (isGone = true);
  }, [uri]);
  const drop = () => {
    signed.delete(uri!);
    setImageUrl(undefined);
  };
  const source = imageUrl ? { uri: imageUrl } : defaultImage;
  const size = { width, height };
  if (!source) return <View style={size} />;
  return <Image {...image} source={source} resizeMethod={imageUrl ? 'resize' : 'auto'} style={[size, style]} onError={drop} />;
}

/** The picture of a child without a photo. */
export const defaultHead = require('../../../images/collect_default_head.png') as ImageSourcePropType;
