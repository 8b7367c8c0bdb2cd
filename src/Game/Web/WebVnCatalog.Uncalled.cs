using System.Collections;

namespace Velmora.Game.Web;

public static partial class WebVnCatalog
{
    /// <summary>Hands over a token for <see cref="SectionsHost"/>, or null.</summary>
    public static IEnumerator EnsureToken(Action<string?> onToken) => Login.Ensure(onToken);

    public static void InvalidateToken() => Login.Drop();

    public static void InvalidateTokenIfMatches(string? token) => Login.Drop(token);
}
