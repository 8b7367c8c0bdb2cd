namespace Velmora.Engine.Testing;

/// <summary>The game did not do what a test's player expected. The message says what was on the screen instead.</summary>
public sealed class StageException(string message) : Exception(message);
