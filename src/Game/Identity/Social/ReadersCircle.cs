using System.Collections;

namespace Velmora.Game.Identity.Social;

/// <summary>A computer has no social network of its own, so the game's website has a small one: players tell how they want to be called, and may join its readers' group.</summary>
public sealed class ReadersCircle : ISocialNetwork
{
    private const int Patience = 15;

    private static readonly GameLogin Login = new("[Social] game_auth", () => Site, (server, player) => GameLogin.Introduce(server, player, LocalizController.CurrentLanguageTag), Patience);

    private static string Site => $"https://{Settings.GameApiHost}";

    public void Visit(Action back) => CoroutineRunner.StartRoutine(Open(back));

    public void Ask(string method, Action<string> answer) => CoroutineRunner.StartRoutine(Fetch(method, answer));

    private static IEnumerator Open(Action back)
    {
        string? token = null;
        yield return Login.Ensure(given => token = given);
        if (token is null)
        {
            UIManager.CreateInfoPopUp(new InfoConfig(Localiz.G("NoConnectionText"), Localiz.G("NoConnectionTitle"), back));
            yield break;
        }

        // Over the window that has sent the player there. Where pages can't be shown in the game, coming back to it is noticed otherwise.
        AIChatWebView.OpenEmbeddedUrl(null, $"{Site}/circle", Login);
        if (AIChatWebView.CurrentInstance is { } page) page.OnChatClosed.Add(back);
    }

    private static IEnumerator Fetch(string method, Action<string> answer)
    {
        using var call = new ServerRequest($"[Social] {method.Split('?')[0]}", $"{Site}/circle/{method}", Patience) { Bearer = Login }.Send();
        yield return call;
        answer(call.Succeeded ? call.Text : "");
    }
}
