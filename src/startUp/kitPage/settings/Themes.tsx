/*
 * Lists the themes that the client fetches and applies the one pressed. The page itself is styled
 * by the current theme, while the icons of each row take the primary colour of the row's own
 * theme, as a sample of it.
 */
import { useQuery } from '@tanstack/react-query';
import { useThemeData } from '@/kit/clients/ThemeData';
import { markChosen } from '@/kit/controls/markChosen';
import { Icon, Interactable, Text, View } from '@/kit/primitives';
import { readTheme, useTheme } from '@/kit/theme';
import { NotLoaded } from '../parts/NotLoaded';
import { getPageStyles } from '../parts/pageStyles';

export function Themes() {
  const client = useThemeData();
  const { theme: current, setTheme } = useTheme();
  const sheet = getPageStyles(current);
  const { data, isError, refetch } = useQuery({
    queryKey: ['themes'],
    queryFn: () => client.fetchAllThemes(),
  });
  // Gives way to the retry only when there is nothing to show: a list fetched earlier stays on the
  // page if a later fetch fails.
  if (isError && !data) return <NotLoaded onRetry={() => void refetch()} />;
  return (
    <View>
      {data?.map((theme) => {
        // Compared by id, since the current theme need not be the same object as the fetched one.
        const isChosen = theme.id === current?.id;
        const colour = readTheme(theme).color.primary1;
        return (
          <Interactable
            key={theme.id}
            {...markChosen(isChosen)}
            style={sheet.line}
            onPress={() => setTheme(theme)}
          >
            <Icon font="materialIcons" name="circle" size={24} color={colour} />
            <Text style={[sheet.name, sheet.lineTexts]}>{theme.name}</Text>
            {isChosen ? <Icon font="materialIcons" name="check" size={24} color={colour} /> : null}
          </Interactable>
        );
      })}
    </View>
  );
}
