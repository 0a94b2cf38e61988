namespace Veltrane.Packer;

/// <summary>
/// Which bundles have to be loaded with a bundle, following from the names in its layouts and materials. Copies for a language are no
/// part of it: players of other languages have none.
/// </summary>
public static class DependencyGraph
{
    public static AssetBundleManifest Make(ContentTree content, IEnumerable<string> bundles)
    {
        var direct = content
            .Bundles.GroupBy(static bundle => BundleNames.WithoutVariant(bundle.Key), static bundle => bundle.Value)
            .ToDictionary(
                static group => group.Key,
                static group => group.SelectMany(static files => files).SelectMany(static file => file.Facts.NeededBundles).ToHashSet()
            );
        return new AssetBundleManifest(
            bundles.Select(name => KeyValuePair.Create(name, AllNeededBy(BundleNames.WithoutVariant(name), direct)))
        );
    }

    static string[] AllNeededBy(string bundle, Dictionary<string, HashSet<string>> direct)
    {
        var found = new SortedSet<string>(StringComparer.Ordinal);
        var open = new Queue<string>([bundle]);
        while (open.TryDequeue(out var next))
        {
            foreach (var needed in direct.GetValueOrDefault(next) ?? [])
            {
                if (needed != bundle && direct.ContainsKey(needed) && found.Add(needed))
                {
                    open.Enqueue(needed);
                }
            }
        }

        return [.. found];
    }
}
