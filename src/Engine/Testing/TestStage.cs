using System.Diagnostics;
using System.Numerics;
using SkiaSharp;
using Velmora.Engine.Controls;
using Velmora.Engine.Drawing;
using Velmora.Engine.Net;
using Velmora.Engine.Routines;
using Velmora.Engine.Scenes;
using Velmora.Engine.Storage;
using Velmora.Engine.Web;

namespace Velmora.Engine.Testing;

/// <summary>
/// The game without a window: the same tree, a clock that the test steps, drawing to memory. Disposing it ends everything,
/// so that the next stage starts from nothing.
/// </summary>
public sealed class TestStage : IDisposable
{
    private const int FramesBetweenRests = 10;
    private const int MostSecondsOfWork = 5;

    private static int _fewestWorkers = int.MaxValue;

    private readonly StageClock _clock = new();
    private readonly string _folder = TemporaryFolders.Create();
    private readonly (string Data, string Cache) _foldersBefore = (Folders.Data, Folders.Cache);
    private readonly string _languageBefore = Device.Language;
    private readonly SynchronizationContext? _contextBefore = SynchronizationContext.Current;
    private readonly float _frame;

    public TestStage(int framesPerSecond = 30)
    {
        _frame = 1f / framesPerSecond;
        World.Reset();
        Clock.Source = _clock;
        Folders.Data = Path.Combine(_folder, "data");
        Folders.Cache = Path.Combine(_folder, "cache");
        Device.StayOpen();
        Device.LastAddress = "";
        Browser = null;
        MainThread.Adopt();
    }

    /// <summary>The stage's device time; set it to travel.</summary>
    public DateTime UtcNow { get => _clock.UtcNow; set => _clock.Travel(value); }

    /// <summary>Where the device thinks it is; UTC at first.</summary>
    public TimeZoneInfo Zone { get => _clock.Zone; set => _clock.Travel(value); }

    /// <summary>The visible texts without their tags, in drawing order.</summary>
    public IReadOnlyList<string> Texts => [.. ShownText.All().Select(shown => shown.Text)];

    /// <summary>Parts of buttons that don't answer a tap.</summary>
    public IEnumerable<string> DeadSpots => Testing.DeadSpots.OnScreen();

    /// <summary>Whether the device's disk refuses to write a file. Called on workers too.</summary>
    public Func<string, bool> DiskRefuses
    {
        set => SafeFile.Writing = file =>
        {
            var isHere = file.StartsWith(Folders.Data, StringComparison.Ordinal) || file.StartsWith(Folders.Cache, StringComparison.Ordinal);
            if (isHere && value(file)) throw new IOException($"No space left on device : '{file}'");
        };
    }

    /// <summary>What web pages are shown with. Without one, the machine has no browser, whatever is installed.</summary>
    public StageBrowser? Browser
    {
        set => WebView.Source = value is null ? null : value.Start;
    }

    /// <summary>Gives the disk the time that it has between two frames of the real game, and a slow one all that it needs.</summary>
    public void FinishWrites()
    {
        Thread.Sleep(100);
        FinishWork();
        Preferences.FinishFlushes();
    }

    /// <summary>Waits for what workers have begun.</summary>
    public void FinishWork()
    {
        var start = Stopwatch.GetTimestamp();
        while (WorkersAreBusy && Stopwatch.GetElapsedTime(start).TotalSeconds < MostSecondsOfWork) Thread.Sleep(1);
    }

    /// <summary>Lets time go by in which no frame runs. Setting <see cref="UtcNow"/> only moves the hands of the device's clock.</summary>
    public void Pass(TimeSpan time) => _clock.Advance(time.TotalSeconds);

    /// <summary>Runs frames for some seconds of game time.</summary>
    public void Run(float seconds) => Frames(FramesIn(seconds));

    /// <summary>The same in no time, for waits in which nothing comes: requests and workers get nowhere meanwhile.</summary>
    public void Rush(float seconds)
    {
        for (var left = FramesIn(seconds); left > 0; left--) Frame();
    }

