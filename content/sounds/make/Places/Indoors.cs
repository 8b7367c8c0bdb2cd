/*
 * Builds looping backgrounds for rooms and caves, each from an empty sound of fixed length and a
 * Random with a fixed seed, so a place comes out the same at each call. Small events and steady
 * air are layered with the helpers in Nature, and a reverb is made from what the sound holds at
 * that moment. The order of steps therefore decides what echoes, and also which random numbers
 * each layer gets.
 */
using Velmora.MakeSounds.Music;
using Velmora.MakeSounds.Signals;

namespace Velmora.MakeSounds.Places;

public static class Indoors
{
    public static Sound Fire()
    {
        var (sound, random) = (new Sound(32), new Random(11));
        Burn(sound, random, 1);
        sound.Add(Reverb.Of(sound, 0.6, 0.4), 0.2);
        return sound;
    }

    public static Sound Tavern()
    {
        var (sound, random) = (new Sound(38), new Random(12));
        Nature.Talk(sound, random, people: 9, level: 0.5);
        Nature.Often(sound, random, 0.3, time =>
        {
            var mug = Instruments.Glass(1900 + 1300 * random.NextDouble(), 0.1, 0.4, random);
            sound.Add(mug, time, 0.05 * random.NextDouble(), random.NextDouble() * 1.6 - 0.8);
        });
        Nature.Often(sound, random, 0.35, time => sound.Add(Nature.Step(random), time, 0.3 * random.NextDouble(), random.NextDouble() * 1.6 - 0.8));

        // The echo is made from the talk at full strength, and only then is the direct sound
        // turned down to 0.35, so the crowd seems to fill the room. The fire comes last and stays
        // close, without echo.
        var room = Reverb.Of(sound, 0.9, 0.35);
        sound.Scale(0.35);
        sound.Add(room);
        Burn(sound, random, 0.25);
        return sound;
    }

    /// <summary>A tall clock among books. Somebody turns a page.</summary>
    public static Sound Clock()
    {
        var (sound, random) = (new Sound(24), new Random(13));
        for (var second = 0; second < 24; second++)
        {
            // Even seconds tick, odd ones answer 14 percent lower.
            var high = second % 2 == 0 ? 1 : 0.86;
            var tick = new float[Sound.Rate / 4];
            Instruments.Ring(tick, 1650 * high, 0.5, 0.012, random);
            Instruments.Ring(tick, 2730 * high, 0.3, 0.007, random);
            Instruments.Ring(tick, 410 * high, 0.5, 0.03, random);
            Instruments.Knock(tick, 600, 0.25, 0.004, random);
            // The first 60 samples rise from zero, so that the tick doesn't start with a jump.
            for (var i = 0; i < 60; i++) tick[i] *= i / 60f;
            sound.Add(tick, second + 0.3, 0.3 + 0.02 * random.NextDouble(), -0.2);
        }

        Turn(7.7, 0.5);
        Turn(18.6, 0.3);
        // Ticks and pages must be in the sound by now to echo; the air that follows gets no
        // reverb.
        sound.Add(Reverb.Of(sound, 1.3, 0.35), 0.5);
        Nature.Air(sound, random, 0.7, filter => filter.Low, _ => (190, 0.045));
        return sound;

        void Turn(double at, double pan)
        {
            for (var rustle = 0; rustle < 45; rustle++)
            {
                // One number sets both moment and loudness, so the rustle swells and fades over
                // 0.7 seconds, loudest in the middle.
                var way = random.NextDouble();
                sound.Add(Nature.Crack(2200 + 2500 * random.NextDouble(), 0.006, random), at + way * 0.7, 0.07 * Math.Sin(Math.PI * way), pan);
            }
        }
    }

