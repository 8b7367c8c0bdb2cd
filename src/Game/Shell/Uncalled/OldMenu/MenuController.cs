namespace Velmora.Game.Shell.Uncalled.OldMenu;

/// <summary>A stack of pages on one canvas: the newest lies on top, "back" takes it away.</summary>
public sealed class MenuController : Component
{
    private Canvas? _rootCanvas;

    /// <summary>The page at the bottom of the stack.</summary>
    public Page? InitialPage { get; init; }

    /// <summary>The text field that takes the keys at the start.</summary>
    public TextField? FirstFocusItem { get; init; }

    public Stack<Page> PageStack { get; } = [];

    public bool IsPageInStack(Page page) => PageStack.Contains(page);

    public bool IsPageOnTopOfStack(Page page) => PageStack.TryPeek(out var top) && top == page;

    public void PushPage(Page page)
    {
        page.Show();
        if (PageStack.TryPeek(out var below) && below.ToHideOnNewPagePush) below.Hide();
        PageStack.Push(page);
    }

    public void PopPage()
    {
        if (PageStack.Count < 2)
        {
            Log.Warning("Trying to pop a page but only 1 page remains in the stack!");
            return;
        }

        PageStack.Pop().Hide();
        var below = PageStack.Peek();
        if (below.ToHideOnNewPagePush) below.Show();
    }

    public void PopAllPages()
    {
        while (PageStack.Count > 1) PopPage();
    }

    /// <summary>The back key was pressed.</summary>
    public void OnCancel()
    {
        if (_rootCanvas is { Enabled: true } && Owner.IsActiveInTree && PageStack.Count > 0) PopPage();
    }

    protected override void OnCreated() => _rootCanvas = Get<Canvas>();

    protected override void OnFirstUpdate()
    {
        FirstFocusItem?.Focus();
        if (InitialPage is not null) PushPage(InitialPage);
    }
}
