using Velmora.Game.Services;

namespace Velmora.Features.Tests.Diary;

/// <summary>Several computers with one folder for their saved games.</summary>
internal sealed partial class Player
{
    private readonly string _testMachine = Device.MachineId;

    /// <summary>Computers that are copies of another, down to the system's own number.</summary>
    private readonly Dictionary<string, string> _clones = [];

    private readonly ManualResetEventSlim _hasLeft = new();

    private string _computer = "";

    /// <summary>What the computer finds in the folder's place; null for the folder itself.</summary>
    private ISavedGames? _savedGames;

    private string SharedFolder => $"{_home}-saved-games";

    private string SharedCopy => Path.Combine(SharedFolder, "regularsave.json");

    /// <summary>Plays on another computer that shares the folder with the saved games.</summary>
    /// <param name="computer">Empty for the first one.</param>
    public void MovesTo(string computer) => _computer = computer;

    /// <summary>Copies the game's folder to another computer, and what its servers know.</summary>
    /// <param name="isClone">It is the whole disk that was copied.</param>
    public void CopiesTheGameTo(string computer, bool isClone)
    {
        Leaves();
        var players = _game.PlayersFolder;
        Copy(_home + _computer, _home + computer);
        Copy(players, players.Replace(Path.GetFileName(_home) + _computer, Path.GetFileName(_home) + computer));
        if (isClone) _clones[computer] = _computer;

        static void Copy(string from, string to)
        {
            foreach (var file in Directory.EnumerateFiles(from, "*", SearchOption.AllDirectories))
            {
                var copy = Path.Combine(to, Path.GetRelativePath(from, file));
                Directory.CreateDirectory(Path.GetDirectoryName(copy)!);
                File.Copy(file, copy);
            }
        }
    }

    /// <summary>Plays on the other computer while the game stays open on this one, and then here.</summary>
    /// <param name="firstThere">The game here gets to know of it before the player goes on there.</param>
    public void PlaysOnBoth(Action there, Action here, Action? firstThere = null)
    {
        // Only one game runs here at a time: the other one comes first, and what it has left behind is found later.
        Leaves();
        var (home, before) = (_computer, File.ReadAllBytes(SharedCopy));
        MovesTo(home.Length > 0 ? "" : "-laptop");
        Starts(hour: 19);
        var left = new List<byte[]>();
        if (firstThere is not null)
        {
            firstThere();
            Assert.True(SLS.Instance!.SaveNow(forceOnCloud: true));
            Stage.Run(1);
            left.Add(File.ReadAllBytes(SharedCopy));
        }

        there();
        Leaves();
        left.Add(File.ReadAllBytes(SharedCopy));
        File.WriteAllBytes(SharedCopy, before);

        MovesTo(home);
        Starts(hour: 20);
        foreach (var copy in left)
        {
            File.WriteAllBytes(SharedCopy, copy);
            World.TellFocus(true);
            Stage.Until(() => !copy.SequenceEqual(File.ReadAllBytes(SharedCopy)), what: "The look at what the other computer has left");
            LooksAround();
        }

        here();
        Leaves();
    }

    /// <summary>
    /// Plays here on an evening without the saved games, and the next day on the other computer, which knows nothing of it. Both have the same
    /// save before.
    /// </summary>
    /// <param name="hangs">Their folder doesn't refuse: it just never answers.</param>
    public void PlaysApart(Action here, Action there, bool hangs = false)
    {
        var (home, other) = (_computer, _computer.Length > 0 ? "" : "-laptop");
        MovesTo(other);
        StartsOn(_today + 1);
        MovesTo(home);
        // The game waits for some seconds, and then goes on without an answer.
        _savedGames = new NoSavedGames(() =>
        {
            if (!hangs) return;
            MainThread.Post(() => Stage.Pass(TimeSpan.FromSeconds(15)));
            // Something posted ends a frame at once: else the whole evening would last as long as a real one.
            while (!_hasLeft.Wait(TimeSpan.FromMilliseconds(10))) MainThread.Post(() => { });
        });
        StartsOn(_today + 1);
        here();
        MovesTo(other);
        _savedGames = null;
        StartsOn(_today + 1);
        there();
        MovesTo(home);
    }

    /// <summary>Starts the game on a day on which the clock is far ahead.</summary>
    public void StartsOnAWrongDay(int daysAhead)
    {
        GoesToBed();
        Stage.UtcNow += TimeSpan.FromDays(daysAhead);
        StartsOn(_today + 1);
        GoesToBed();
        Stage.UtcNow -= TimeSpan.FromDays(daysAhead);
    }

    /// <summary>The program begins on the computer to which the player has moved.</summary>
    private void SitsDown()
    {
        if (Folders.Data == _home + _computer) _game.Restart();
        else
        {
            // Each computer has servers of its own, which know nothing of the others.
            Folders.Data = _home + _computer;
            _game.RestartWithServers();
            SetServersClock();
        }

        Device.MachineId = $"machine{_clones.GetValueOrDefault(_computer, _computer)}";
        if (_computer.Length > 0) Settings.SavedGamesFolder = SharedFolder;
        _hasLeft.Reset();
        if (_savedGames is not null) GameServices.SavedGames = _savedGames;
    }

    private sealed class NoSavedGames(Action asked) : ISavedGames
    {
        public bool SignIn()
        {
            asked();
            return false;
        }

        public byte[]? Read(string name) => null;

        public void Write(string name, byte[] data) => throw new IOException("Nobody has signed in.");

        public void Delete(string name) => throw new IOException("Nobody has signed in.");
    }
}
