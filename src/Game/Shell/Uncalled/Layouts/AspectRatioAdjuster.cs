namespace Velmora.Game.Shell.Uncalled.Layouts;

/// <summary>Lets a picture cover its parent at its own proportions.</summary>
public sealed class AspectRatioAdjuster : Component
{
    private AspectFitter? _fitter;

    /// <summary>The object's own picture when null.</summary>
    public Picture? targetImage { get; set; }

    public bool adjustOnEnable { get; set; }

    /// <summary>The way to fit that was asked for last.</summary>
    public AspectMode aspectMode { get; private set; } = AspectMode.CoverParent;

    public bool eliminateEmptySpaces { get; private set; } = true;

    public void AdjustAspectRatio()
    {
        if (targetImage is null || _fitter is null) MyLog.LogWarning($"[{Owner.Name}] Не установлен Image или AspectRatioFitter");
        else if (targetImage.Sprite is not { } sprite) MyLog.LogWarning($"[{Owner.Name}] Image не содержит спрайта");
        else if (Owner.Parent is null) MyLog.LogWarning($"[{Owner.Name}] Не найден родительский RectTransform");
        else
        {
            _fitter.Mode = AspectMode.CoverParent;
            _fitter.Ratio = sprite.Size.X / sprite.Size.Y;
        }
    }

    public void SetSpriteAndAdjust(Sprite? sprite)
    {
        if (targetImage is null) MyLog.LogError($"[{Owner.Name}] Невозможно установить спрайт: Image не найден");
        else if (sprite is null) MyLog.LogWarning($"[{Owner.Name}] Попытка установить пустой спрайт");
        else
        {
            targetImage.Sprite = sprite;
            AdjustAspectRatio();
        }
    }

    /// <summary>Takes another way to fit. As soon as there is a sprite, the picture covers its parent again.</summary>
    public void SetAspectMode(AspectMode mode)
    {
        if (_fitter is null)
        {
            MyLog.LogWarning($"[{Owner.Name}] AspectRatioFitter не найден");
            return;
        }

        (aspectMode, eliminateEmptySpaces) = (mode, false);
        _fitter.Mode = mode;
        AdjustAspectRatio();
        MyLog.Log($"[{Owner.Name}] Режим аспекта изменен на: {mode}");
    }

    /// <summary>Covers the parent at once; the picture leaves no empty edges either way.</summary>
    public void SetEliminateEmptySpaces(bool enable)
    {
        eliminateEmptySpaces = enable;
        MyLog.Log($"[{Owner.Name}] Режим автоматической подгонки без пустых полос: {(enable ? "включен" : "отключен")}");
        if (targetImage?.Sprite is not null) AdjustAspectRatio();
    }

    protected override void OnCreated()
    {
        targetImage ??= Get<Picture>();
        _fitter = Get<AspectFitter>();
        if (_fitter is not null) return;
        _fitter = Owner.With(new AspectFitter());
        MyLog.Log($"[{Owner.Name}] Компонент AspectRatioFitter был добавлен автоматически");
    }

    protected override void OnEnabled()
    {
        if (adjustOnEnable && targetImage is not null) AdjustAspectRatio();
    }
}
