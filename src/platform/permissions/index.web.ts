import { location } from '../location';
import { fixedPermissions, locationAccuracy } from './standIn';
import type { PermissionName, Permissions, PermissionStatus } from './types';

type BrowserName = PermissionDescriptor['name'];

/** What the browser does not guard is granted. */
const browserNames: Partial<Record<PermissionName, BrowserName>> = {
  notifications: 'notifications',
  camera: 'camera',
  location: 'geolocation',
  approximateLocation: 'geolocation',
  microphone: 'microphone',
  speech: 'microphone',
};

const statuses: Record<PermissionState, PermissionStatus> = {
  granted: 'granted',
  prompt: 'denied',
  denied: 'blocked',
};

async function readStatus(name: BrowserName): Promise<PermissionStatus> {
  try {
    return statuses[(await navigator.permissions.query({ name })).state];
  } catch {
    // Not every browser tells; it then asks by itself when the thing is used.
    return 'denied';
  }
}

/** A browser asks when the thing is used; rejects unless the user agrees. */
async function ask(name: BrowserName) {
  if (name === 'notifications') {
    const answer = await Notification.requestPermission();
    if (answer !== 'granted') throw new Error('The user allows no notifications.');
  } else if (name === 'geolocation') {
    await location.getCurrent();
  } else {
    const stream = await navigator.mediaDevices.getUserMedia({
      video: name === 'camera',
      audio: name === 'microphone',
    });
    for (const track of stream.getTracks()) track.stop();
  }
}

export const permissions: Permissions = {
  async check(permission) {
    const name = browserNames[permission];
    return fixedPermissions.check(permission) ?? (name ? readStatus(name) : 'granted');
  },
  async request(permission) {
    const known = fixedPermissions.request(permission);
    const name = browserNames[permission];
    if (known || !name) return known ?? 'granted';
    try {
      await ask(name);
      return 'granted';
    } catch (error) {
      const isMissing = error instanceof DOMException && error.name === 'NotFoundError';
      return isMissing ? 'unavailable' : readStatus(name);
    }
  },
  ...locationAccuracy,
};
