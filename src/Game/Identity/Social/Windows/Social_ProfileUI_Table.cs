/*
 * Keeps a scrolling list of invited players in step with the referral data. The constructor builds
 * the frame once and Build only hands it out; Update may then be called any number of times. Rows
 * and referrals are matched by position, so _rows must keep the same order and length as the
 * children of _rowContainer.
 */
using Velmora.Game.Shell.Theme;

namespace Velmora.Game.Identity.Social.Windows;

/// <summary>The players who came through this one's code. Rows stay when the list is brought up to date; only their number changes.</summary>
public sealed class Social_ProfileUI_Table
{
    private const float TallestList = 220;
    private const float RowHeight = 104;

    /// <summary>
    /// Sits on the list's object, so that Update can resize it.
    /// </summary>
    private readonly LayoutElement _height = new();
    private readonly List<Social_UIElement_TableRow> _rows = [];
    private readonly SceneObject _whole;

    private readonly SceneObject _rowContainer = new("Rows", Place.Top(0))
    {
        new Column { Spacing = Spacing.Tight, ExpandWidth = true },
        new SizeFitter { Height = true },
    };

    public Social_ProfileUI_Table() => _whole = new SceneObject("Table")
    {
        new Column { Spacing = Spacing.Normal, ExpandWidth = true, Alignment = Alignment.Top },
        SocialParts.Quiet("profile_table_title"),
        new SceneObject("List")
        {
            _height,
            new Picture { Color = Color.Clear, TakesInput = true },
            new ClipArea(),
            new ScrollView { Content = _rowContainer, Elastic = false },
            _rowContainer,
        },
    };

    public SceneObject Build() => _whole;

    public void Update(IReadOnlyList<Social_ReferralsData> referrals)
    {
        _whole.Active = referrals.Count > 0;
        // Surplus rows are destroyed while _rows still holds them: with five rows and three
        // referrals, those at 3 and 4 go.
        foreach (var row in _rows.Skip(referrals.Count)) row.Owner.Destroy();
        if (_rows.Count > referrals.Count) _rows.RemoveRange(referrals.Count, _rows.Count - referrals.Count);
        while (_rows.Count < referrals.Count)
        {
            var row = new Social_UIElement_TableRow();
            // Build must come before Init, because it creates the picture that Init loads into.
            _rowContainer.Add(row.Build());
            _rows.Add(row);
        }

        for (var i = 0; i < referrals.Count; i++) _rows[i].Init(referrals[i]);
        // One row takes 104 plus spacing; three make 312 even without it, so the height stops at
        // 220 and the rest is scrolled.
        _height.PreferredHeight = Math.Min(referrals.Count * (RowHeight + Spacing.Tight), TallestList);
        _height.PreferredWidth = 780;
    }
}
