/*
 * Checks which paths Folders.Below takes and which it refuses with null, judged by where a path
 * ends up.
 */
using Velmora.Engine.Storage;

namespace Velmora.Engine.Tests.Storage;

public class FoldersTests
{
    /// <summary>
    /// "books/../harbor.json" enters a folder before it climbs, so it ends inside; "..json" is just
    /// a file name.
    /// </summary>
    [Theory]
    [InlineData("books/harbor.json", true)]
    [InlineData("books/../harbor.json", true)]
    [InlineData("..json", true)]
    [InlineData("../secret", false)]
    [InlineData("..\\secret", false)]
    [InlineData("books/../../secret", false)]
    [InlineData("../data-of-others/file", false)]
    [InlineData("/etc/passwd", false)]
    [InlineData("books\0.json", false)]
    [InlineData(".", false)]
    [InlineData("", false)]
    public void A_path_from_outside_stays_below_its_folder(string path, bool allowed) =>
        Assert.Equal(allowed, Folders.Below("/home/player/data", path) is not null);
}
