/*
 * Gives a caller two views of the running game: a list of findings about the present screen, and a
 * text that stands for what is visible. The findings are worked out lazily while they are
 * enumerated, so the game must not move on before the enumeration ends. The text is meant for
 * comparison: taken before and after a tap, two equal texts mean that nothing noticeable has
 * changed.
 */
namespace Velmora.Bench;

/// <summary>What would puzzle somebody who looks at the game.</summary>
internal static class Confusion
{
    /// <summary>
    /// Pages of which at least one must be open while the tab is lit. A tab without an entry is
    /// held to the opposite: none of the pages listed here may be open.
    /// </summary>
    private static readonly Dictionary<string, UIUnitsNames[]> Pages = new()
    {
        ["chat"] = [UIUnitsNames.BonusPicturesPage],
        ["pictures"] = [UIUnitsNames.BonusPicturesPage],
        ["collections"] = [UIUnitsNames.CollectionCardPage, UIUnitsNames.BonusPicturesPage],
        ["puzzle"] = [UIUnitsNames.Cogmere],
        ["room"] = [UIUnitsNames.RoomDecorationView],
    };

    /// <summary>On a screen at which nothing has happened for a while.</summary>
    public static IEnumerable<string> OfScreen()
    {
        if (Overlays.Top is { } window)
        {
            var texts = ShownText.All().FindAll(text => window.Holds(text.Label.Owner));
            // A text counts as covered when the topmost hit at its centre lies outside the window.
            // Where nothing is hit at all, it isn't reported.
            foreach (var text in texts.Where(text => HitTest.Topmost(text.Area.Center) is { } top && !window.Holds(top))) yield return $"Can't be read: \"{text.Text}\" in {window.Name}";
            foreach (var text in texts.Where(text => text.Label.IsCut)) yield return $"Is cut: \"{text.Text}\" in {window.Name}";
        }

        foreach (var part in DeadSpots.OnScreen()) yield return $"Doesn't answer everywhere: {part}";
        if (!UIManager.IsExist || UIManager.Instance!.currentMenuState != MenuStates.Home) yield break;
        var open = UIManager.Instance.OpenPages.Select(page => page.unitName).ToArray();
        var tab = TriggerMediator.ActiveTabName;
        // With "puzzle" lit, an open Cogmere passes and RoomDecorationView alone doesn't. With an
        // unlisted tab lit, RoomDecorationView fails too. The chat also passes without its page,
        // as long as its web view is alive.
        var isOpen = (tab == "chat" && AIChatWebView.CurrentInstance.IsAlive())
            || (Pages.TryGetValue(tab, out var pages) ? open.Any(pages.Contains) : !open.Any(page => Pages.Values.Any(others => others.Contains(page))));
        if (!isOpen && Overlays.Top is null) yield return $"The tab \"{tab}\" is lit, and open is: {string.Join(", ", open)}";
    }

    /// <summary>All that a player could see change.</summary>
    public static string Picture() => string.Join('\n', World.ActiveObjects().SelectMany(item => item.Components).Select(part => part switch
    {
        Picture picture => $"{picture.Owner.Id} {picture.Enabled} {picture.Sprite?.GetHashCode()}",
        ScrollView view => $"{view.Position}",
        FadeGroup group => $"{group.TakesInput}",
        _ => "",
    }).Concat(ShownText.All().Select(text => text.Text)).Append(Device.LastAddress).Append(Device.Clipboard).Append($"{Device.IsQuitting}"));
}
