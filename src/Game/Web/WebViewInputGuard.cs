using System.Collections;

namespace Velmora.Game.Web;

/// <summary>Keeps the tap that has closed a web page from reaching what lies under it.</summary>
public static class WebViewInputGuard
{
    /// <summary>The game takes no input for some seconds, also while its time stands still.</summary>
    public static void Suppress(float seconds) => CoroutineRunner.StartRoutine(Hold(seconds));

    private static IEnumerator Hold(float seconds)
    {
        Input.Enabled = false;
        try
        {
            yield return Wait.RealSeconds(seconds);
        }
        finally
        {
            Input.Enabled = true;
        }
    }
}
