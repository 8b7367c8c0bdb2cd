/*
 * Checks how TellaruneUtils builds the paths of logos and covers. A Russian game takes the Russian
 * logo, or the English one when that name is empty.
 */
using Velmora.Game.Catalog.Uncalled;

namespace Velmora.Game.Tests.Catalog;

public sealed class TellaruneTests
{
    /// <summary>
    /// A name that points out of the logo folder, through ".." or a drive, gives null and not a
    /// shortened path.
    /// </summary>
    [Theory]
    [InlineData("ru.png", "en.png", Language.Russian, "data/Tellarune/Logo/ru.png")]
    [InlineData("", "en.png", Language.Russian, "data/Tellarune/Logo/en.png")]
    [InlineData("ru.png", "en.png", Language.Deutsch, "data/Tellarune/Logo/en.png")]
    [InlineData("ru.png", "../../save_backup.json", Language.Deutsch, null)]
    [InlineData("ru.png", "..", Language.Deutsch, null)]
    [InlineData("ru.png", "c:\\en.png", Language.Deutsch, null)]
    public void A_logo_is_a_file_in_its_folder(string russian, string english, Language language, string? expected) =>
        Assert.Equal(expected, TellaruneUtils.GetLogoPath("data", russian, english, hasLogo: true, language));

    [Fact]
    public void Without_names_there_is_only_the_folder_and_without_a_logo_nothing()
    {
        // An empty name adds nothing, not even a slash at the end.
        Assert.Equal("data/Tellarune/Cover", TellaruneUtils.GetCoverPath("data", ""));
        Assert.Null(TellaruneUtils.GetLogoPath("data", "ru.png", "en.png", hasLogo: false, Language.Russian));
    }
}
