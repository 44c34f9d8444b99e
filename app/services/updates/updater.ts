import axios from 'axios';
import { Linking } from 'react-native';
import { RNUpdater } from '../../native/RNUpdater';
import { NATIVE_UPDATE_SERVER } from '../settings';

export enum DeleteAppType {
  DELETE_NOT_APP = '1',
  /** The installed app must be deleted before the new one can be installed. */
  DELETE_APP = '2',
}

/** The update server's description of the newest native app. */
export interface VersionRecord {
  versionName: string;
  versionCode?: number | string;
  /** Release notes, separated by "#". */
  releaseInfo?: string;
  link?: string;
  deleteApp?: DeleteAppType;
}

/** In milliseconds. */
const PATIENCE = 10_000;

const channel = BuildType.endsWith('staging') ? 'beta' : BuildType;
const remoteUrl = `${NATIVE_UPDATE_SERVER}/velku/${channel}/${channel}-${ios ? 'ios' : 'android'}.json`;

/** Whether the remote version is newer. The first of the three numbers that differs decides; missing or invalid ones are skipped. */
export function compareVersion(installed: string, remote: string) {
  const [own, other] = [installed, remote].map((version) =>
    version
      .split('.')
      .slice(0, 3)
      .map((part) => Number(part || NaN)),
  );
  const decisive = own.findIndex((part, index) => part < other[index] || part > other[index]);
  return own[decisive] < other[decisive];
}

export const mustDeleteApp = (record?: VersionRecord) => android && record?.deleteApp === DeleteAppType.DELETE_APP;

/** Looks up the newest native app for this build type, and remembers it. */
class Updater {
  private remoteInfo: VersionRecord | undefined;

  getInfoValue() {
    return this.remoteInfo;
  }

  async getRemoteInfo() {
    const { data } = await axios.get(`${remoteUrl}?time=${Date.now()}`, {
      validateStatus: () => true,
      responseType: 'text',
      timeout: PATIENCE,
      timeoutErrorMessage: '连接超时',
    });
    this.remoteInfo = JSON.parse(data) as VersionRecord;
    return this.remoteInfo;
  }

  compareVersion = compareVersion;

  async checkVersion() {
    const { versionName } = await this.getRemoteInfo();
    return compareVersion(DeviceInfo.version, versionName);
  }

  async linkToBrowser() {
    const { link } = this.remoteInfo ?? {};
    if (!link) return;
    const address = link.includes('http') ? link : `http://${link}`;
    if (!(await Linking.canOpenURL(address).catch(() => false))) return;
    if (mustDeleteApp(this.remoteInfo)) RNUpdater.deletePackage();
    else void Linking.openURL(address);
  }
}

export const updater = new Updater();
