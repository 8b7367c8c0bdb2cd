namespace Velmora.Engine.Texts;

/// <summary>Which form of a word stands beside a number.</summary>
public static class Plural
{
    /// <param name="language">Two letters, as in "pl".</param>
    /// <returns>0 for the form of one, 1 for that of a few, which most languages don't have, and 2 for that of many.</returns>
    public static int FormOf(int number, string language)
    {
        if (number == 1 || (language is "ru" or "uk" && number % 10 == 1 && number % 100 != 11)) return 0;
        return language is "ru" or "uk" or "pl" && number % 10 is >= 2 and <= 4 && number % 100 is not (>= 12 and <= 14) ? 1 : 2;
    }
}
