using System.Diagnostics;
using System.Globalization;

namespace Veltrane.Bench;

/// <summary>Packs a made-up content folder of 2,000 sources, then opens assets from it.</summary>
public sealed class PackAndOpen : AssetFigure
{
    const int Bundles = 40;
    const int FilesEach = 50;
    const int Openings = 1_000_000;

    public override void Measure(Figures figures)
    {
        var folder = Directory.CreateTempSubdirectory("veltrane-bench-").FullName;
        try
        {
            var content = Path.Combine(folder, "content");
            WriteSources(content);
            var packed = MeasurePacking(figures, content, Path.Combine(folder, "packed"));
            MeasureOpening(figures, folder, packed);
        }
        finally
        {
            ZVCAssetResourceManager.UnloadAllResources();
            AssetBundleManager.UnloadAllAndCleanup();
            AssetSource.Loader = null;
            Directory.Delete(folder, recursive: true);
        }
    }

    static string MeasurePacking(Figures figures, string content, string target)
    {
        var cold = Stopwatch.StartNew();
        var result = new Packer.ContentPacker(content, target, Utility.GetPlatformName()).Pack();
        figures.AtMost($"pack {Bundles * FilesEach:#,0} sources", cold.Elapsed.TotalSeconds, "s", 20);
        if (result.Findings.Count > 0)
        {
            throw new InvalidDataException(result.Findings[0].ToString());
        }

        var warm = Stopwatch.StartNew();
        new Packer.ContentPacker(content, target, Utility.GetPlatformName()).Pack();
        figures.AtMost("pack them again, nothing changed", warm.Elapsed.TotalSeconds, "s", 1);
        return result.Folder;
    }

    static void MeasureOpening(Figures figures, string folder, string packed)
    {
        Directory.Move(packed, Path.Combine(folder, "Assetbundles"));
        StartOptions.Current = new StartOptions { DataFolder = folder };
        AssetBundleManager.Initialize();
        while (!AssetBundleManager.IsAssetBundleManifestLoaded)
        {
            World.Step(0.01f);
        }

        ZVCAssetResourceManager.OpenResource<Layout>("BUNDLE_7", "Screen_0");
        OpenAgain();
        var garbage = GC.GetAllocatedBytesForCurrentThread();
        var watch = Stopwatch.StartNew();
        OpenAgain();
        figures.AtMost("open an asset that is loaded", watch.Elapsed.TotalNanoseconds / Openings / 1000, "us", 1);
        figures.AtMost("garbage of that", (GC.GetAllocatedBytesForCurrentThread() - garbage) / (double)Openings, "bytes", 0.01);
    }

    static void OpenAgain()
    {
        for (var i = 0; i < Openings; i++)
        {
            ZVCAssetResourceManager.OpenResource<Layout>("BUNDLE_7", "Screen_0");
            ZVCAssetResourceManager.CloseResource("BUNDLE_7", "Screen_0");
        }
    }

    /// <summary>As content is: three pictures for each layout, and tables beside them.</summary>
    static void WriteSources(string content)
    {
        for (var bundle = 0; bundle < Bundles; bundle++)
        {
            var pictures = Directory.CreateDirectory(Path.Combine(content, $"bundle_{bundle}")).FullName;
            var scripts = Directory.CreateDirectory(Path.Combine(content, "ab_script")).FullName;
            for (var i = 0; i < FilesEach; i++)
            {
                var (path, text) = (i % 5) switch
                {
                    0 => (Path.Combine(pictures, $"SCREEN_{i}.xml"), Layout(bundle, i)),
                    4 => (Path.Combine(scripts, $"LUA_TABLE_{bundle}_{i}.lua"), Table()),
                    _ => (Path.Combine(pictures, $"PICTURE_{i}.svg"), Picture(i)),
                };
                File.WriteAllText(path, text);
            }
        }
    }

    static string Layout(int bundle, int i) =>
        string.Create(
            CultureInfo.InvariantCulture,
            $"<Object name=\"SCREEN\">{string.Concat(Enumerable.Range(0, 40).Select(row => $"<Object name=\"Row{row}\" pos=\"0 {row * 20}\"><Image Sprite=\"bundle_{(bundle + i) % Bundles}@PICTURE_1\"/></Object>"))}</Object>"
        );

    static string Table() =>
        $"ROWS = {{\n{string.Concat(Enumerable.Range(1, 300).Select(static row => $"{{ m_ID = {row}, m_Name = \"ROW_{row}\" }},\n"))}}}";

    static string Picture(int i) =>
        $"<svg xmlns=\"http://www.w3.org/2000/svg\" width=\"96\" height=\"96\" data-density=\"2\"><path d=\"M8 8L{i + 20} 80L88 {i + 8}Z\"/><circle cx=\"48\" cy=\"48\" r=\"{i % 40 + 1}\"/></svg>";
}
