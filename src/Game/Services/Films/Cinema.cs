using System.Collections;
using System.Globalization;

namespace Velmora.Game.Services.Films;

/// <summary>
/// Shows one film over the whole game. The reward is earned when the poster has been seen; whoever wants to leave before that is
/// asked first.
/// </summary>
internal sealed class Cinema : Component, IBackTarget
{
    private const float PosterLength = 3.5f;
    private const float Fade = 0.3f;

    /// <summary>A window that was dragged or minimised must not skip the film.</summary>
    private const float LongestStep = 0.1f;

    private readonly SoundSource _music = new();
    private readonly List<SoundSource> _silenced = [];
    private float _time;
    private bool _isReady;
    private bool _isLeaving;

    public required Film Film { get; init; }
    public required Poster Poster { get; init; }
    public required FadeGroup Group { get; init; }
    public required Label Countdown { get; init; }
    public required Picture SoundIcon { get; init; }
    public required SceneObject RewardButton { get; init; }
    public required Action<bool> Closed { get; init; }

    public bool IsRewardEarned => _time >= Film.Length + PosterLength;

    /// <param name="closed">Hears whether the reward was earned.</param>
    public static void Open(Film film, Action tapped, Action<bool> closed) => PrefabFactory.parentPopUp.Add(CinemaTemplate.Build(film, tapped, closed));

    public void ToggleSound()
    {
        _music.Volume = 1 - _music.Volume;
        SoundIcon.Sprite = Getter.GetSpriteByPath(_music.Volume > 0 ? "UI/sound_on" : "UI/sound_off");
    }

    /// <summary>Ends the film, or asks first when that would cost the reward.</summary>
    public void Close()
    {
        if (_isLeaving || IsCovered) return;
        if (IsRewardEarned) Leave();
        else Ask();
    }

    void IBackTarget.GoBack() => Close();

    /// <summary>A message lies over the film, which waits for the player.</summary>
    private bool IsCovered => Overlays.Top != Owner;

    protected override void OnCreated()
    {
        _silenced.AddRange(World.FindComponents<SoundSource>().Where(source => source.IsPlaying));
        foreach (var source in _silenced) source.Pause();
        Owner.Add(_music);
        _music.Clip = Resources.LoadSound($"Sounds/{Film.Music}");
        if (SLS.Data is { Settings.SoundIsEnable: false }) ToggleSound();
        Show(0);
        StartRoutine(Prepare());
    }

    protected override void OnUpdate()
    {
        if (!_isReady || _isLeaving) return;
        if (IsCovered)
        {
            _music.Pause();
            return;
        }

        if (_time == 0) _music.Play();
        else _music.Resume();
        var before = _time;
        _time += Math.Min(Clock.UnscaledDelta, LongestStep);
        Show(_time);
        foreach (var (time, sound) in Film.Noises)
            if (time > before && time <= _time && Resources.LoadSound($"Sounds/{sound}") is { } clip) _music.PlayOnce(clip);
    }

    /// <summary>The game may not come back, and the reward must not go with it.</summary>
    protected override void OnAppPause(bool paused)
    {
        if (paused && IsRewardEarned) End();
    }

    /// <summary>The film begins when all of it can be drawn without a stop.</summary>
    private IEnumerator Prepare()
    {
        yield return Task.WhenAll(Owner.AllBelow<Picture>().Select(picture => picture.Sprite?.Prepare(picture.Rect.Size) ?? Task.CompletedTask));
        _isReady = true;
    }

    private void Show(float time)
    {
        Group.Opacity = Ease.Soft(time, 0, Fade);
        if (time < Film.Length + 1) Film.Show(time);
        Film.Stage.Active = time < Film.Length + 1;
        Poster.Show(time - Film.Length);

        var left = (int)MathF.Ceiling(Film.Length + PosterLength - time);
        Countdown.Text = left > 0 ? string.Format(CultureInfo.InvariantCulture, Localiz.G("FilmRewardIn"), left) : Localiz.G("FilmRewardEarned");
        if (!IsRewardEarned || RewardButton.Active) return;
        RewardButton.Active = true;
        ButtonTemplateHandler.CreateButton(RewardButton)?.SetValues(new ButtonTemplateConfig(Close, Localiz.G("FilmTakeReward")));
        if (Resources.LoadSound($"Sounds/{GameSoundE.M_CalendarGetReward}") is { } clip) _music.PlayOnce(clip);
    }

    private void Ask()
    {
        Group.Opacity = 1;
        UIManager.CreateInfoPopUp(new InfoConfig(Localiz.G("FilmLeaveText"), Localiz.G("FilmLeaveTitle"),
        [
            new ButtonTemplateConfig(() => { }, Localiz.G("FilmStay")),
            new ButtonTemplateConfig(Leave, Localiz.G("FilmLeave")),
        ]));
    }

    private void Leave()
    {
        if (_isLeaving) return;
        _isLeaving = true;
        StartRoutine(FadeOut());
    }

    private IEnumerator FadeOut()
    {
        Group.TakesInput = false;
        for (var t = 0f; t < Fade; t += Clock.UnscaledDelta)
        {
            Group.Opacity = 1 - t / Fade;
            yield return null;
        }

        End();
    }

    private void End()
    {
        foreach (var source in _silenced.Where(source => source.IsAlive())) source.Resume();
        Owner.Destroy();
        Closed(IsRewardEarned);
    }
}
