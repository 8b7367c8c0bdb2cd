/*
 * Turns a character, an emotion and the hero's looks into the sprites that are laid over each
 * other. Of builds a name for each layer from the book's metadata and the story's variables, with
 * substitutes for a missing face or outfit, and Existing loads what those names lead to. No result
 * is kept, so each call follows the book that is current, whose metadata must be loaded by then.
 */
using System.Globalization;

namespace Velmora.Game.Story.Screen;

/// <summary>Which pictures, laid over each other, make a character.</summary>
internal sealed class CharacterLayers(BundlesController content, AJFlowPlayer story, Func<List<string>> races)
{
    private static readonly string[] NumberedClothes = ["0", "1", "2", "3", "4"];

    private AJLinkerMeta Meta => content.Meta!;

    /// <summary>The bottom one first. A picture that is missing is left out.</summary>
    public List<Sprite> Of(AJMetaCharacterData character, EChEmotion emotion, HeroLooks looks)
    {
        var key = character.BaseNameInAtlas!;
        // Such a character is a single finished picture, so emotion, clothes and hair play no
        // part.
        if (key.Contains("Sec_", StringComparison.Ordinal)) return Existing("", [key]);

        var isHero = key == AJMetaCharacterData.Hero;
        // An outfit given in the looks wins over the one stored in the story's variable.
        var clothes = looks.Outfit ?? story.GetVariableValueByName("Clothes." + character.ClothesVariableName);
        // An index outside the list, or an empty name, leaves the race out of the picture names.
        var race = isHero ? races().ElementAtOrDefault(looks.Race) is { Length: > 0 } name ? name + "_" : "" : "";
        var prefix = Meta.SpritePrefix + (isHero && Meta.MainHeroHasDifferentGenders ? looks.Gender == 0 ? "MainMale" : "MainFemale" : key) + "_";

        // The part before the underscore names the face; BookSkin.EmotionPlate takes the part
        // after it as a colour.
        var face = $"{race}Emotions_{emotion.ToString().Split('_')[0]}";
        if (!content.IsCharacterSpriteExist(prefix + face)) face = race + "Emotions_Standart";
        // With the wardrobe on, the hero's outfit number is itself the picture's name, and no
        // substitute is sought.
        var dress = isHero && Meta.WardrobeEnabled ? Number(clothes) : Clothes(prefix, clothes, ClothesNames(isHero, looks.Clothes));
        var hair = isHero ? Hair(race, clothes, looks.Hair) : null;
        var weapon = Meta.ExceptionsWeaponLayer && clothes is 0 or 2 && content.IsCharacterSpriteExist(prefix + "Weapon") ? "Weapon" : null;

        return Existing(prefix, IsIn(Settings.HairFirstBooks)
            ? [race + "Base", hair, face, dress, weapon]
            : [race + "Base", face, dress, hair, weapon]);
    }

    /// <summary>
    /// Null stands for no hair layer. The looks count from 0 and the pictures from 1, so hair 0
    /// without a race gives "Hair1".
    /// </summary>
    private string? Hair(string race, int clothes, int hair)
    {
        if (Meta.CustomHairCount <= 0) return Meta.MainHeroHasSplittedHairSprite ? race + "Hair" : null;
        // The first outfit comes with a hat that hides it.
        return clothes == 0 && Meta.FirstClothesIsWithHat ? null : $"{race}Hair{Number(hair + 1)}";
    }

    /// <summary>The outfit's picture, or that of the nearest one that has any.</summary>
    private string? Clothes(string prefix, int wanted, IReadOnlyList<string> names)
    {
        if (Find(wanted) is { } own) return own;
        // The search runs upward from here and takes the first hit. With five names, outfit 3 and
        // variant 1 it tries 2, 3 and 4; outfit 2 starts at 0. A start past the end leaves nothing
        // to try, as the count is kept from going below 0.
        var first = Meta.UndefinedClothesFuncVariant == 1 && wanted > 0 && wanted != 2 ? wanted - 1 : 0;
        var other = Enumerable.Range(first, Math.Max(0, names.Count - first)).Select(Find).FirstOrDefault(name => name is not null);
        if (other is null) Log.Error($"[CharacterLayers] {prefix}{wanted}: there are no clothes.");
        return other;

        string? Find(int index) => content.IsCharacterClothesExist(prefix, index, names) is { Length: > 0 } name ? name : null;
    }

    private IReadOnlyList<string> ClothesNames(bool isHero, int custom)
    {
        // Copied in both cases, because entries are overwritten below and neither the book's list
        // nor the shared defaults may change.
        string[] names = Meta.ClothesSpriteNames.Count > 1 ? [.. Meta.ClothesSpriteNames] : [.. NumberedClothes];
        if (!isHero || Meta.CustomClothesCount <= 0) return names;
        if (!IsIn(Settings.LegacyBooksA)) names[0] = Number(custom);
        else
        {
            // Custom clothes 1 give "Standart2" for outfit 0 and "Standart2_Blood" for outfit 3.
            names[0] = $"Standart{Number(custom + 1)}";
            if (names.Length > 3) names[3] = names[0] + "_Blood";
        }

        return names;
    }

    private List<Sprite> Existing(string prefix, IEnumerable<string?> layers)
    {
        // A null layer is one that isn't wanted and drops out silently; a named layer without a
        // picture is logged.
        var found = new List<Sprite>();
        foreach (var layer in layers.OfType<string>())
        {
            if (content.GetCharacterSprite(prefix + layer) is { } sprite) found.Add(sprite);
            else Log.Warning($"[CharacterLayers] There is no picture \"{prefix}{layer}\".");
        }

        return found;
    }

    private bool IsIn(string[] books) => books.Contains(content.CurrentBookUID);

    private static string Number(int value) => value.ToString(CultureInfo.InvariantCulture);
}
