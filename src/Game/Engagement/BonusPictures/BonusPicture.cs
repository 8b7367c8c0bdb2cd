using System.Collections;

namespace Velmora.Game.Engagement.BonusPictures;

/// <summary>One picture of the gallery. A tap shows it on the whole screen, or tries again to fetch it.</summary>
public sealed class BonusPicture : Component
{
    private string _id = "";
    private Sprite? _picture;

    public required Picture Image { get; init; }
    public required Button Button { get; init; }
    public required OnClickButtonAnimation Press { get; init; }

    /// <summary>Fetches the picture with this number and waits for it.</summary>
    public IEnumerator Load(string id)
    {
        _id = id;
        Button.Interactable = false;
        var hasAnswer = false;
        ServerFileDownloader.GetPicture(_id, picture =>
        {
            hasAnswer = true;
            _picture = picture;
        });
        while (!hasAnswer) yield return null;

        Button.Interactable = true;
        if (_picture is null) yield break;
        Image.Sprite = _picture;
        FitCoverImage.FitPicture(Image);
    }

    protected override void OnCreated() => Press.OnEndAnimation.Add(() => StartRoutine(Open()));

    private IEnumerator Open()
    {
        if (_picture is null) yield return Load(_id);
        if (_picture is not null) FullScreenPicture.Show(_picture);
    }
}
