/*
 * Plays the clips that could be loaded in an endless round from a random start: OnCreated readies
 * the sound and its volume, then OnFirstUpdate starts the Play routine.
 */
using System.Collections;

namespace Velmora.Game.Puzzle;

/// <summary>Plays one piece of music after the other, beginning with any.</summary>
public sealed class BackgroundAudioPlayer : Component
{
    private readonly FadingSound _music = new();

    private SoundClip[] audioClips { get; } =
        [.. new[] { "romantic", "adventure" }.Select(name => Resources.LoadSound($"Music/{name}")).OfType<SoundClip>()];

    protected override void OnCreated()
    {
        Owner.Add(_music);
        SetVolume();
        Owner.Add(new Listener(SettingsPopUp.OnSoundSettingsChanged, SetVolume));
    }

    protected override void OnFirstUpdate()
    {
        // Without a clip there is no index that Play could begin with.
        if (audioClips.Length > 0) StartRoutine(Play(Chance.Range(0, audioClips.Length)));
    }

    private IEnumerator Play(int index)
    {
        // With two clips, index 1 is followed by (1 + 1) % 2 = 0.
        for (; ; index = (index + 1) % audioClips.Length)
        {
            _music.Play(audioClips[index]);
            for (var heard = 0f; heard < audioClips[index].Length;)
            {
                yield return null;
                // A film lets it wait.
                if (_music.IsPlaying) heard += Clock.Delta;
            }
        }
    }

    /// <summary>
    /// Switching the music off only mutes it; the Play routine isn't stopped.
    /// </summary>
    private void SetVolume() => _music.Volume = SLS.Data.Settings.MusicIsEnable ? 1 : 0;
}
