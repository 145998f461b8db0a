import { deviceLinking } from '@/platform/linking';

/** What a web view opens by itself. */
const pageSchemes = ['http', 'https', 'about', 'data', ''];

function schemeOf(url: string): string {
  try {
    return new URL(url).protocol.replace(/:$/, '');
  } catch {
    return url.split('://', 1)[0] ?? '';
  }
}

/**
 * An address that a payment page wants to open. Links to other apps come in two forms: with the app's own
 * scheme, and as Android's intents, which also name the app's package.
 */
export class PaymentLink {
  readonly url: string;
  appScheme: string;
  appLink?: string;
  package?: string;

  constructor(url: string) {
    this.url = url;
    const [scheme = '', rest = ''] = url.replace('://', ' ').split(' ');
    this.appScheme = scheme;
    if (this.isAppLink() && scheme.includes('intent')) this.readIntent(rest);
    else this.appLink = url;
  }

  private readIntent(rest: string) {
    const [rawPath = '', parameters = ''] = rest.split('#Intent;');
    const path = rawPath.replaceAll(':', '%3A');
    if (this.appScheme !== 'intent') {
      this.appScheme = this.appScheme.split(':')[1] ?? '';
      this.appLink = `${this.appScheme}://${path}`;
    }
    for (const parameter of parameters.split(';')) {
      const value = parameter.slice(parameter.indexOf('=') + 1);
      if (parameter.startsWith('package')) this.package = value;
      if (parameter.startsWith('scheme')) {
        this.appScheme = value;
        this.appLink = `${value}://${path}`;
      }
    }
  }

  isAppLink(): boolean {
    return !pageSchemes.includes(schemeOf(this.url));
  }

  async getAppLink(): Promise<string | undefined> {
    return this.appLink;
  }

  /** Where Android's store offers the app. */
  async getMarketUrl(): Promise<string> {
    return `market://details?id=${this.package ?? ''}`;
  }

  /** Opens the app, or its page in the store. */
  async launchApp(): Promise<boolean> {
    const appLink = await this.getAppLink();
    if (appLink && (await deviceLinking.openUrl(appLink))) return true;
    return deviceLinking.openUrl(await this.getMarketUrl());
  }
}
