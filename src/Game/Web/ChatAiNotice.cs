using Velmora.Game.Shell.Theme;

namespace Velmora.Game.Web;

/// <summary>The strip under the chat that says who answers there.</summary>
internal static class ChatAiNotice
{
    public const float Height = 52;

    private static readonly Color Ground = new(0.10f, 0.08f, 0.14f, 0.94f);

    /// <param name="bottom">How far it lies above its parent's lower edge.</param>
    public static SceneObject Build(float bottom) => new("ChatAiNotice", Place.Bottom(Height, bottom))
    {
        new Picture { Color = Ground },
        new SceneObject("Text", Place.Stretch(24, 4, 24, 4))
        {
            new Label { Text = Localiz.G("chat_ai_notice"), Style = Styles.Small with { Color = Color.White.WithAlpha(0.88f) }, MinSize = 16, MaxLines = 1 },
        },
    };
}
