import { type State, Refusal, Role, family, page } from '../engine/family';
import { Table } from '../engine/table';
import { news, notices, questions } from '../fixtures/support';

interface Notice {
  id: string;
  maintenance_type: string;
  severity: string;
  message: string;
  popup_content: object | null;
  start_date: string;
  end_date: string;
}

interface NewsItem {
  id: string;
  /** Texts are percent-encoded. */
  title: string;
  description: string;
  image: string | null;
  published: boolean;
  created_at: string;
  published_at: string | null;
}

declare module '../engine/family' {
  interface State {
    appVersion: {
      ios_supported_version: string;
      ios_current_version: string;
      android_supported_version: string;
      android_current_version: string;
      optional_message: string;
      force_message: string;
    };
    notices: Notice[];
    news: Table<NewsItem>;
  }
}

const day = 86_400_000;
const daysAgo = ({ startedAt }: State, days: number) => new Date(startedAt - days * day).toISOString();

interface Platform {
  user_id: string;
  device_type: string;
}

export default family({
  access: 'everyone',
  exceptions: { updateApplicationUpdateVisible: Role.Installer },

  tables: () => ({
    appVersion: {
      ios_supported_version: '1.0.0',
      ios_current_version: '1.0.0',
      android_supported_version: '1.0.0',
      android_current_version: '1.0.0',
      optional_message: '',
      force_message: '',
    },
    notices: [],
    news: new Table(),
  }),

  seed: (state) =>
    news.forEach(([title, age, description], index) =>
      state.news.add({
        id: `news-${index + 1}`,
        title: encodeURIComponent(title),
        description: encodeURIComponent(description),
        image: null,
        published: true,
        created_at: daysAgo(state, age + 2),
        published_at: daysAgo(state, age),
      }),
    ),

  queries: {
    getAppVersion: (_, { state }) => state.appVersion,
    getApplicationUpdateVisible: ({ device_type }: Platform, { user }) => {
      const is_seen = user.seenUpdates.includes(device_type);
      return { is_seen, display_whatsnew: user.organization_id !== '' && !is_seen };
    },
    maintenanceNotifications: (_, { state }) => state.notices,
    getNewsList: (args: { page?: number; pageSize?: number; filter?: string }, { state }) =>
      page(
        state.news
          .all()
          .filter(({ published }) => published || args.filter === 'all')
          .toSorted((one, other) => other.created_at.localeCompare(one.created_at)),
        args,
      ),
    getFaqs: ({ brand, filter }: { brand?: string | null; filter?: string | null }) =>
      questions
        .map(({ isDraft, ...question }, index) => ({
          id: `faq-${index + 1}`,
          published: !isDraft,
          ...question,
        }))
        .filter((each) => filter === 'all' || each.published)
        .filter((each) => !brand || !each.brand || each.brand === brand),
  },

  mutations: {
    updateApplicationUpdateVisible: ({ user_id, device_type }: Platform, { state, user }) => {
      if (user_id !== user.id) throw new Refusal('User does not exist');
      state.users.update(user.id, { seenUpdates: [...new Set([...user.seenUpdates, device_type])] });
      return true;
    },
  },

  records: {
    MaintenanceNotification: {
      translations: ({ message, popup_content }: Notice) => {
        const text = { message, popup_content };
        return { en: text, fr: text, es: text };
      },
    },
  },

  subscriptions: ['onNewsCreate', 'onNewsUpdate', 'onNewsDelete'],

  events: {
    newsWritten: ({ title, description = '' }: { title: string; description?: string }, { state, push }) => {
      const now = new Date().toISOString();
      const item = state.news.add({
        id: `news-${crypto.randomUUID()}`,
        title: encodeURIComponent(title),
        description: encodeURIComponent(description),
        image: null,
        published: true,
        created_at: now,
        published_at: now,
      });
      push('onNewsCreate', item);
    },
    newsWithdrawn: ({ id }: { id: string }, { state, push }) => {
      state.news.remove(id);
      push('onNewsDelete', { id });
    },
    /** `notice-rebranding` or `notice-lockout`, with what the caller wants otherwise. */
    noticePublished: ({ id, ...otherwise }: Partial<Notice> & { id: string }, { state }) => {
      const notice = notices.find((each) => each.id === id);
      if (!notice) throw new Error(`No notice ${id}`);
      state.notices.push({
        ...notice,
        start_date: new Date(Date.now() - day).toISOString(),
        end_date: new Date(Date.now() + 30 * day).toISOString(),
        ...otherwise,
      });
    },
    versionPublished: (version: Partial<State['appVersion']>, { state }) => {
      Object.assign(state.appVersion, version);
    },
  },
});
