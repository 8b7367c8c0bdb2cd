/*
 * Builds the sheet around the page and answers what the page asks of the player. The constructor
 * calls BuildSheet once, which ties the browser's signals to this view's handlers and lays out the
 * page, its cover and the cross. OnUpdate then tells the browser in each frame whether something
 * lies over it and which sounds are on. Questions arrive through OnAsked, which answers at once or
 * by a pop-up, and passes those about the microphone to AskToHear.
 */
using Velmora.Engine.Web;
using Velmora.Game.Shell.Theme;

namespace Velmora.Game.Web;

/// <summary>What is to be seen around the page, and what the player does there.</summary>
public sealed partial class AIChatWebView
{
    /// <summary>Room for the cross, between the menu's upper bar and the page.</summary>
    private const float HeaderHeight = 80;

    /// <summary>The menu's lower bar throws a shadow.</summary>
    private const float BottomMargin = 8;

    private const float CrossSize = 80;

    /// <summary>
    /// Holds 1 after a yes. A no isn't stored, so the next request asks again.
    /// </summary>
    private const string MicrophoneKey = "VM_PagesHear";

    /// <summary>Something has been opened over the page.</summary>
    private bool IsCovered =>
        Owner.Parent!.Children.SkipWhile(item => item != Owner).Skip(1).Any(item => item.IsActiveInTree && item.Get<Page>() is not { HasLeft: true })
        || (Overlays.Top is { } window && window != Owner);

    protected override void OnUpdate()
    {
        // Worked out anew in each frame, from the siblings after this view's object and the
        // topmost overlay.
        _web.IsCovered = IsCovered;
        // Until there are settings, the browser keeps what it was last told.
        if (SLS.Data?.Settings is { } settings) _web.Hearing = (settings.MusicIsEnable, settings.SoundIsEnable);
    }

    /// <summary>
    /// Reads _isAiChat and _cover, so the constructor has to set both first.
    /// </summary>
    private SceneObject BuildSheet()
    {
        _web.Started.Add(OnStarted);
        // ShowPage adds this to the address it opens, so a page opened again in this view begins
        // where the player was. It is empty for an address without a "#".
        _web.Moved.Add(address => _place = new Uri(address).Fragment);
        _web.Loaded.Add(OnLoaded);
        _web.Failed.Add(OnFailed);
        _web.HttpFailed.Add(OnHttpFailed);
        _web.Hooked.Add(OnHooked);
        _web.Asked.Add(OnAsked);
        _web.Said.Add(OnMessage);
        _web.Ended.Add(OnBrowserEnded);

        var (cross, close) = (Looks.Icon("UI/close"), new Button());
        // Widens the cross's touch area evenly to Spacing.Touch: if that were 120, each side would
        // gain (120 - 80) / 2 = 20.
        var reach = (Spacing.Touch - CrossSize) / 2;
        cross.HitMargin = new Padding(reach);
        close.Clicked.Add(() =>
        {
            WebViewInputGuard.Suppress(0.3f);
            HideChat();
        });

        // The page leaves 80 free above for the cross and 8 below; the AI chat also leaves the
        // height of its notice, which is added last into that gap.
        var sheet = new SceneObject("Sheet", Place.Stretch())
        {
            MainScene.BuildPageGround(),
            new SceneObject("Page", Place.Stretch(0, BottomMargin + (_isAiChat ? ChatAiNotice.Height : 0), 0, HeaderHeight))
            {
                _web,
                // A page that sells doesn't know that a window lay over it.
                new Deliberate(),
                _cover.Screen,
            },
            new SceneObject(CloseButton.Name, Place.At(1, 1, CrossSize, CrossSize, -Spacing.Normal, -(HeaderHeight - CrossSize) / 2)) { cross, close },
        };
        if (_isAiChat) sheet.Add(ChatAiNotice.Build(BottomMargin));
        return sheet;
    }

    /// <summary>The page stands still until it has its answer.</summary>
    private void OnAsked(WebQuestion question)
    {
        if (question.Kind == WebQuestion.Microphone)
        {
            AskToHear(question);
            return;
        }

        // Other kinds of question, or any while there is no UIManager, get their answer without a
        // window: yes for leaving the page, no for the rest.
        if (question.Kind is not ("alert" or "confirm") || !UIManager.IsExist)
        {
            // Whoever leaves a page has already decided.
            question.Answer(question.Kind == "beforeunload", null);
            return;
        }

        ButtonTemplateConfig yes = new(() => question.Answer(true, null), "OK");
        ButtonTemplateConfig no = new(() => question.Answer(false, null), Localiz.G("AskWindowNoButton"));
        // Hiding the window counts as a no; without that the page would go on waiting. An alert
        // has only the OK button.
        UIManager.CreateInfoPopUp(new InfoConfig(Label.Escape(question.Text), "", question.Kind == "alert" ? [yes] : [yes, no])
        {
            actionToAdOnHide = () => question.Answer(false, null),
        });
    }

    /// <summary>Whoever has said yes isn't asked again.</summary>
    private void AskToHear(WebQuestion question)
    {
        // A foreign page gets a no here without the player being asked, even if a yes is stored;
        // one of ours gets the stored yes. That is why the answer is IsOurPage and not simply
        // true.
        if (!IsOurPage || Preferences.GetInt(MicrophoneKey) == 1)
        {
            question.Answer(IsOurPage, null);
            return;
        }

        UIManager.CreateInfoPopUp(new InfoConfig(Localiz.G("WebPageMicrophone"), "",
        [
            new ButtonTemplateConfig(() => question.Answer(false, null), Localiz.G("AskWindowNoButton")),
            new ButtonTemplateConfig(Agree, Localiz.G("AskWindowYesButton")),
        ])
        {
            actionToAdOnHide = () => question.Answer(false, null),
        });

        void Agree()
        {
            question.Answer(true, null);
            Preferences.SetInt(MicrophoneKey, 1);
        }
    }
}
