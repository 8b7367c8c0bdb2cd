/*
 * Builds street ambiences by putting voices, steps, birds or a bell on a dry Sound and sending it
 * through Away, which returns a new Sound with echo and a low bed of air. What is added before
 * Away gets the echo; what is added to its result, like the traffic in City, does not. Each public
 * method seeds its own Random and shares it with its layers, so their order counts.
 */
using Velmora.MakeSounds.Signals;

namespace Velmora.MakeSounds.Places;

public static class Streets
{
    /// <summary>An evening when everybody is out.</summary>
    public static Sound Crowd()
    {
        var (sound, random) = (new Sound(38), new Random(21));
        Nature.Talk(sound, random, people: 18, level: 0.4);
        Nature.Often(sound, random, 2.5, time => sound.Add(Nature.Step(random), time, 0.22 * random.NextDouble(), random.NextDouble() * 1.8 - 0.9));
        return Away(sound, random, near: 0.3);
    }

    /// <summary>A square that wakes up: birds, a first few people, a bell.</summary>
    public static Sound Morning()
    {
        var (sound, random) = (new Sound(38), new Random(22));
        Animals.Birds(sound, random, count: 6, pause: 5, level: 0.05);
        Nature.Talk(sound, random, people: 1.2, level: 0.1);
        Nature.WalkBy(sound, random, 4, 0.12);
        Nature.WalkBy(sound, random, 23, 0.08);
        sound.Add(Nature.Bell(523, random), 14, 0.035, -0.4);
        return Away(sound, random, near: 0.5);
    }

    /// <summary>A large town behind the houses.</summary>
    public static Sound City()
    {
        var (sound, random) = (new Sound(36), new Random(23));
        Nature.Talk(sound, random, people: 5, level: 0.14);
        Nature.WalkBy(sound, random, 6, 0.2);
        Nature.WalkBy(sound, random, 19, 0.15);
        Nature.WalkBy(sound, random, 27, 0.2);
        var town = Away(sound, random, near: 0.4);
        var wheels = new Drift(sound, 5, random);
        Nature.Air(town, random, 0.7, filter => filter.Low, time => (120 + 140 * wheels[time], 0.2 + 0.2 * wheels[time]));
        Nature.Air(town, random, 0.6, filter => filter.Band, time => (420 + 200 * wheels[time], 0.04 * wheels[time]));
        return town;
    }

    /// <summary>Puts houses around what is heard, and air between.</summary>
    private static Sound Away(Sound sound, Random random, double near)
    {
        // The reverb gives back only the echo, so the dry sound is laid over it at the gain near:
        // 0.3 for the crowd, 0.5 for the waking square. The input itself stays unchanged.
        var street = Reverb.Of(sound, 1.5, 0.3);
        street.Add(sound, near);
        var air = new Drift(sound, 7, random);
        Nature.Air(street, random, 0.7, filter => filter.Low, time => (260 + 150 * air[time], 0.04 + 0.04 * air[time]));
        return street;
    }
}
