/*
 * Checks the texts that Localiz makes: counted words, countdowns, dates, weekdays, prices and
 * version names, and the choice of the language itself. Tests that depend on a language start a
 * TestGame with the device's language and may put their own texts in with InitGeneralDict; those
 * for prices and versions need no game. A chosen language is stored first and takes effect at the
 * next start, which game.Restart plays through.
 */
using System.Globalization;

namespace Velmora.Game.Tests.Content;

public sealed class LocalizTests
{
    /// <summary>
    /// The number before the bar is the index of the argument, and the forms follow. Russian 21
    /// takes the first form, 3 the second, and 112 the third, because its last two digits are 12.
    /// English 0 takes the plural. The key is shown when the text can't be filled: "many" is no
    /// number, and {1} and index 4 have no argument.
    /// </summary>
    [Theory]
    [InlineData("ru", "[[0|день, дня, дней]]", 21, "21 день")]
    [InlineData("ru", "[[0|день, дня, дней]]", 3, "3 дня")]
    [InlineData("ru", "[[0|день, дня, дней]]", 112, "112 дней")]
    [InlineData("en", "In [[0|day, days]]", 1, "In 1 day")]
    [InlineData("en", "In [[0|day, days]]", 0, "In 0 days")]
    [InlineData("de", "[[0|Tag(e), nie]]", 5, "5 Tag(e)")]
    [InlineData("pl", "[[0|dzień, dni]] i znów [[0|dzień, dni]]", 7, "7 dni i znów 7 dni")]
    [InlineData("en", "[[0|day, days]]", "many", "#key")]
    [InlineData("en", "{0} and {1}", 1, "#key")]
    [InlineData("en", "[[4|day, days]]", 1, "#key")]
    public void Counts_take_the_words_of_their_language(string language, string text, object count, string expected)
    {
        using var game = TestGame.Start(language);
        Localiz.InitGeneralDict(new() { ["key"] = text });

        Assert.Equal(expected, Localiz.G("key", count));
    }

    /// <summary>
    /// An empty text counts as a missing one. G marks the key with #, with or without arguments,
    /// while GF gives the caller's own text instead.
    /// </summary>
    [Fact]
    public void A_missing_or_empty_text_shows_its_key()
    {
        using var game = TestGame.Start();
        Localiz.InitGeneralDict(new() { ["empty"] = "" });

        Assert.Equal("#empty", Localiz.G("empty"));
        Assert.Equal("#nowhere", Localiz.G("nowhere"));
        Assert.Equal("#nowhere", Localiz.G("nowhere", 1));
        Assert.Equal("Hello", Localiz.GF("empty", "Hello"));
    }

    /// <summary>
    /// The clock rounds to whole seconds, so 119.7 becomes 02:00, while the words count full
    /// minutes and say 1. Exactly 3600 is still 60:00 on the clock; beyond it hours appear, and
    /// they are never gathered into days: 90000 gives 25.
    /// </summary>
    [Theory]
    [InlineData(7, "00:07", "00 : 07", "0 min")]
    [InlineData(119.7, "02:00", "02 : 00", "1 min")]
    [InlineData(3600, "60:00", "60 : 00", "1 h 0 min")]
    [InlineData(3661, "01:01:01", "01 : 01 : 01", "1 h 1 min")]
    [InlineData(90000, "25:00:00", "25 : 00 : 00", "25 h 0 min")]
    public void Countdowns(float seconds, string time, string calendar, string words)
    {
        using var game = TestGame.Start();

        Assert.Equal(time, Localiz.Time(seconds));
        Assert.Equal(calendar, Localiz.TimeGiftCalendar(seconds, footer: false));
        Assert.Equal("Next present in " + time, Localiz.TimeGiftCalendar(seconds, footer: true));
        Assert.Equal(words, Localiz.FDPTextTimer(seconds));
    }

    /// <summary>
    /// For English the country decides the order, and IV, TH or no country at all get the American
    /// one. German keeps its own form even in the US.
    /// </summary>
    [Theory]
    [InlineData("en", "US", "3/8/2027")]
    [InlineData("en", "GB", "08/03/2027")]
    [InlineData("en", "IV", "3/8/2027")]
    [InlineData("en", "", "3/8/2027")]
    [InlineData("en", "TH", "3/8/2027")]
    [InlineData("de", "US", "08.03.2027")]
    public void A_day_is_written_as_its_reader_expects(string language, string country, string expected)
    {
        using var game = TestGame.Start(language);
        Device.Region = country;

        Assert.Equal(expected, Localiz.Date(new DateTimeOffset(2027, 3, 8, 12, 0, 0, TimeSpan.Zero).ToUnixTimeSeconds()));
    }

