using System.Collections;
using R3;

namespace Velmora.Game.Puzzle;

/// <summary>Plays one piece of music after the other, beginning with any.</summary>
public sealed class BackgroundAudioPlayer : Component
{
    private SoundSource _source = null!;
    private IDisposable? _settings;

    private SoundClip[] audioClips { get; } =
        [.. new[] { "romantic", "adventure" }.Select(name => Resources.LoadSound($"Music/{name}")).OfType<SoundClip>()];

    protected override void OnCreated()
    {
        _source = Owner.With(new SoundSource());
        SetVolume();
        _settings = SettingsPopUp.OnSoundSettingsChanged.Subscribe(_ => SetVolume());
    }

    protected override void OnFirstUpdate()
    {
        if (audioClips.Length > 0) StartRoutine(Play(Chance.Range(0, audioClips.Length)));
    }

    protected override void OnDestroyed() => _settings?.Dispose();

    private IEnumerator Play(int index)
    {
        for (; ; index = (index + 1) % audioClips.Length)
        {
            _source.Clip = audioClips[index];
            _source.Play();
            // A film lets it wait.
            while (!_source.IsOver) yield return null;
        }
    }

    private void SetVolume() => _source.Volume = SLS.Data.Settings.MusicIsEnable ? 1 : 0;
}
