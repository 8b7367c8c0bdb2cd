namespace Velmora.MakeSounds.Signals;

/// <summary>A resonant filter with three outputs, whose frequency may move while it runs.</summary>
public sealed class Filter
{
    private double _g, _k, _a;
    private double _first, _second;

    public double Low { get; private set; }

    public double Band { get; private set; }

    public double High { get; private set; }

    /// <param name="resonance">0.7 is flat; the more, the narrower the band.</param>
    public Filter(double frequency, double resonance = 0.7) => Tune(frequency, resonance);

    public void Tune(double frequency, double resonance = 0.7)
    {
        _g = Math.Tan(Math.PI * Math.Min(frequency, Sound.Rate * 0.45) / Sound.Rate);
        _k = 1 / resonance;
        _a = 1 / (1 + _g * (_g + _k));
    }

    public Filter Pass(double input)
    {
        var rest = input - _second;
        var band = _a * (_first + _g * rest);
        var low = _second + _g * band;
        _first = 2 * band - _first;
        _second = 2 * low - _second;
        (Low, Band, High) = (low, band * _k, input - _k * band - low);
        return this;
    }
}
