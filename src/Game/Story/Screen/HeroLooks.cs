namespace Velmora.Game.Story.Screen;

/// <summary>What the reader has chosen for the hero; each a number from 0 on.</summary>
/// <param name="Outfit">Clothes to try on; null for those that the story has put on.</param>
internal readonly record struct HeroLooks(int Gender, int Race, int Hair, int Clothes, int? Outfit = null)
{
    public HeroLooks With(ChooseLookModeE step, int choice) => step switch
    {
        ChooseLookModeE.Gender => this with { Gender = choice },
        ChooseLookModeE.Race => this with { Race = choice },
        ChooseLookModeE.Hair => this with { Hair = choice },
        ChooseLookModeE.Clothes => this with { Clothes = choice },
        _ => this,
    };
}
