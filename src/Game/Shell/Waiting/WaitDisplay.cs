using System.Collections;

namespace Velmora.Game.Shell.Waiting;

/// <summary>
/// The spinner over everything that is open when the wait begins; what opens meanwhile lies over it. Shown and hidden, not counted: one
/// <see cref="Hide"/> is enough.
/// </summary>
public sealed class WaitDisplay : Component
{
    /// <summary>Most waits are over before anybody needs to be told; showing them would only make the screen flicker.</summary>
    private const float Patience = 0.3f;

    private const float Appearance = 0.25f;

    private Routine? _rotation;
    private float _shownFor;

    public static WaitDisplay? Instance { get; private set; }

    public required FadeGroup canvasGroup { get; init; }
    public required SceneObject loadingImage { get; init; }

    /// <summary>All that is to be seen. Input is held back from the first moment on.</summary>
    public required FadeGroup veil { get; init; }

    /// <summary>Degrees a second.</summary>
    public float rotationSpeed { get; set; } = 200;

    public static void CreateInstance()
    {
        if (Instance.IsAlive()) return;
        var root = Getter.GetPrefab(WaitTemplate.Name).Build();
        World.Add(root);
        SceneLoader.Keep(root);
        Instance = root.Need<WaitDisplay>();
    }

    public static void Show()
    {
        CreateInstance();
        var display = Instance!;
        if (UIManager.IsExist) PrefabFactory.parentPopUp.Add(display.Owner);
        if (display.canvasGroup.Opacity == 0) display._shownFor = display.veil.Opacity = 0;
        display.canvasGroup.TakesInput = true;
        display.canvasGroup.Opacity = 1;
        StopExistingCoroutines();
        display._rotation = display.StartRoutine(display.Rotate());
    }

    public static void Hide()
    {
        if (!Instance.IsAlive()) return;
        Instance.canvasGroup.TakesInput = false;
        Instance.canvasGroup.Opacity = 0;
        StopExistingCoroutines();
        // Nothing is left lying over the menu.
        if (Instance.Owner.Parent is not null) World.Add(Instance.Owner);
    }

    public static void StopExistingCoroutines() => Instance?._rotation?.Stop();

    private IEnumerator Rotate()
    {
        while (true)
        {
            _shownFor += Clock.UnscaledDelta;
            veil.Opacity = Math.Clamp((_shownFor - Patience) / Appearance, 0, 1);
            loadingImage.Rect.Rotation += rotationSpeed * Clock.Delta;
            yield return null;
        }
    }
}
