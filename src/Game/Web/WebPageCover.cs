/*
 * Switches a full-screen cover between a turning wheel and a problem with a retry button. Wait
 * shows the wheel and starts a countdown; when it runs out, or when the owner calls ShowProblem,
 * the problem takes the wheel's place. Lift hides the cover, and a later Wait or ShowProblem
 * brings it back.
 */
using System.Collections;
using Velmora.Engine.Web;
using Velmora.Game.Shell.Theme;

namespace Velmora.Game.Web;

/// <summary>Lies over a web page until there is something to see, and says so when nothing will come.</summary>
internal sealed class WebPageCover
{
    /// <summary>In seconds. A browser itself would wait for a silent server for minutes; a page that comes later is still shown.</summary>
    private const float Patience = 30;

    private readonly SceneObject _wheel = new("Wheel", Place.Center(120, 120)) { Looks.Icon("UI/loading"), new RotateImage { Speed = -200 } };
    private readonly SceneObject _problem;
    private readonly Label _title = new() { Style = Styles.Title };
    private readonly Label _text = new() { Style = Styles.Body };
    private Routine? _waiting;

    public WebPageCover(Action tryAgain)
    {
        _problem = new SceneObject("Problem", Place.Center(840, 0))
        {
            new Column { Spacing = Spacing.Normal, Alignment = Alignment.Center },
            new SizeFitter { Height = true },
            new SceneObject("Icon") { new LayoutElement { PreferredWidth = 160, PreferredHeight = 160 }, Looks.Icon("UI/no_connection") },
            new SceneObject("Title") { _title },
            new SceneObject("Text") { _text },
        };
        Screen = new SceneObject("WebPageCover", Place.Stretch()) { new Picture { Color = Palette.Night, TakesInput = true }, _wheel, _problem };
        if (ButtonTemplateHandler.CreateButton(_problem) is { } button) button.SetValues(new ButtonTemplateConfig(tryAgain, Localiz.G("SaveTryAgain")));
    }

    public SceneObject Screen { get; }

    public void Wait()
    {
        Show(isWaiting: true);
        // An older countdown would cut the new one short: after a retry at 20 seconds it would
        // report a problem only 10 seconds later.
        _waiting?.Stop();
        _waiting = _wheel.StartRoutine(LoseHope());
    }

    public void ShowProblem(WebTrouble trouble = WebTrouble.NoConnection)
    {
        // The page was closed in the same moment.
        if (!Screen.IsAlive()) return;
        // The icon stands for a lost connection, so a refused or crashed page shows texts alone.
        _problem.Child("Icon").Active = trouble == WebTrouble.NoConnection;
        _title.Text = Localiz.G(trouble == WebTrouble.NoConnection ? "NoConnectionTitle" : "WebPageTroubleTitle");
        _text.Text = Localiz.G(trouble switch
        {
            WebTrouble.Refused => "WebPageRefused",
            WebTrouble.Crashed => "WebPageCrashed",
            _ => "NoConnectionText",
        });
        Show(isWaiting: false);
    }

    public void Lift() => Screen.Active = false;

    private IEnumerator LoseHope()
    {
        yield return Engine.Routines.Wait.RealSeconds(Patience);
        // Silence can't be told from a missing connection here, so the default trouble is
        // reported.
        ShowProblem();
    }

    private void Show(bool isWaiting)
    {
        // The cover may have been lifted before, so each state switches it on again; wheel and
        // problem are never active together.
        Screen.Active = true;
        _wheel.Active = isWaiting;
        _problem.Active = !isWaiting;
    }
}
