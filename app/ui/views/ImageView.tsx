import { useState } from 'react';
import { Image, type ImageResizeMode, type ImageSourcePropType, type ImageStyle, type StyleProp } from 'react-native';

/** Shown in place of a picture that is missing or cannot be loaded. */
export const ImageDefaultType = {
  DefaultPeriod: require('../../images/order_period_default_avatar.png') as ImageSourcePropType,
  DefaultStuUrl: require('../../images/stu_default_avartar.png') as ImageSourcePropType,
};

interface ImageViewProps {
  source?: { uri?: string | null };
  defaultSource?: ImageSourcePropType;
  resizeMode?: ImageResizeMode;
  style?: StyleProp<ImageStyle>;
}

/** A small picture with a fallback. */
export function ImageView(props: ImageViewProps) {
  return <Picture key={props.source?.uri} {...props} />;
}

function Picture({ source, defaultSource = ImageDefaultType.DefaultPeriod, resizeMode = 'cover', style }: ImageViewProps) {
  const [failed, setFailed] = useState(false);
  const uri = source?.uri;
  const isOwn = !!uri && !failed;
  return (
    <Image
      source={isOwn ? { uri } : defaultSource}
      // Stored photos can be very large. Without this Android would keep the whole photo in memory.
      resizeMethod={isOwn ? 'resize' : 'auto'}
      resizeMode={resizeMode}
      style={style}
      onError={() => setFailed(true)}
    />
  );
}
