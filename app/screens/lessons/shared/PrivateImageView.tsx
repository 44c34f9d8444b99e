import { useEffect, useState } from 'react';
import { Image, type ImageProps, type ImageSourcePropType, View } from 'react-native';
import { AddressBookApi } from '../../../services/contacts/AddressBookApi';

interface PrivateImageViewProps extends Omit<ImageProps, 'source' | 'defaultSource'> {
  /** Stored address of a private file. */
  uri?: string;
  /** Without an address, and until the picture is there. */
  defaultImage?: ImageSourcePropType;
  width: number;
  height: number;
}

/** A picture that only those may see who may see the child. */
export const PrivateImageView = (props: PrivateImageViewProps) => <Picture key={props.uri} {...props} />;

/** A new address begins anew: nobody's face stays beside another's name. */
function Picture({ uri, defaultImage, width, height, style, ...image }: PrivateImageViewProps) {
  const [imageUrl, setImageUrl] = useState<string>();
  useEffect(() => {
    let isGone = false;
    if (uri)
      AddressBookApi.getPrivateImage(uri).then(
        (url) => isGone || setImageUrl(url),
        () => {},
      );
    return () => void (isGone = true);
  }, [uri]);
  const source = imageUrl ? { uri: imageUrl } : defaultImage;
  const size = { width, height };
  if (!source) return <View style={size} />;
  return (
    <Image
      {...image}
      source={source}
      resizeMethod={imageUrl ? 'resize' : 'auto'}
      style={[size, style]}
      onError={() => setImageUrl(undefined)}
    />
  );
}

/** Where a child has no photo yet. */
export const defaultHead = require('../../../images/collect_default_head.png') as ImageSourcePropType;
