using SDL;
using static SDL.SDL3;

namespace Velmora.Engine.Sounds;

/// <summary>The sound device and all that is heard through it. Without a device nothing is heard, and that is no error.</summary>
internal static unsafe class Mixer
{
    private static readonly TimeSpan TimeToFallSilent = TimeSpan.FromSeconds(Voice.SecondsToLeave + 0.05);

    private static readonly Lock Gate = new();
    private static readonly List<Voice> Voices = [];
    private static SDL_AudioDeviceID _device;
    private static bool _isOpen;
    private static bool _isPaused;

    /// <summary>Everything stands still, as while the window is minimised.</summary>
    public static bool Paused
    {
        set
        {
            lock (Gate)
            {
                if (_device == 0 || _isPaused == value) return;
                _isPaused = value;
                foreach (var voice in Voices) voice.IsPaused = value;
                if (!value) SDL_ResumeAudioDevice(_device);
                else Task.Delay(TimeToFallSilent).ContinueWith(_ => StopDevice());
            }
        }
    }

    /// <summary>Looks for a device on a worker, since that may take a while. What plays already is heard from then on.</summary>
    public static Task Open()
    {
        _isOpen = true;
        return Task.Run(() =>
        {
            SDL_AudioDeviceID device = 0;
            if (SDL_InitSubSystem(SDL_InitFlags.SDL_INIT_AUDIO)) device = SDL_OpenAudioDevice(SDL_AUDIO_DEVICE_DEFAULT_PLAYBACK, null);
            if (device == 0) Log.Info($"[Sound] Nothing will be heard, there is no sound device: {SDL_GetError()}");
            lock (Gate)
            {
                _isOpen &= device != 0;
                _device = device;
                foreach (var voice in Voices) voice.Connect(device);
            }
        });
    }

    public static void Close()
    {
        lock (Gate)
        {
            foreach (var voice in Voices) voice.Dispose();
            Voices.Clear();
            if (_device != 0) SDL_CloseAudioDevice(_device);
            _device = 0;
            _isOpen = false;
        }
    }

    /// <summary>Null when nobody would hear it.</summary>
    public static Voice? Play(SoundClip clip, float volume, bool loop = false)
    {
        lock (Gate)
        {
            if (!_isOpen) return null;
            foreach (var over in Voices.Where(voice => voice.IsOver).ToArray()) Remove(over);
            var voice = new Voice(clip, volume, loop);
            Voices.Add(voice);
            voice.Connect(_device);
            return voice;
        }
    }

    /// <summary>Lets a voice wait, or go on where it was.</summary>
    public static void Hold(Voice? voice, bool hold)
    {
        lock (Gate)
        {
            if (voice is null || !Voices.Contains(voice)) return;
            voice.IsHeld = hold;
        }
    }

    public static void SetVolume(Voice? voice, float volume)
    {
        lock (Gate)
            if (voice is not null && Voices.Contains(voice)) voice.Volume = volume;
    }

    public static void Stop(Voice? voice)
    {
        lock (Gate)
        {
            if (voice is null || !Voices.Contains(voice)) return;
            voice.Leave();
            if (!voice.IsConnected || voice.IsOver) Remove(voice);
        }
    }

    private static void Remove(Voice voice)
    {
        Voices.Remove(voice);
        voice.Dispose();
    }

    private static void StopDevice()
    {
        lock (Gate)
            if (_isPaused && _device != 0) SDL_PauseAudioDevice(_device);
    }
}