    /// <summary>Runs single frames. While a routine waits for a request or a worker, they take as long as in the real game.</summary>
    public void Frames(int count = 1)
    {
        for (; count > 0; count--)
        {
            var start = Stopwatch.GetTimestamp();
            Frame();
            while (Scheduler.WaitsForWork && !MainThread.HasPosted && Stopwatch.GetElapsedTime(start).TotalSeconds < _frame) Thread.Sleep(1);
        }
    }

    /// <summary>Runs frames until a condition holds; real work such as requests gets time to end. Fails after <paramref name="seconds"/> of game time.</summary>
    public void Until(Func<bool> condition, float seconds = 30, string what = "")
    {
        for (var frames = 0; !condition(); frames++)
        {
            if (frames * _frame >= seconds) throw Failure($"{(what.Length > 0 ? what : "What was waited for")} did not happen within {seconds} seconds.");
            Frames();
            // Work that no routine waits for needs a little real time as well, and on a slow machine as much as in the real game.
            if (frames * _frame >= seconds / 2) Thread.Sleep(TimeSpan.FromSeconds(_frame));
            else if (WorkersAreBusy || frames % FramesBetweenRests == 0) Thread.Sleep(1);
        }
    }

    /// <summary>Runs frames until a text can be seen.</summary>
    public void UntilText(string text, float seconds = 30) => Until(() => Showing(text).Count > 0, seconds, $"The text \"{text}\"");

    /// <summary>
    /// Taps the object that shows a text, or a part of one, as a player would. Fails when the text is not to be seen, or when
    /// something else lies over it.
    /// </summary>
    public void Tap(string text)
    {
        foreach (var shown in Showing(text)) LookFirst(shown.Label.Owner);
        var candidates = Showing(text);
        if (candidates.Count == 0) throw Failure($"Nothing shows \"{text}\".");
        var obstacle = "";
        foreach (var shown in candidates)
        {
            if (Obstacle(shown.Label.Owner, shown.Area.Center) is { } found) obstacle = found;
            else
            {
                if (HasJustComeToLight(shown.Area.Center)) Tap(text);
                else Tap(shown.Area.Center);
                return;
            }
        }

        throw Failure($"\"{text}\" can't be tapped: {obstacle}.");
    }

    /// <summary>Taps the middle of what is to be seen of an object; fails when something else lies over it.</summary>
    public void Tap(SceneObject item)
    {
        LookFirst(item);
        var seen = ShownText.Seen(item);
        if (!item.IsActiveInTree || seen.Width <= 0 || seen.Height <= 0) throw Failure($"\"{item.Path}\" is not on the screen.");
        if (Obstacle(item, seen.Center) is { } obstacle) throw Failure($"\"{item.Path}\" can't be tapped: {obstacle}.");
        if (HasJustComeToLight(seen.Center)) Tap(item);
        else Tap(seen.Center);
    }

    /// <summary>Taps a point in screen pixels, y upwards, whatever is there and as quickly as a double click.</summary>
    public void Tap(Vector2 point)
    {
        Input.PointerDown(point);
        Frames();
        Input.PointerUp(point);
        Frames();
    }

    public void Drag(Vector2 from, Vector2 to, float seconds = 0.2f)
    {
        Input.PointerDown(from);
        Frames();
        var steps = Math.Max(1, (int)MathF.Round(seconds / _frame));
        for (var step = 1; step <= steps; step++)
        {
            Input.PointerMoved(Vector2.Lerp(from, to, (float)step / steps));
            Frames();
        }

        Input.PointerUp(to);
        Frames();
    }

    /// <summary>Turns the wheel: positive steps are away from the player.</summary>
    public void Scroll(Vector2 point, float steps)
    {
        Input.Scrolled(point, new(0, steps));
        Frames();
    }

    /// <summary>Types into the text field that has the keys.</summary>
    public void Type(string text)
    {
        Frames();
        if (!Input.IsTyping) throw Failure($"No text field takes \"{text}\".");
        Input.TextTyped(text);
        Frames();
    }

    public void Press(Key key, bool shift = false, bool control = false)
    {
        Input.KeyDown(key, shift, control);
        Input.KeyUp(key);
        Frames();
    }

