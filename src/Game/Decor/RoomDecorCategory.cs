namespace Velmora.Game.Decor;

public enum RoomDecorCategory
{
    None = -1,
    Floor = 0,
    Wall = 1,
    Curtains = 2,
    Carpet = 3,
    Picture = 4,
    Plant = 5,
    Table = 6,
    TableLight = 7,
    Sofa = 8,
    Armchair = 9,
    Vase = 10,
    WallClock = 11,
    Cupboard = 12,
    CoffeeTable = 13,
    LightStand = 14,
    CeilingLight = 15,

    /// <summary>Groups the three characters below; holds no items of its own.</summary>
    Characters = 16,

    CharacterMarcella = 17,
    CharacterLorenzo = 18,
    CharacterRiccardo = 19,
}
