import { BaseScreen } from '../../navigation/BaseScreen';
import { screenOf } from '../../navigation/NavigationService';
import { PictureViewer } from '../../ui/pictures/PictureViewer';

interface ImageDetailParams {
  imageUrls: { url: string }[];
  showImageIndex: number;
}

/** The pictures of a group, opened at the one that was tapped. */
export class ImageDetailScreen extends BaseScreen<ImageDetailParams> {
  render() {
    const { imageUrls = [], showImageIndex } = this.params;
    return <PictureViewer pictures={imageUrls} initialIndex={showImageIndex} onClose={screenOf(this.props.route.key).goBack} />;
  }
}
