/*
 * Follows the life of a MonoSingleton through a small class of its own: a duplicate gives way, a
 * missing one is made on demand and survives a scene change, and none is handed out once the game
 * quits.
 */
namespace Velmora.Game.Tests.Shell;

public sealed class MonoSingletonTests : IDisposable
{
    private readonly TestGame _game = TestGame.Start();

    /// <summary>
    /// Statics outlive a test, so they are reset before each one. Otherwise the instance or the
    /// quit state of one test could reach the next.
    /// </summary>
    public MonoSingletonTests() => CleanStatics.Of(typeof(Lamp).Assembly);

    public void Dispose() => _game.Dispose();

    private sealed class Lamp : MonoSingleton<Lamp>
    {
        public int Inits { get; private set; }

        protected override void Init() => Inits++;
    }

    [Fact]
    public void A_second_one_gives_way_to_the_first()
    {
        var (first, second) = (new Lamp(), new Lamp());
        World.Add(new SceneObject("First") { first }, new SceneObject("Second") { second });
        _game.Stage.Frames(2);

        Assert.Same(first, Lamp.Instance);
        Assert.True(Lamp.IsExist);
        Assert.False(second.IsAlive());
        // The second lamp must go without its Init having run.
        Assert.Equal((1, 0), (first.Inits, second.Inits));
    }

    [Fact]
    public void It_is_made_when_it_is_missing_and_outlives_its_scene()
    {
        Assert.False(Lamp.IsExist);
        var made = Lamp.Instance!;
        Assert.Equal(1, made.Inits);

        // The next scene is empty, so a lamp found after loading can only be the one carried over.
        SceneLoader.Register("Next", () => []);
        SceneLoader.Load("Next");
        Assert.Same(made, Lamp.Instance);

        made.Owner.Destroy();
        _game.Stage.Frames();
        Assert.False(Lamp.IsExist);
        Assert.NotSame(made, Lamp.Instance);
    }

    [Fact]
    public void Nobody_gets_one_while_the_game_ends()
    {
        var lamp = Lamp.Instance;

        World.TellQuit();

        Assert.Null(Lamp.Instance);
        Assert.False(lamp.IsAlive());
    }
}
