/*
 * Checks how files are found in and unpacked from the expansion archives "main" and "patch". Write
 * creates small zip files at the path where the archives are looked for, and ZVCObbUtil.Init has
 * to follow before an entry can be found. Storage root and data folder are the same temporary
 * folder, which Dispose deletes.
 */
using System.IO.Compression;

namespace Veltrane.Client.Tests;

public sealed class ExpansionArchiveTests : IDisposable
{
    readonly string folder = Directory.CreateTempSubdirectory("veltrane-").FullName;

    public ExpansionArchiveTests() => (ZVCObbUtil.StorageRoots, StartOptions.Current) = ([folder], new() { DataFolder = folder });

    public void Dispose()
    {
        // The archives are closed first, because Windows does not delete a file that is still
        // open.
        ZVCObbUtil.Close();
        (ZVCObbUtil.StorageRoots, ZVCPatchUtility.PackagedFiles, StartOptions.Current) = ([], null, new());
        Directory.Delete(folder, recursive: true);
    }

    [Fact]
    public void The_main_archive_goes_first_and_no_entry_is_unpacked_outside_the_bundles()
    {
        Write("main", ("both", 1), ("../out", 2));
        Write("patch", ("both", 3), ("late/one", 4));
        // Before Init no archive is open, so even a path of the right form does not count.
        Assert.False(ZVCObbUtil.IsOBBPath("VT_OBB_FILE/both"));

        ZVCObbUtil.Init();
        ZVCObbUtil.ExtractFile("late/one");
        ZVCObbUtil.ExtractFile("../out");

        // Both archives have "both", with 1 in main and 3 in patch; the 1 shows that main wins.
        Assert.Equal([1], ZVCObbUtil.GetEntryBufferByFullPath("VT_OBB_FILE/both"));
        Assert.Equal(1, ZVCPatchUtility.FileSize(ZVCPatchUtility.GetInnerAssetPath("late/one")));
        Assert.False(ZVCPatchUtility.IsFileExists(ZVCPatchUtility.GetInnerAssetPath("none")));
        Assert.Equal([4], File.ReadAllBytes(AssetBundleManager.GetStreamingAssetsPath() + "late/one"));
        Assert.False(File.Exists(Path.Combine(folder, "out")));
    }

    [Fact]
    public void A_damaged_archive_leaves_the_other_one_usable()
    {
        File.WriteAllText(PathOf("main"), "no archive");
        Write("patch", ("one", 4));

        ZVCObbUtil.Init();

        Assert.Equal(ZVCObbUtil.OBB_TYPE.patch, ZVCObbUtil.GetObbType("one"));
    }

    string PathOf(string type) =>
        $"{Directory.CreateDirectory($"{folder}/Android/obb/com.veltrane.game").FullName}/{type}.0.com.veltrane.game.obb";

    void Write(string type, params (string Name, byte Data)[] entries)
    {
        using var zip = ZipFile.Open(PathOf(type), ZipArchiveMode.Create);
        foreach (var (name, data) in entries)
        {
            // The entry is closed at the end of each round, since a zip being created allows only
            // one open entry at a time.
            using var entry = zip.CreateEntry(name).Open();
            entry.WriteByte(data);
        }
    }
}
