namespace Velmora.Engine.Sounds;

/// <summary>Decodes one playing of a clip. Samples of all channels alternate and go from -1 to 1.</summary>
internal interface ISamples : IDisposable
{
    int Channels { get; }

    /// <summary>Samples a second, for each channel.</summary>
    int Rate { get; }

    /// <summary>Seconds.</summary>
    float Length { get; }

    /// <summary>Fills the buffer as far as possible; 0 at the end.</summary>
    int Read(Span<float> buffer);

    void Restart();
}
