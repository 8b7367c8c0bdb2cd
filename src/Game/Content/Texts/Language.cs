namespace Velmora.Game.Content.Texts;

/// <summary>The languages of the interface. The names also name the languages of books.</summary>
public enum Language
{
    Russian = 0,
    English = 1,
    Deutsch = 2,
    French = 3,
    Spanish = 4,
    Polish = 5,
    Portuguese = 6,
    Turkish = 7,
    Japanese = 8,
    Italian = 9,
    Indonesian = 10,
    Ukrainian = 11,
}
