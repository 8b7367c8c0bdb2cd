namespace Velmora.Backend.Bundles;

/// <param name="Unkept">The contents, when the disk has no room for the file.</param>
internal sealed record BuiltBundle(string File, byte[]? Unkept = null);
