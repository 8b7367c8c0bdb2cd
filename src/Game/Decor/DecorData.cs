namespace Velmora.Game.Decor;

/// <summary>The rooms' part of the server configuration: by what prices are multiplied.</summary>
public sealed class DecorData
{
    public float CharacterPriceCoefficient = 1;
    public float DecorPriceCoefficient = 1;
}