    /// <summary>
    /// Machines behind a wall, far from everywhere: one hum, some air, and now and then a relay that makes up its mind. Small speakers
    /// begin where the hum's first tones end, so it has some above.
    /// </summary>
    public static Sound Station()
    {
        var (sound, random) = (new Sound(32), new Random(15));
        // Hum and air share this drift, so that they swell together.
        var load = new Drift(sound, 7, random);
        // All are multiples of a quarter hertz, which makes whole turns in 32 seconds: 54.25 turns
        // 1736 times. In 30 seconds it would turn 1627.5 times and the loop would click. The first
        // two lie 0.25 hertz apart and beat once in four seconds.
        foreach (var (hertz, level) in new[] { (54.0, 0.5), (54.25, 0.4), (108.0, 0.22), (162.25, 0.14), (216.5, 0.16), (324.75, 0.1), (433.0, 0.06) })
        {
            // Whole turns in the loop, so that its end meets its beginning.
            for (var i = 0; i < sound.Length; i++)
            {
                var time = (double)i / Sound.Rate;
                var hum = (float)(Math.Sin(2 * Math.PI * hertz * time) * level * (0.7 + 0.3 * load[time]));
                sound.Left[i] += hum;
                sound.Right[i] += hum;
            }
        }

        Nature.Air(sound, random, 0.8, filter => filter.Band, time => (520 + 80 * load[time], 0.16 + 0.08 * load[time]));
        // About four times in the 32 seconds.
        Nature.Often(sound, random, 0.12, time =>
        {
            // Both clicks share one pan, as they come from the same relay.
            var pan = random.NextDouble() * 1.4 - 0.7;
            sound.Add(Nature.Crack(900, 0.004, random), time, 0.12, pan);
            sound.Add(Nature.Crack(1300, 0.003, random), time + 0.09, 0.08, pan);
        });
        return sound;
    }

    public static Sound Cave()
    {
        var (sound, random) = (new Sound(36), new Random(14));
        Nature.Often(sound, random, 0.75, time =>
        {
            double height = 650 + 900 * random.NextDouble(), pan = random.NextDouble() * 1.6 - 0.8, level = 0.08 + 0.2 * random.NextDouble();
            sound.Add(Nature.Drop(height, random), time, level, pan);
            // One drop in three is followed by a second, higher and half as loud, from the same
            // spot.
            if (random.Next(3) == 0) sound.Add(Nature.Drop(height * 1.2, random), time + 0.13, level * 0.5, pan);
        });
        Nature.Often(sound, random, 0.3, time => sound.Add(Nature.Lap(random), time, 0.12 * random.NextDouble(), random.NextDouble() - 0.5));
        // Taken before the breath of the cave is added, so only drops and laps echo.
        sound.Add(Reverb.Of(sound, 4.5, 0.45, size: 1.4), 0.9);
        var breath = new Drift(sound, 9, random);
        Nature.Air(sound, random, 3, filter => filter.Band, time => (130 + 50 * breath[time], 0.05 + 0.08 * breath[time]));
        return sound;
    }

    /// <summary>
    /// Adds a fire to a sound that may already hold other things; the level scales roar, hiss and
    /// sparks alike. The fast drift flickers, the slow one decides how strongly: the low roar runs
    /// from 0.16 up to 0.46 when both stand at 1.
    /// </summary>
    private static void Burn(Sound sound, Random random, double level)
    {
        var flame = new Drift(sound, 0.35, random);
        var mood = new Drift(sound, 5, random);
        Nature.Air(sound, random, 0.7, filter => filter.Low, time => (120 + 90 * flame[time], level * (0.16 + 0.2 * flame[time] * (0.5 + mood[time]))));
        Nature.Air(sound, random, 0.5, filter => filter.Band, time => (1300 + 600 * mood[time], level * 0.012 * (0.5 + flame[time])));
        // Sparks come in company.
        Nature.Often(sound, random, 2.2, time =>
        {
            var pan = random.NextDouble() - 0.5;
            // One to six sparks from one spot.
            for (var spark = random.Next(1, 7); spark > 0; spark--)
            {
                // The power keeps most sparks faint and lets a few stand out: a draw of 0.5 leaves
                // about 0.18.
                sound.Add(Nature.Crack(900 + 3000 * random.NextDouble(), 0.0015 + 0.005 * random.NextDouble(), random), time, level * 0.6 * Math.Pow(random.NextDouble(), 2.5), pan);
                // Moves only this call's own copy of the time, so the next company still comes
                // when Often says.
                time += 0.11 * random.NextDouble();
            }
        });
    }
}
