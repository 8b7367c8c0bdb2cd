/*
 * Checks how mounted folders are searched for sprites and texts. Each test writes files into a
 * temporary folder, mounts it under a prefix with Resources.Mount and then asks by path. The
 * mounts are static, so they are cleared before and after each test.
 */
using System.Numerics;
using Velmora.Engine.Assets;

namespace Velmora.Engine.Tests.Assets;

public sealed class ResourcesTests : IDisposable
{
    private readonly TempFolders _folders = new();

    public ResourcesTests() => Resources.UnmountAll();

    public void Dispose()
    {
        Resources.UnmountAll();
        _folders.Dispose();
    }

    [Fact]
    public void Files_are_found_by_path_without_extension_in_a_stable_order()
    {
        // Five files give four names in the list, because heart.png and heart.txt share one path
        // once the extension is gone.
        foreach (var file in new[] { "tickets.1.svg", "tickets.0.svg", "Icons/heart.png", "Icons/heart.txt", "Icons/Big/heart.png" }) _folders.Write("art/" + file, "<svg/>"u8.ToArray());
        Resources.Mount("Sprites/", Path.Combine(_folders.Root, "art"));

        Assert.Equal(["Sprites/Icons/Big/heart", "Sprites/Icons/heart", "Sprites/tickets.0", "Sprites/tickets.1"], Resources.List("Sprites"));
        // Only the last extension is cut, so .0 stays part of the name; the case of the path
        // doesn't matter.
        Assert.Equal("tickets.0", Resources.LoadSprite("sprites/tickets.0")!.Name);
        Assert.Same(Resources.LoadSprite("Sprites/Icons/Big/heart"), Resources.FindSprite("Sprites", "heart"));
        // The folder below counts too: Icons/heart and Icons/Big/heart.
        Assert.Equal(2, Resources.LoadSprites("Sprites/Icons").Count);
        Assert.Equal("<svg/>", Resources.LoadText("Sprites/Icons/heart"));
        Assert.Equal((true, false), (Resources.Exists("Sprites/Icons/heart"), Resources.Exists("Sprites/tickets")));
        Assert.Null(Resources.LoadSprite("Sprites/tickets"));
    }

    [Fact]
    public void A_drawing_names_its_border_and_pivot()
    {
        _folders.Write("art/plate.svg", "<svg xmlns='http://www.w3.org/2000/svg' data-border='40 30 20 10' data-pivot='0.5 0'/>"u8.ToArray());
        Resources.Mount("", Path.Combine(_folders.Root, "art"));
        var plate = Resources.LoadSprite("plate")!;
        // The four numbers of the border become X, Y, Z and W in the order in which they are
        // written.
        Assert.Equal((new Vector4(40, 30, 20, 10), new Vector2(0.5f, 0)), (plate.Border, plate.Pivot));
    }
}
