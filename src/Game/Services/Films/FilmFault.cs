namespace Velmora.Game.Services.Films;

/// <summary>What a network can be told to fail at.</summary>
public enum FilmFault { None, Starting, Loading, Showing }
