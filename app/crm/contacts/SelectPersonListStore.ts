import { action, observable } from 'mobx';
import type { PersonResourceType } from '../../services/contacts/personKinds';
import { InfoLibApi, type ResourcePerson } from '../../services/parents/InfoLibApi';
import { ListStore, type RequestOf } from '../../ui/paging';
import { regSpaceWrap } from '../../ui/texts/regSpaceWrap';

export interface PickedPerson {
  userId: string;
  name: string;
  selected?: boolean;
}

export interface SelectPersonListProps {
  type: PersonResourceType;
  /** The first one is marked. */
  selectedContacts: PickedPerson[];
  /** Called with the person who is picked. Until somebody is, each load reports those who were chosen before. */
  callBack: (persons: PickedPerson[]) => void;
}

export class SelectPersonListStore extends ListStore<ResourcePerson> {
  @observable private accessor chosen: string | undefined;
  private isPicked = false;
  protected readonly toast = '加载中...';

  constructor(private readonly props: SelectPersonListProps) {
    super();
    this.chosen = props.selectedContacts[0]?.userId;
  }

  protected readonly fetch = async (...asked: Parameters<typeof InfoLibApi.getResource>) => {
    const page = await InfoLibApi.getResource(...asked);
    if (!this.isPicked) this.props.callBack(this.props.selectedContacts);
    return page;
  };

  protected request(): RequestOf<typeof InfoLibApi.getResource> {
    return { type: this.props.type, name: regSpaceWrap(this.searchString) };
  }

  isChosen = ({ id }: ResourcePerson) => id === this.chosen;

  @action.bound selectSomeone({ id, name }: ResourcePerson) {
    this.isPicked = true;
    this.chosen = id;
    this.props.callBack([{ userId: id, name, selected: true }]);
  }
}