    /// <summary>
    /// Days are counted from Monday as 0, so 2 is Wednesday and 3 is Thursday. Without oneLine the
    /// days start on a new line.
    /// </summary>
    [Fact]
    public void Days_of_new_chapters()
    {
        using var game = TestGame.Start("ru");

        Assert.Equal("Новые главы: среда", Localiz.GetUpdatesWeeklyLabel([2], oneLine: true));
        Assert.Equal("Новые главы:\nпонедельник и четверг", Localiz.GetUpdatesWeeklyLabel([0, 3], oneLine: false));
    }

    /// <summary>
    /// Two zeros after the separator are empty cents and go. The three in "Rp 15.000" are thousands
    /// and stay, as do the 99 pence. The rouble's sign and code become its short word, and null
    /// becomes an empty text.
    /// </summary>
    [Theory]
    [InlineData("149,00 ₽", "149 руб.")]
    [InlineData("RUB 1 490.00", "руб. 1 490")]
    [InlineData("£4.99", "£4.99")]
    [InlineData("$1,000.00", "$1,000")]
    [InlineData("Rp 15.000", "Rp 15.000")]
    [InlineData(null, "")]
    public void Prices_lose_empty_cents_and_nothing_else(string? price, string expected) =>
        Assert.Equal(expected, Localiz.ToRead(price));

    /// <summary>
    /// The amount takes over the currency's place, the separators and the number of decimals of the
    /// shown price: 241.5 beside "199 руб." is rounded to 242. It is passed as a double because an
    /// attribute can't hold a decimal.
    /// </summary>
    [Theory]
    [InlineData("$5.99", 8.98, "$8.98")]
    [InlineData("6,99 €", 1010.48, "1010,48 €")]
    [InlineData("199 руб.", 241.5, "242 руб.")]
    [InlineData("¥1 200", 1800, "¥1 800")]
    [InlineData("Rp 15.000", 22500, "Rp 22.500")]
    public void A_crossed_out_price_looks_like_the_one_beside_it(string shown, double amount, string expected) =>
        Assert.Equal(expected, Localiz.PriceLike(shown, (decimal)amount));

    /// <summary>
    /// What follows the leading number is cut off. Null stays null here.
    /// </summary>
    [Theory]
    [InlineData("12p3u4", "12")]
    [InlineData("12u4", "12")]
    [InlineData("", "")]
    [InlineData(null, null)]
    public void Reports_name_a_version_without_its_patches(string? version, string? expected) =>
        Assert.Equal(expected, Localiz.OptimizeBinVersionToAnalytics(version));

    /// <summary>
    /// The stored choice may be a language's name or its number, as with "11". One that is unknown,
    /// like Klingon or 99, is passed over for the device's language; be falls back to Russian and
    /// nl to English.
    /// </summary>
    [Theory]
    [InlineData("be", null, "Russian")]
    [InlineData("nl", null, "English")]
    [InlineData("ru", "Deutsch", "Deutsch")]
    [InlineData("ru", "11", "Ukrainian")]
    [InlineData("fr", "Klingon", "French")]
    [InlineData("fr", "99", "French")]
    public void The_players_choice_wins_over_the_device(string device, string? chosen, string expected)
    {
        using var game = TestGame.Start(device);
        if (chosen is not null) Preferences.SetText("VM_UiLanguage", chosen);
        // The choice has to be written before the restart, since the language is settled when the
        // game starts.
        Preferences.Flush();

        game.Restart();

        Assert.Equal(expected, Localiz.CurrentLanguage);
        Assert.Equal(CultureInfo.GetCultureInfo(LocalizController.CurrentLanguageCulterName).TwoLetterISOLanguageName, LocalizController.CurrentLanguageTag);
    }

    [Fact]
    public void Another_language_waits_for_the_next_start_and_can_be_taken_back()
    {
        using var game = TestGame.Start("it");

        Assert.True(LocalizController.SetLanguage(Language.Japanese));
        Assert.Equal("Avviso", Localiz.G("Warning"));
        game.Restart();
        Assert.Equal("ご確認ください", Localiz.G("Warning"));

        Assert.True(LocalizController.SetLanguage(Language.Italian));
        // False says that nothing is left to change: Japanese is the running language, so choosing
        // it again takes back the pending Italian.
        Assert.False(LocalizController.SetLanguage(Language.Japanese));
        game.Restart();
        Assert.Equal("ご確認ください", Localiz.G("Warning"));
    }
}
