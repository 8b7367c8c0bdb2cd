/*
 * Builds a sheet of message cards on a canvas of its own and reports the unread ones as seen.
 * ShowItems builds the cards, opens the canvas, fits the sheet's height to them and starts
 * MarkRead; Close takes the canvas away and calls the callback. Pictures load in coroutines that
 * can outlast ShowItems, and each that ends while its card is alive fits the sheet again.
 * _canvasGo and _onClose belong to the latest panel, so a new one replaces both.
 */
using System.Collections;
using Velmora.Game.Shell.Theme;

namespace Velmora.Game.Identity.Inbox;

/// <summary>Shows messages over everything else. What has been shown counts as read.</summary>
public static partial class InboxPanel
{
    private const float PictureWidth = 880;
    private const float TallestSheet = 1500;
    /// <summary>
    /// RoomForTitle and Edge are margins of the scroll area in Build, and FitSheet adds the same
    /// two to the content's height. Both places must agree, or the sheet cuts off cards or leaves a
    /// gap.
    /// </summary>
    private const float RoomForTitle = 140;
    private const float Edge = 40;

    private static readonly Color Unread = new(0.55f, 0.78f, 1);
    private static readonly Color Read = new(0.85f, 0.83f, 0.92f);
    private static readonly Color Quiet = new(0.6f, 0.58f, 0.7f);

    private static SceneObject? _canvasGo;
    private static Action? _onClose;

    /// <summary>Takes the place of a panel that is still open.</summary>
    public static void ShowItems(IReadOnlyList<InboxItem>? items, string title, string emptyText, Action? onClose = null)
    {
        // The callback of a panel still open is dropped here without a call; only Close runs it.
        _onClose = onClose;
        Overlays.Close(_canvasGo);
        items ??= [];
        _canvasGo = Build(title, items.Count == 0 ? [Card(Text(emptyText, 36))] : items.Select(CardOf));
        Overlays.Open(_canvasGo);
        FitSheet();

        // The cards are built by now, so new messages keep their bullet and colour while this
        // panel is open, even after MarkRead sets is_read.
        var unread = items.Where(item => !item.is_read).ToArray();
        if (unread.Length > 0) CoroutineRunner.StartRoutine(InboxClient.MarkRead(unread, null));
    }

    public static void Close()
    {
        Overlays.Close(_canvasGo);
        // Cleared before the callback, which may open another panel: clearing afterwards would
        // lose the new canvas.
        _canvasGo = null;
        _onClose?.Invoke();
    }

    private static SceneObject Build(string title, IEnumerable<SceneObject> cards)
    {
        var dim = new Button();
        dim.Clicked.Add(Close);
        var content = new SceneObject("Content", Place.Top(0))
        {
            new Column { Spacing = 16, Padding = new Padding(6), ExpandWidth = true },
            new SizeFitter { Height = true },
        };
        foreach (var card in cards) content.Add(card);

        return new SceneObject("InboxPanelCanvas", Place.Stretch())
        {
            Looks.Shade(dim),
            new SceneObject("Sheet", Place.Center(Spacing.Sheet, TallestSheet))
            {
                Looks.Panel(),
                new SceneObject("Title", Place.Top(72, margin: 40, side: 120)) { new Label { Text = title, Style = Styles.Title, MinSize = 30, MaxLines = 1 } },
                new SceneObject("Scroll", Place.Stretch(36, Edge, 36, RoomForTitle))
                {
                    new Picture { Color = Color.Clear, TakesInput = true },
                    new ClipArea(),
                    new ScrollView { Content = content, Elastic = false },
                    content,
                },
                CloseButton.Build(Close),
            },
        };
    }

    /// <summary>As high as the messages are, as long as there is room.</summary>
    private static void FitSheet()
    {
        // The content's height is right only after a layout. Content of 600 gives a sheet of 600 +
        // 140 + 40 = 780; content of 2000 would need 2180, so the sheet stops at 1500 and the
        // cards scroll.
        _canvasGo!.Rect.LayOutNow();
        _canvasGo.Child("Sheet").Rect.SetHeight(Math.Min(_canvasGo.FindBelow("Content")!.Rect.Height + RoomForTitle + Edge, TallestSheet));
    }

    private static SceneObject CardOf(InboxItem item)
    {
        // Any kind but "reply" is treated as news, which decides the heading when the title is
        // empty.
        var isReply = item.kind == "reply";
        var heading = !string.IsNullOrEmpty(item.title) ? item.title
            : isReply ? Localiz.GF("InboxReplyTitle", "Ответ поддержки") : Localiz.GF("InboxNewsItem", "Новость");
        var card = Card(Text(item.is_read ? heading : $"• {heading}", 38, item.is_read ? Read : Unread, Alignment.Left, bold: true));
        if (isReply && !string.IsNullOrEmpty(item.orig))
            card.Add(Text(Localiz.GF("InboxYourMessage", "Ваше обращение: {0}").Replace("{0}", item.orig), 28, Quiet, Alignment.Left, italic: true));
        if (!string.IsNullOrEmpty(item.body)) card.Add(Text(item.body, 34, Palette.Cream, Alignment.Left));
        if (!string.IsNullOrEmpty(item.image_url)) card.Add(NewsImage(item.image_url));
        if (!string.IsNullOrEmpty(item.created_at)) card.Add(Text(item.created_at, 26, Quiet, Alignment.Right));
        return card;
    }

    private static SceneObject Card(SceneObject heading) => new("Card")
    {
        new Picture { Color = Palette.PlumLight, Corner = 24 },
        new Column { Spacing = 10, Padding = new Padding(32, 24), ExpandWidth = true },
        heading,
    };

    /// <summary>What a server has written is shown letter by letter, never read as markup.</summary>
    private static SceneObject Text(string text, float size, Color? color = null, Alignment alignment = Alignment.Center, bool bold = false, bool italic = false) => new("Text")
    {
        new Label { Text = text, Tags = false, Style = Styles.Body with { Size = size, Color = color ?? Palette.Cream, Bold = bold, Italic = italic, Alignment = alignment } },
    };

    private static SceneObject NewsImage(string address)
    {
        var picture = new Picture { Color = Color.White.WithAlpha(0.05f), Corner = 16 };
        var size = new LayoutElement { PreferredHeight = 240 };
        CoroutineRunner.StartRoutine(Load(address, picture, size));
        return new SceneObject("NewsImage") { picture, size };
    }

    private static IEnumerator Load(string address, Picture picture, LayoutElement size)
    {
        var found = new ServerPicture([address], seconds: 15);
        yield return found.Load();
        // The panel may have closed during the load; _canvasGo can then be null, which FitSheet
        // does not accept.
        if (!picture.IsAlive()) yield break;
        if (found.Texture is not { } texture)
        {
            size.PreferredHeight = 0;
        }
        else
        {
            (picture.Sprite, picture.Color) = (new Sprite(texture), Color.White);
            // Keeps the proportions at a width of 880: 1600 by 900 gives 495. Very flat or tall
            // pictures are held between 100 and 900, so 1000 by 2000 gives 900, not 1760.
            size.PreferredHeight = Math.Clamp(PictureWidth * texture.Height / texture.Width, 100, 900);
        }

        FitSheet();
    }
}
