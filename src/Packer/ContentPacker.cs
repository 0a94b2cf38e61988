using System.Security.Cryptography;

namespace Veltrane.Packer;

/// <summary>Turns the content folder into the files that players download. What has not changed is neither read nor written.</summary>
public sealed class ContentPacker(string contentFolder, string outFolder, string platform)
{
    const string ScriptBundle = "ab_script";

    readonly Release release = new(Path.Combine(outFolder, platform));
    readonly string statePath = Path.Combine(outFolder, ".packed", platform + ".json");

    /// <summary>Where there are mistakes, nothing is written: what players have goes on working.</summary>
    public PackResult Pack()
    {
        ZVMLua.Source = new ScriptTexts { Form = ScriptForm.Packed };
        var state = PackState.Load(statePath, PackStamp.Make());
        var content = ContentTree.Read(contentFolder);
        var last = state.Sources;
        var hasChanged = Look(content, state);
        if (!hasChanged && release.IsComplete(state))
        {
            return Result(state, 0);
        }

        var code = PackStamp.OfCode();
        var checkedContent = new CheckedContent(content, state.CheckedBy == code ? ChangedBundles.Since(last, content) : null);
        var findings = ContentCheck.Run(checkedContent);
        if (findings.Count > 0)
        {
            return new PackResult("", 0, 0, findings);
        }

        var files = Plan(checkedContent);
        var isSame = files.Count == state.Files.Count && files.All(file => state.Files.GetValueOrDefault(file.Name)?.Key == file.Key);
        var written = isSame && release.IsComplete(state) ? 0 : Write(files, state);
        state.CheckedBy = code;
        state.Save(statePath);
        return Result(state, written);
    }

    PackResult Result(PackState state, int written) => new(release.FolderOf(state.Version), state.Files.Count, written, []);

    /// <summary>Reads the sources that are new or changed; true where there is any difference to the last run.</summary>
    static bool Look(ContentTree content, PackState state)
    {
        var known = 0;
        foreach (var file in content.Files)
        {
            if (state.Sources.TryGetValue(file.Path, out var seen) && seen.Length == file.Length && seen.Changed == file.Changed)
            {
                file.Facts = seen.Facts;
                known++;
            }
        }

        if (known == content.Files.Count && known == state.Sources.Count)
        {
            return false;
        }

        content.LookInto();
        state.Sources = content.Files.ToDictionary(
            static file => file.Path,
            static file => new PackState.SeenSource(file.Length, file.Changed, file.Facts)
        );
        return true;
    }

    int Write(List<PackedFile> files, PackState state)
    {
        var next = release.Prepare();
        var present = release.FolderOf(state.Version);
        var written = 0;
        var results = new PackState.WrittenFile[files.Count];
        Parallel.For(
            0,
            files.Count,
            i =>
            {
                var file = files[i];
                var target = Path.Combine(next, file.Name);
                Directory.CreateDirectory(Path.GetDirectoryName(target)!);
                if (
                    state.Files.TryGetValue(file.Name, out var known)
                    && known.Key == file.Key
                    && TryCopy(Path.Combine(present, file.Name), target, known.Size)
                )
                {
                    results[i] = known;
                    return;
                }

                var data = file.Make();
                File.WriteAllBytes(target, data);
                results[i] = new PackState.WrittenFile(file.Key, Convert.ToHexStringLower(MD5.HashData(data)), data.Length);
                Interlocked.Increment(ref written);
            }
        );

        var previous = state.Version;
        state.Files = files.Zip(results).ToDictionary(static pair => pair.First.Name, static pair => pair.Second);
        state.Version = Release.VersionOf(state);
        release.Publish(state, previous);
        return written;
    }

    static bool TryCopy(string from, string to, long size)
    {
        if (new FileInfo(from) is not { Exists: true } file || file.Length != size)
        {
            return false;
        }

        file.CopyTo(to, overwrite: true);
        return true;
    }

    List<PackedFile> Plan(CheckedContent checkedContent)
    {
        var content = checkedContent.Tree;
        var bundles = content.Bundles.ToDictionary(
            static bundle => bundle.Key,
            static bundle => bundle.Value.Select(BundleEntries.Of).ToList()
        );
        Add(bundles, TextTable.Bundle, TextTable.Entries(content));
        Add(bundles, PatchScene.Bundle, [PatchStrings.Entry(content)]);
        Add(bundles, AnimationTable.Bundle, [ScriptEntries.Compiled(AnimationTable.Name, AnimationTable.Write(checkedContent))]);
        Add(bundles, ScriptBundle, [ScriptEntries.Compiled(StoryTable.Name, checkedContent.Stories)]);
        Add(bundles, ScriptBundle, [ScriptEntries.Compiled(ThemeTable.Name, checkedContent.Themes)]);
        Add(bundles, ScriptBundle, [ScriptEntries.Text(FileList.Name, FileList.Write(content))]);

        var manifest = DependencyGraph.Make(content, bundles.Keys).Write();
        var manifestEntry = new PackedEntry(
            AssetBundleManifest.AssetName + AssetBundleManifest.Extension,
            Convert.ToHexStringLower(MD5.HashData(manifest)),
            () => manifest
        );
        return
        [
            .. bundles.Select(static bundle => PackedFile.Bundle(bundle.Key, bundle.Value)),
            PackedFile.Bundle(platform, [manifestEntry]),
            .. content.Raw.Select(PackedFile.Raw),
        ];
    }

    static void Add(Dictionary<string, List<PackedEntry>> bundles, string name, IEnumerable<PackedEntry> entries)
    {
        if (!bundles.TryGetValue(name, out var known))
        {
            bundles.Add(name, known = []);
        }

        known.AddRange(entries);
    }
}
