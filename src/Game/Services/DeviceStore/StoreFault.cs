namespace Velmora.Game.Services.DeviceStore;

/// <summary>What a store can be told to do to its customers.</summary>
public enum StoreFault
{
    None,

    /// <summary>It doesn't open.</summary>
    Closed,

    /// <summary>The payment doesn't go through.</summary>
    Refuses,

    /// <summary>Each payment is reported two times.</summary>
    SaysTwice,

    /// <summary>The money is taken, and the game hears of it at its next start.</summary>
    SaysLater,
}
