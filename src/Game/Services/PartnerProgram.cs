namespace Velmora.Game.Services;

public static class PartnerProgram
{
    /// <summary>Null where the programme doesn't exist, as on the desktop.</summary>
    public static IPartnerProgram? Service { get; set; }
}
