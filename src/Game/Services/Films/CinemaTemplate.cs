/*
 * Builds the object tree of the film player: the film's stage with the poster over it, a bar with
 * sound switch, countdown and close button, and the reward button. The parts that change during
 * the film are made first and handed to a Cinema, which sits on the root, drives them from its own
 * clock and destroys the whole tree at the end.
 */
using Velmora.Game.Shell.Theme;

namespace Velmora.Game.Services.Films;

internal static class CinemaTemplate
{
    public static SceneObject Build(Film film, Action tapped, Action<bool> closed)
    {
        var poster = new Poster(film);
        var group = new FadeGroup { Opacity = 0 };
        var countdown = new Label { Style = Styles.Number, MinSize = 24, MaxLines = 1 };
        var sound = Looks.Icon("UI/sound_on");
        var reward = new SceneObject("Reward", Place.Bottom(ButtonTemplate.Height, margin: 150)) { new Column { Alignment = Alignment.Center, ControlWidth = false } };
        // Cinema shows it once the reward is earned, and takes its being active as the sign that
        // label, action and sound have been dealt with.
        reward.Active = false;
        var screen = Tapped(tapped);
        // The button covers the whole film, which should not look pressed when it is tapped.
        screen.ShowsPress = false;
        // Made before the tree, because the sound and close buttons below are bound to its
        // methods.
        var cinema = new Cinema { Film = film, Poster = poster, Group = group, Countdown = countdown, SoundIcon = sound, RewardButton = reward, Closed = closed };

        return new SceneObject("Cinema", Place.Stretch())
        {
            group,
            cinema,
            new SceneObject("Screen", Place.Stretch()) { new Picture { Color = Color.Black }, screen, new ClipArea(), film.Stage, poster.Root },
            new SceneObject("Bar", Place.Top(Spacing.Touch, margin: Spacing.Edge, side: Spacing.Edge))
            {
                new Row { Spacing = Spacing.Normal, Alignment = Alignment.Center },
                new SceneObject("Sound")
                {
                    Square(),
                    Looks.Chip(),
                    Tapped(cinema.ToggleSound),
                    new SceneObject("Icon", Place.Center(52, 52)) { sound },
                },
                new SceneObject("Between") { new LayoutElement { FlexibleWidth = 1 } },
                new SceneObject("Countdown")
                {
                    new LayoutElement { PreferredWidth = 500, PreferredHeight = 72 },
                    Looks.Chip(),
                    new SceneObject("Text", Place.Stretch(28, 4, 28, 4)) { countdown },
                },
                new SceneObject(CloseButton.Name) { Square(), Looks.Icon("UI/close"), Tapped(cinema.Close) },
            },
            reward,
        };
    }

    private static LayoutElement Square() => new() { PreferredWidth = Spacing.Touch, PreferredHeight = Spacing.Touch };

    private static Button Tapped(Action action)
    {
        var button = new Button();
        button.Clicked.Add(action);
        return button;
    }
}
