namespace Velmora.Engine.Drawing;

/// <summary>Ready pixels of one kind, up to a number of bytes. What is large and was not used for long goes first.</summary>
internal sealed class PixelShelf(Func<long> howMuchRoom)
{
    private List<StoredPixels> _held = [];
    private long _bytes;

    public void Add(StoredPixels pixels)
    {
        _held.Add(pixels);
        _bytes += pixels.Bytes;
    }

    public void MakeRoom(long shown)
    {
        var room = howMuchRoom();
        if (_bytes <= room) return;
        _held = [.. _held.OrderByDescending(pixels => (shown - pixels.LastUsed) * pixels.Bytes)];
        Drop(_ => _bytes > room * 3 / 4, shown);
    }

    /// <summary>Drops what is not in the picture <paramref name="shown"/>; true when something that should go must stay for now.</summary>
    public bool Drop(Predicate<StoredPixels> shouldGo, long shown)
    {
        var someStay = false;
        _held.RemoveAll(pixels =>
        {
            if (!shouldGo(pixels)) return false;
            var gate = pixels.Owner.Gate;
            // Whoever adds pixels holds their owner's gate, and is about to use them.
            if (pixels.LastUsed != shown && !gate.IsHeldByCurrentThread && gate.TryEnter())
            {
                pixels.Drop();
                gate.Exit();
                _bytes -= pixels.Bytes;
                return true;
            }

            someStay = true;
            return false;
        });
        return someStay;
    }
}
