using System.Collections;
using Velmora.Game.Catalog.Books;
using Velmora.Game.Catalog.Series;
using Velmora.Game.Web.Stories;

namespace Velmora.Game.Catalog.Sections;

/// <summary>
/// The tabs above the catalog: our own stories, and the sections of the website. A section derives from <see cref="SectionScreen"/> and
/// has a line in <see cref="Sections"/>; whether it is shown is its own affair. Without any, there is no bar.
/// </summary>
public static class CatalogSectionBar
{
    private const float BAR_H = 130;

    private static readonly Dictionary<CatalogSection, SectionTab> Tabs = [];
    private static SceneObject? _bar;
    private static SceneObject? _stories;
    private static SectionScreen[] _screens = [];

    public static CatalogSection Current { get; private set; }

    public static bool IsInstalled => _bar.IsAlive();

    /// <summary>Puts the tabs above the shelves, when there is more than the stories.</summary>
    /// <param name="bookModulesParent">The contents of the catalog's scroll view.</param>
    /// <param name="host">Lives as long as the catalog.</param>
    public static void Install(SceneObject? bookModulesParent, Component? host)
    {
        Remove();
        if (bookModulesParent is null || host is null) return;
        if (bookModulesParent.Parent?.Parent is not { Parent: { } home } stories)
        {
            Log.Warning("[CatalogSectionBar] структура Home не распознана");
            return;
        }

        _screens = [.. Sections().Where(screen => screen.IsAllowedForPlayer)];
        if (_screens.Length == 0) return;

        _stories = stories;
        _bar = new SceneObject("CatalogSectionBar")
        {
            new LayoutElement { MinHeight = BAR_H, PreferredHeight = BAR_H, FlexibleHeight = 0 },
            new Row { Spacing = SectionScreen.Gap, Padding = new Padding(SectionScreen.Gap), ExpandWidth = true, ExpandHeight = true },
        };
        foreach (var section in _screens.Select(screen => screen.Section).Prepend(CatalogSection.Stories))
            _bar.Add((Tabs[section] = new SectionTab(section, () => Select(section, track: true))).Build());
        home.Add(_bar);
        _bar.MoveFirst();
        foreach (var screen in _screens)
        {
            Tabs[screen.Section].Owner.Active = !screen.IsAsked;
            home.Add(screen.Build());
        }

        Select(CatalogSection.Stories, track: false);
        if (_screens.Any(screen => screen.IsAsked)) host.StartRoutine(LookInside(_bar));
    }

    /// <summary>Goes back to the shelves.</summary>
    public static void SelectStories()
    {
        if (IsInstalled && Current != CatalogSection.Stories) Select(CatalogSection.Stories, track: true);
    }

    public static void Select(CatalogSection section, bool track)
    {
        if (!IsInstalled) return;
        Current = section;
        foreach (var (id, tab) in Tabs) tab.IsChosen = id == section;
        ShowStories(section == CatalogSection.Stories);
        foreach (var screen in _screens)
        {
            screen.Owner.Active = screen.Section == section;
            if (screen.Section != section) continue;
            screen.MarkSeen();
            Tabs[section].HasNews = false;
        }

        if (track) ZIRerarerir.TrackEvent("catalog_section_open", "catalog", ("section", section.ToString().ToLowerInvariant()));
    }

    public static void Remove()
    {
        if (Current != CatalogSection.Stories) ShowStories(true);
        foreach (var screen in _screens)
            if (screen.HasOwner) screen.Owner.Destroy();
        _bar?.Destroy();
        (_bar, _stories, _screens, Current) = (null, null, [], CatalogSection.Stories);
        Tabs.Clear();
    }

    /// <summary>The shelves, with what stands below them.</summary>
    private static void ShowStories(bool isShown)
    {
        if (!_stories.IsAlive()) return;
        _stories.Active = isShown;
        _stories.Parent!.Find(MainScene.Dock)?.Active = isShown;
    }

    /// <summary>All that there are, from left to right.</summary>
    private static SectionScreen[] Sections() => [new SeriesCatalogScreen(), new WebVnCatalogShelf(), new BooksCatalogScreen()];

    /// <summary>A tab comes when its section has something to show. A bar with a single tab leaves.</summary>
    private static IEnumerator LookInside(SceneObject bar)
    {
        foreach (var screen in _screens.Where(screen => screen.IsAsked).ToArray())
        {
            yield return screen.Ask();
            if (!bar.IsAlive()) yield break;
            Tabs[screen.Section].Owner.Active = screen.HasContent;
            Tabs[screen.Section].HasNews = screen.HasNews;
        }

        if (Tabs.Values.Count(tab => tab.Owner.Active) < 2) Remove();
    }
}
