import { act, fireEvent, render, screen } from '@testing-library/react';
import { AxiosError } from 'axios';
import { navigate } from '../../../navigation/NavigationService';
import { ParentApi } from '../../../services/parents/ParentApi';
import { ParentTagsTabView } from './ParentTagsTabView';

jest.mock('../../../navigation/NavigationService', () => ({ navigate: jest.fn() }));

test('tags that did not load are asked for again before they can be edited', async () => {
  jest
    .spyOn(ParentApi, 'getParentTags')
    .mockRejectedValueOnce(new AxiosError('offline'))
    .mockResolvedValue({ tags: [], remarkTags: ['周末有空'] });
  const edit = () => act(async () => void fireEvent.click(screen.getByLabelText('编辑家长备注标签')));
  await act(async () => void render(<ParentTagsTabView id="f1" tabLabel="标签" />));

  await act(async () => void fireEvent.click(screen.getByText('重新加载')));
  expect(screen.getByText('周末有空')).toBeTruthy();
  await edit();
  expect(navigate).toHaveBeenCalledWith('AddTagsScreen', expect.objectContaining({ addedTags: ['周末有空'] }));
});
