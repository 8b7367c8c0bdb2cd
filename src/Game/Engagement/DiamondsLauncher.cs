/*
 * Turns a won amount into a burst of flying pictures and changes no amount itself. Both Play
 * overloads lead to Launch, which splits the coins into rings and starts one Fly routine per coin,
 * so many run side by side. Fly owns its coin: it creates it, moves it to its spot in the ring and
 * on to the counter, and destroys it. Bursts share no state, so they may overlap.
 */
using System.Collections;
using System.Numerics;

namespace Velmora.Game.Engagement;

/// <summary>Lets won coins spill out in rings and fly to the counter that has taken them.</summary>
public static class DiamondsLauncher
{
    private const float CircleDelay = 0.05f;
    private const float CoinDelay = 0.02f;
    private const float CircleStep = 50;
    private const float Border = 50;
    private const float SpillTime = 0.2f;
    private const float Pause = 0.05f;
    private const float MoveTime = 0.5f;
    private const float Size = 64;

    /// <summary>How many coins the rings hold, from the inside.</summary>
    private static readonly int[] Capacity = [5, 7, 8];

    /// <param name="origin">On the screen, as is the target.</param>
    public static void Play(int count, Sprite? icon, Vector2 origin, Vector2 target)
    {
        // The burst stops growing at 20 coins (5 + 7 + 8): a win of 300 shows 20.
        if (count > 0) CoroutineRunner.StartRoutine(Launch(Math.Min(count, Capacity.Sum()), icon, origin, target));
    }

    /// <summary>From the middle of the menu to the counter that has taken a reward, so that the new amount there is no riddle.</summary>
    public static void Play(int count, EShopSection currency)
    {
        if (UIManager.Instance is not { } menu) return;
        var (icon, counter) = currency switch
        {
            EShopSection.Hearts => ("heart_icon", menu.HeartAmount),
            EShopSection.Tickets => ("ticket_icon", menu.TicketsAmount),
            EShopSection.PuzzleCoins => ("puzzleCoin", menu.PuzzleCoinsAmount),
            _ => ("", null),
        };
        if (counter is not null) Play(count, Getter.GetSprite(icon), new(Screen.Width / 2f, Screen.Height / 2f), counter.Rect.ScreenPosition);
    }

    /// <summary>So many coins in each ring, the outermost first.</summary>
    public static int[] Rings(int count)
    {
        var rings = count <= Capacity[0] ? 1 : count <= Capacity[0] + Capacity[1] ? 2 : 3;
        // Counted from the inside, ring k gets k parts. With 20 coins there are 3 rings and 6
        // parts: 3 * 20 / 6 = 10, 2 * 20 / 6 = 6, and the innermost takes the remaining 4, so
        // rounding down loses no coin.
        var parts = rings * (rings + 1) / 2;
        int[] outer = [.. Enumerable.Range(2, rings - 1).Reverse().Select(ring => ring * count / parts)];
        return [.. outer, count - outer.Sum()];
    }

    private static IEnumerator Launch(int count, Sprite? icon, Vector2 origin, Vector2 target)
    {
        var rings = Rings(count);
        // How far the centre may be from the middle of the screen while the largest ring's radius
        // still ends 50 from the edge. Only the centre is shifted; coins still start at origin.
        var room = Screen.Width / 2f - Border - CircleStep * rings.Length;
        var centre = origin with { X = Screen.Width / 2f + Math.Clamp(origin.X - Screen.Width / 2f, -room, room) };
        for (var ring = 0; ring < rings.Length; ring++)
        {
            var radius = CircleStep * (rings.Length - ring);
            int[] places = [.. Enumerable.Range(0, rings[ring]).OrderBy(_ => Chance.Range(0f, 1))];
            foreach (var spot in places)
            {
                // The random part is smaller than one slice of the circle, so each coin keeps to
                // its own slice.
                var angle = (spot - Chance.Range(0, 0.9f)) * MathF.Tau / places.Length;
                var spill = centre + new Vector2(MathF.Cos(angle), MathF.Sin(angle)) * (radius + Chance.Range(-20, 20));
                CoroutineRunner.StartRoutine(Fly(icon, origin, spill, target));
                // Divided by the ring's size, so that the waits of one ring add up to CoinDelay.
                yield return Wait.Seconds(CoinDelay / places.Length);
            }

            yield return Wait.Seconds(CircleDelay);
        }
    }

    private static IEnumerator Fly(Sprite? icon, Vector2 start, Vector2 spill, Vector2 target)
    {
        var group = new FadeGroup { Opacity = 0, TakesInput = false };
        var coin = new SceneObject("Coin", Place.Center(Size, Size)) { new Picture { Sprite = icon, KeepAspect = true }, group };
        UIManager.Instance!.Owner.Add(coin);
        try
        {
            yield return Move(start, spill, SpillTime, t =>
            {
                group.Opacity = t * 2;
                // Slows towards the end: at half time the coin has covered 0.75 of the way. The
                // flight to the counter speeds up instead, with 0.25 at half time.
                return 1 - (1 - t) * (1 - t);
            });
            yield return Wait.Seconds(Pause);
            yield return Move(spill, target, MoveTime, t => t * t);
            SoundC.Play(GameSoundE.M_CoinAddedToAccount);
        }
        finally
        {
            if (coin.IsAlive()) coin.Destroy();
        }

        IEnumerator Move(Vector2 begin, Vector2 end, float seconds, Func<float, float> curve)
        {
            for (var t = 0f; t < seconds; t += Clock.Delta)
            {
                if (!coin.IsAlive()) yield break;
                coin.Rect.ScreenPosition = Vector2.Lerp(begin, end, curve(t / seconds));
                yield return null;
            }
        }
    }
}
