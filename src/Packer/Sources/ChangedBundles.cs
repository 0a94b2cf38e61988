/*
 * Compares the digests of the last run with those in the content tree, then follows needs between
 * bundles backwards to find what to check again. The tree's LookInto has to run first, since until
 * then a file's digest is empty and it names no needed bundles.
 */
namespace Veltrane.Packer;

/// <summary>Reading all layouts takes longer than all else, and a change concerns few: its own bundle, and those that need it.</summary>
static class ChangedBundles
{
    /// <returns>Null where all have to be checked.</returns>
    public static IReadOnlySet<string>? Since(IReadOnlyDictionary<string, PackState.SeenSource> last, ContentTree content)
    {
        var now = content.Files.ToDictionary(static file => file.Path, static file => file.Facts.Digest);
        // A new file has no last digest, so it differs too; deleted files are found only by the
        // second list.
        var changed = now.Where(file => last.GetValueOrDefault(file.Key)?.Facts.Digest != file.Value)
            .Select(static file => file.Key)
            .Concat(last.Keys.Except(now.Keys))
            .ToList();
        // Variants and language copies count as their original: "ui_loc.ko" becomes "ui".
        return last.Count == 0 || changed.Exists(Drawings.IsSource)
            ? null
            : WithDependents(content, changed.Select(static path => BundleNames.Own(ContentFolder.BundleOf(Path.GetDirectoryName(path)!))));
    }

    static HashSet<string> WithDependents(ContentTree content, IEnumerable<string> changed)
    {
        var needs = content
            .Bundles.GroupBy(static bundle => BundleNames.Own(bundle.Key), static bundle => bundle.Value)
            .ToDictionary(
                static group => group.Key,
                static group => group.SelectMany(static files => files).SelectMany(static file => file.Facts.NeededBundles).ToHashSet()
            );
        var found = changed.ToHashSet();
        var open = new Queue<string>(found);
        while (open.TryDequeue(out var next))
        {
            // Add is false for a bundle already found, so each is queued once and circular needs
            // come to an end. If b needs a and c needs b, a change in a yields all three.
            foreach (var (dependent, _) in needs.Where(bundle => bundle.Value.Contains(next) && found.Add(bundle.Key)))
            {
                open.Enqueue(dependent);
            }
        }

        return found;
    }
}
