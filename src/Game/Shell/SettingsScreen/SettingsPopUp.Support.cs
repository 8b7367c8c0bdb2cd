/*
 * Carries the player's letter from the input field to SaveUploader and shows in that same field
 * what became of it. OnProblemTextChanged keeps the words in SaveUploader.Draft; a press on the
 * send button starts SendProblem, which trims the save on a pool thread and then uploads it with
 * the letter. ShowTextLimitTime covers the words with a message and later restores them from the
 * draft, so _statusShowing has to be true while the field holds a message. The routines run on
 * CoroutineRunner and can outlive the window.
 */
using System.Collections;
using System.Numerics;
using Velmora.Game.Shell.Theme;

namespace Velmora.Game.Shell.SettingsScreen;

public sealed partial class SettingsPopUp
{
    private const int MIN_PROBLEM_TEXT_LENGTH = 10;
    private const float StatusSeconds = 2;

    private static readonly Color InputTextColor = Palette.Cream;
    private static readonly Color ErrorTextColor = Palette.Rose;
    private static readonly Color SuccessTextColor = Palette.Mint;

    /// <summary>The window may close and open again meanwhile.</summary>
    private static bool _sending;

    private bool _statusShowing;
    /// <summary>
    /// Number of the newest message. With message 1 at 0 s and message 2 at 1 s, the first wakes at
    /// about 2 s, finds a 2 here and leaves; the second restores the draft at about 3 s.
    /// </summary>
    private int _statusSeq;

    public void OnProblemTextChanged(string text)
    {
        if (!_statusShowing) SaveUploader.Draft = text;
        _sendProblem.SetUsable(IsLetter(text));
        _inputField.Label.Color = InputTextColor;
        // With "Done" as the only button in sight, who has written a letter would think that it has been sent.
        if (text.Length > 0) Rows.Position = Vector2.Zero;
    }

    public void OnSendProblemButtonClick()
    {
        if (_statusShowing || _sending || string.IsNullOrWhiteSpace(_inputField.Text)) return;
        if (SLS.Data is not { } data)
        {
            ShowStatus("SaveDataEmpty");
            return;
        }

        // The save is turned into text before the routine starts, so the background work reads a
        // copy that the running game can't change.
        CoroutineRunner.StartRoutine(SendProblem(_inputField.Text, SaveText.Write(data)));
    }

    public static void OpenSupportReplies() => CoroutineRunner.StartRoutine(InboxClient.Fetch(answer => InboxPanel.ShowItems(
        [.. (answer?.items ?? []).Where(item => item.kind == "reply")],
        Localiz.GF("SupportRepliesButton", "Ответы поддержки"),
        answer is null ? Localiz.G("NoConnectionText") : Localiz.GF("SupportRepliesEmpty", "Пока нет ответов от поддержки."))));

    /// <summary>The team gets a trimmed copy of the save. To make it from a large one takes longer than a frame may.</summary>
    private IEnumerator SendProblem(string problem, string save)
    {
        _sending = true;
        try
        {
            var trimming = Task.Run(() =>
                JsonMapper.Write(SaveDataOptimizer.Optimize(SaveText.Read(save, out _)) ?? throw new InvalidDataException("It can't be read again.")));
            yield return trimming;
            // A task wraps its failure in an AggregateException, so the cause is the
            // InnerException. This has to come before trimming.Result, which would throw.
            if (trimming.Exception is { InnerException: { } failure })
            {
                Log.Exception(failure, "[SettingsPopUp] The save can't be sent");
                ShowStatus("SaveDataCorrupted");
                yield break;
            }

            yield return SaveUploader.UploadPlayerSave(problem, trimming.Result);
        }
        finally
        {
            _sending = false;
        }
    }

    private void ShowStatus(string key) => CoroutineRunner.StartRoutine(ShowTextLimitTime(Localiz.G(key)));

    /// <summary>Lies over the player's text for two seconds, or until the player goes on writing. Of several messages only the last brings that text back.</summary>
    private IEnumerator ShowTextLimitTime(string text)
    {
        if (!_inputField.IsAlive()) yield break;
        // A field that kept its focus would end the wait below at once.
        _inputField.Unfocus();
        var mine = ++_statusSeq;
        _statusShowing = true;
        _inputField.Text = text;
        _inputField.Label.Color = ColorOf(text);
        _sendProblem.SetUsable(false);

        yield return null;
        for (var end = Clock.Time + StatusSeconds; Clock.Time < end && !_inputField.HasFocus;) yield return null;
        if (mine != _statusSeq || !_inputField.IsAlive()) yield break;
        _statusShowing = false;
        // The draft is the source because the field itself may have held an earlier message when
        // this one began.
        _inputField.Text = SaveUploader.Draft;
        _inputField.Label.Color = InputTextColor;
    }

    /// <summary>
    /// Blanks count towards the length: nine letters and a space pass, nine letters alone or ten
    /// spaces don't.
    /// </summary>
    private static bool IsLetter(string text) => text.Length >= MIN_PROBLEM_TEXT_LENGTH && !string.IsNullOrWhiteSpace(text);

    private static Color ColorOf(string status)
    {
        // Messages arrive as translated text without their key, so they are recognised by
        // comparing translations.
        if (status == Localiz.G("SaveDataEmpty") || status == Localiz.G("SaveDataCorrupted")) return ErrorTextColor;
        return status == Localiz.G("BugReportSuccess") ? SuccessTextColor : InputTextColor;
    }

    private void AddSupportRepliesButton()
    {
        var row = AddAccountRow("SupportRepliesBtn", "UI/support", Localiz.GF("SupportRepliesButton", "Ответы поддержки"), OpenSupportReplies);
        if (InboxClient.Cached?.items?.Any(item => item is { kind: "reply", is_read: false }) == true)
            row.Add(new SceneObject("Badge", Place.At(1, 1, 30, 30, 6, 6)) { new Picture { Color = Palette.Rose, Corner = 15 } });
    }

    private void AddAccountDeletionButton() => AddAccountRow("DeleteAccountBtn", "UI/trash", Localiz.G("account_delete_button"), () =>
    {
        Hide();
        AccountDeletion.AskAndDelete();
    });

    /// <summary>Rows that only some players have stand above the player's id.</summary>
    private SceneObject AddAccountRow(string name, string icon, string caption, Action action)
    {
        var button = new Button();
        button.Clicked.Add(action);
        var row = SettingsRow.Build(name, icon, caption, button);
        id.Owner.Parent!.Add(row);
        // Taking the id's place pushes the id down. With the id at 0, the first row gets 0 and the
        // second 1, so rows keep the order in which they were added.
        row.SiblingIndex = id.Owner.SiblingIndex;
        return row;
    }
}
