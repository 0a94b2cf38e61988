using System.Text.Json;
using System.Text.Json.Serialization;

namespace Veltrane.Model;

/// <summary>All bundles of a platform, and which others each needs. It lies as an asset in the bundle named after the platform.</summary>
public sealed class AssetBundleManifest
{
    public const string AssetName = "AssetBundleManifest";
    public const string Extension = ".manifest";

    readonly SortedDictionary<string, string[]> dependencies;

    /// <param name="dependencies">For each bundle, with its variant, the names of all it needs directly or indirectly.</param>
    public AssetBundleManifest(IEnumerable<KeyValuePair<string, string[]>> dependencies) =>
        this.dependencies = new(dependencies.ToDictionary(), StringComparer.Ordinal);

    public string[] GetAllAssetBundles() => [.. dependencies.Keys];

    public string[] GetAllAssetBundlesWithVariant() => [.. dependencies.Keys.Where(static name => name.Contains('.'))];

    public string[] GetAllDependencies(string assetBundleName) => dependencies.GetValueOrDefault(assetBundleName) ?? [];

    public static AssetBundleManifest Read(ReadOnlySpan<byte> json) =>
        new(JsonSerializer.Deserialize(json, AssetBundleManifestJson.Default.DictionaryStringStringArray) ?? []);

    public byte[] Write() =>
        JsonSerializer.SerializeToUtf8Bytes(new(dependencies), AssetBundleManifestJson.Default.DictionaryStringStringArray);
}

[JsonSerializable(typeof(Dictionary<string, string[]>))]
sealed partial class AssetBundleManifestJson : JsonSerializerContext;
