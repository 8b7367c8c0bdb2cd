/*
 * Checks what the player is still left with when the server misbehaves. A test puts a Fault into
 * _shelf.Server.Faults under a piece of an address, then calls FetchIndex or Open; null from
 * either means success, and anything else tells the trouble. The index is fetched before a book is
 * opened, because opening relies on what it brought. xUnit makes a new instance for each case, so
 * no fault outlives the Shelf it was set on.
 */
using Velmora.Backend.Server;

namespace Velmora.Game.Tests.Content;

public sealed class FailingServersTests : IDisposable
{
    private const string Personal = "personalized_config";
    private const string Fallback = "appDataUpdated";

    private readonly Shelf _shelf = new();

    public static TheoryData<Fault> Failures =>
        [new Fault.Status(500), new Fault.Close(), new Fault.Cut(), new Fault.Empty(), new Fault.Instead("<html>"), new Fault.Instead("{\"Books\":[]}")];

    public void Dispose() => _shelf.Dispose();

    [Theory]
    [MemberData(nameof(Failures))]
    public void Without_a_personal_configuration_the_general_one_is_taken(Fault fault)
    {
        // Only the personal source is broken here, so the fetch succeeds, and the missing
        // _personalization shows that the general configuration was the one taken.
        _shelf.Server.Faults[Personal] = fault;

        Assert.Null(_shelf.FetchIndex());
        Assert.Null(ServerManager.JsonData!._personalization);

        // The first fault still stands, so now both sources fail and the result has to name the
        // trouble.
        _shelf.Server.Faults[Fallback] = fault;
        Assert.StartsWith("stories", _shelf.FetchIndex());
    }

    [Fact]
    public void One_broken_entry_costs_one_book()
    {
        const string good = """{"IsAvailable":true,"LanguageCode":"en","EnglishName":"English"}""";
        // The first entry has a null bundle and the second has chapters but no translation. Both
        // are left out without failing the index, and the third, with English available, stays.
        _shelf.Server.Faults[Personal] = new Fault.Instead($$"""
            {"NewGenresVersion":"2","Books":[{"UniqueID":"broken","BundleInfo":[null]},{"UniqueID":"announced","BundleInfo":[{"AvailableChapters":3}]},{"UniqueID":"whole","BundleInfo":[{"TranslationAvailability":[{{good}}]}]}]}
            """);

        Assert.Null(_shelf.FetchIndex());

        Assert.Equal(["whole"], ServerManager.ServerBookDataList.Select(book => book.UniqueID));
    }

    [Theory]
    [MemberData(nameof(Failures))]
    public void A_bundle_that_cant_be_had_is_told_after_three_attempts_and_can_be_asked_for_again(Fault fault)
    {
        _shelf.FetchIndex();
        _shelf.Server.Faults["baseresources"] = fault;
        var start = Clock.Time;

        // The elapsed time is the sign of the repeated attempts: giving up at the first failure
        // would take less than 4 seconds of Clock.Time.
        Assert.Contains("sampler_baseresources_v", _shelf.Open("sampler")!.Message);
        Assert.InRange(Clock.Time - start, 4, 10);

        _shelf.Server.Faults.Clear();
        Assert.Null(_shelf.Open("sampler"));
    }

    [Fact]
    public void A_download_that_stands_still_is_given_up()
    {
        _shelf.FetchIndex();
        Clock.Scale = 20;
        _shelf.Server.Faults["baseresources"] = new Fault.Stall();
        // A stalled download neither ends nor fails by itself, so a result within 49 to 60 seconds
        // of Clock.Time proves that the game gave it up.
        var start = Clock.Time;

        Assert.NotNull(_shelf.Open("sampler"));
        Assert.InRange(Clock.Time - start, 49, 60);
    }

    [Fact]
    public void A_damaged_file_in_the_cache_is_fetched_again()
    {
        _shelf.FetchIndex();
        _shelf.Open("sampler");
        // The first run fills the folder. The files are spoiled only after the restart, so that
        // the new run meets them damaged when it opens the book.
        var files = Directory.GetFiles(Path.Combine(Folders.Cache, "bundles"));
        _shelf.Restart();
        foreach (var file in files) File.WriteAllText(file, "nothing");

        Assert.Null(_shelf.FetchIndex());
        Assert.Null(_shelf.Open("sampler"));
    }

    [Fact]
    public void A_full_disk_keeps_nobody_from_reading()
    {
        _shelf.FetchIndex();
        var folder = Path.Combine(Folders.Cache, "bundles");
        Directory.Delete(folder, recursive: true);
        // Nothing can be stored where a file stands in the folder's place.
        File.WriteAllText(folder, "");

        Assert.Null(_shelf.Open("sampler"));
    }

    [Fact]
    public void An_empty_id_costs_no_shelf_and_missing_genres_no_start()
    {
        // The version named below makes the genres worth asking for, and their answer never comes;
        // the index has to be ready all the same.
        _shelf.Server.Faults["newgenres"] = new Fault.Stall();
        _shelf.Server.Faults[Personal] = new Fault.Instead("""
            {"NewGenresVersion":"2","Genres":[{"ID":"New","Books":["",null,"whole"]}],"Books":[{"UniqueID":"whole","BundleInfo":[{"TranslationAvailability":[{"IsAvailable":true,"LanguageCode":"en","EnglishName":"English"}]}]}]}
            """);

        Assert.Null(_shelf.FetchIndex());

        // The empty and the null id are dropped from the shelf, while the genre and its one usable
        // book remain.
        Assert.Equal(["whole"], ServerManager.JsonData!.Genres![0].Books);
    }
}
