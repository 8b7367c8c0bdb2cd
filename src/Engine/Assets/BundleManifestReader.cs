using System.Text.Json.Serialization;

namespace Velmora.Engine.Assets;

/// <summary>Written while building: the first bundle is opened while the game starts, and looking at the types then would hold it up.</summary>
[JsonSourceGenerationOptions(PropertyNameCaseInsensitive = true)]
[JsonSerializable(typeof(BundleManifest))]
internal sealed partial class BundleManifestReader : JsonSerializerContext;
