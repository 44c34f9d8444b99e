import { Component } from 'react';
import { Dimensions, Image, type ImageSourcePropType, PanResponder, StyleSheet, TouchableOpacity, View } from 'react-native';
import { Icon } from '../ui/icons';
import { clampBall, nearerSide, type Position } from './ballPosition';
import { ACCENT } from './style';

const DOUBLE_PRESS = 300;

interface FloatBallProps {
  ballSize?: number;
  left?: number;
  top?: number;
  /** After a drag the ball moves to the nearer side edge. */
  keepToTheSide?: boolean;
  onPress?: () => void;
  /** When this is given, a single press counts only after a moment without a second one. */
  onDoublePress?: () => void;
  onLongPress?: () => void;
  customBall?: ImageSourcePropType;
}

export class FloatBall extends Component<FloatBallProps, { ballStyle: Position }> {
  static defaultProps = { ballSize: 50, left: 0, top: 100, keepToTheSide: true };

  state = { ballStyle: { left: this.props.left!, top: this.props.top! } };
  private resting = this.state.ballStyle;
  private pressCount = 0;

  private panResponder = PanResponder.create({
    onMoveShouldSetPanResponderCapture: (_, { dx, dy }) => dx !== 0 || dy !== 0,
    onPanResponderGrant: (_, { x0, y0 }) => console.log('[FloatBall]开始手势操作:', 'x0: ', x0, 'y0: ', y0),
    onPanResponderMove: (_, { dx, dy }) => this.moveTo({ left: this.resting.left + dx, top: this.resting.top + dy }),
    onPanResponderRelease: (_, { moveX, moveY, dx, dy }) => {
      console.log('[FloatBall]手势操作成功', 'moveX: ', moveX, 'moveY: ', moveY, 'dx: ', dx, 'dy: ', dy);
      if (dx === 0 && dy === 0 && this.pressCount === 0) this.props.onPress?.();
      this.rest();
    },
    onPanResponderTerminate: () => this.rest(),
  });

  private moveTo(position: Position) {
    this.setState({ ballStyle: clampBall(position, Dimensions.get('window'), this.props.ballSize!) });
  }

  private rest() {
    const { left, top } = this.state.ballStyle;
    const { keepToTheSide, ballSize } = this.props;
    this.resting = { left: keepToTheSide ? nearerSide(left, Dimensions.get('window'), ballSize!) : left, top };
    this.setState({ ballStyle: this.resting });
  }

  press = () => {
    const { onPress, onDoublePress } = this.props;
    if (!onDoublePress) return onPress?.();
    this.pressCount += 1;
    setTimeout(() => {
      if (this.pressCount === 1) onPress?.();
      if (this.pressCount === 2) onDoublePress();
      this.pressCount = 0;
    }, DOUBLE_PRESS);
  };

  render() {
    const { ballSize, customBall, onLongPress } = this.props;
    const circle = { width: ballSize, height: ballSize, borderRadius: ballSize! / 2 };
    return (
      <View style={[styles.ball, circle, this.state.ballStyle]} {...this.panResponder.panHandlers}>
        <TouchableOpacity accessibilityLabel="开发助手" accessibilityRole="button" onPress={this.press} onLongPress={onLongPress}>
          {customBall ? (
            <Image source={customBall} style={circle} resizeMode="cover" />
          ) : (
            <View style={[styles.picture, circle]}>
              <Icon name="shezhi" size={ballSize! * 0.56} color="#fff" />
            </View>
          )}
        </TouchableOpacity>
      </View>
    );
  }
}

const styles = StyleSheet.create({
  ball: { position: 'absolute', backgroundColor: '#fff', boxShadow: '0 2px 8px rgba(0, 0, 0, 0.25)' },
  picture: { backgroundColor: ACCENT, justifyContent: 'center', alignItems: 'center' },
});