    /// <summary>Saves the screen as a picture; <paramref name="width"/> in real pixels.</summary>
    public void SavePicture(string file, int width = 1080)
    {
        var height = (int)MathF.Round(width / Screen.Aspect);
        using var surface = SKSurface.Create(new SKImageInfo(width, height));
        // Pictures that a worker makes are seen from the second or third time on.
        for (var times = 0; times == 0 || (Screen.NeedsDraw && times < 4); times++)
        {
            Renderer.Draw(surface.Canvas, width, height);
            while (Cutout.SomeAreBeingMade) Thread.Sleep(1);
        }

        if (Path.GetDirectoryName(Path.GetFullPath(file)) is { } folder) Directory.CreateDirectory(folder);
        File.WriteAllBytes(file, Png.Encode(surface.PeekPixels()!));
    }

    /// <summary>Closes the window. False when the game stays open, because it has a question.</summary>
    public bool Close()
    {
        Device.Quit();
        World.TellPause(true);
        if (Device.IsQuitting) World.TellQuit();
        else World.TellPause(false);
        return Device.IsQuitting;
    }

    public void Dispose()
    {
        World.Reset();
        SafeFile.Writing = null;
        Http.ClearHosts();
        (Http.Network, Http.Languages) = (NetworkState.ReachableViaLocalAreaNetwork, []);
        // Waits for what is still being written, which would otherwise bring the folder back.
        Preferences.Reload();
        (Folders.Data, Folders.Cache) = _foldersBefore;
        Device.Language = _languageBefore;
        SynchronizationContext.SetSynchronizationContext(_contextBefore);
        try
        {
            Directory.Delete(_folder, true);
        }
        catch (IOException exception)
        {
            Log.Warning($"[TestStage] {_folder} stays behind: {exception.Message}");
        }
    }

    private int FramesIn(float seconds) => (int)MathF.Ceiling(seconds / _frame - 0.001f);

    private void Frame()
    {
        _clock.Advance(_frame);
        World.Frame(_frame);
    }

    /// <summary>More of them work than in the quietest moment so far. Whoever runs the test is one, too.</summary>
    private static bool WorkersAreBusy
    {
        get
        {
            ThreadPool.GetMaxThreads(out var most, out _);
            ThreadPool.GetAvailableThreads(out var free, out _);
            _fewestWorkers = Math.Min(_fewestWorkers, most - free);
            return most - free > _fewestWorkers || ThreadPool.PendingWorkItemCount > 0;
        }
    }

    /// <summary>Nobody taps what has only just come.</summary>
    private void LookFirst(SceneObject item) => Run((float)Math.Max(0, item.InSightSince + Reaction.Surprise - Clock.RealTime));

    /// <summary>Nor what has only just come to light. Afterwards something else may lie there.</summary>
    private bool HasJustComeToLight(Vector2 point)
    {
        if (!Pointer.IsAfterthought(point)) return false;
        Run(0.1f);
        return true;
    }

    /// <summary>Texts that are the wanted one or, when there is none, contain it.</summary>
    private static List<ShownText> Showing(string text)
    {
        var all = ShownText.All();
        var same = all.FindAll(shown => shown.Text == text);
        return same.Count > 0 ? same : all.FindAll(shown => shown.Text.Contains(text, StringComparison.Ordinal));
    }

    /// <summary>Says why a tap would not reach an object, or null.</summary>
    private static string? Obstacle(SceneObject item, Vector2 point)
    {
        if (HitTest.Topmost(point) is not { } top) return "nothing there takes a tap";
        if (top.Holds(item) || item.Holds(top) || LiesBehind(top, item)) return null;
        return $"\"{top.Path}\" lies over it";
    }

    /// <summary>Drawn before the object: a text may lie loosely on the button that it names.</summary>
    internal static bool LiesBehind(SceneObject other, SceneObject item)
    {
        var order = new List<SceneObject>();
        foreach (var root in PaintOrder.Roots) Collect(root);
        return order.IndexOf(other) < order.IndexOf(item);

        void Collect(SceneObject part)
        {
            order.Add(part);
            foreach (var child in PaintOrder.Children(part)) Collect(child);
        }
    }

    private StageException Failure(string what) =>
        new($"{what}\nOn the screen at {_clock.SecondsSinceStart:0.0} s: {string.Join(", ", Texts.Select(text => $"\"{text}\""))}");
}
