/*
 * Checks that a masked bundle file reads back as its original bytes, whether its path is a plain
 * one or leads into a package. The test masks a copy of repeatable random bytes, writes it to a
 * temporary folder and opens it under three paths; the nested Package maps the two packaged ones
 * back to that folder.
 */
namespace Veltrane.Client.Tests;

public sealed class BundleStreamTests : IDisposable
{
    readonly string folder = Directory.CreateTempSubdirectory("veltrane-").FullName;

    public void Dispose()
    {
        ZVCPatchUtility.PackagedFiles = null;
        Directory.Delete(folder, recursive: true);
    }

    [Theory]
    [InlineData(100, 0, 200)]
    [InlineData(1000, 200, 100)]
    [InlineData(1000, 212, 50)]
    [InlineData(1000, 0, 1000)]
    public void A_file_reads_as_if_its_head_were_not_masked_wherever_it_lies(int length, int position, int count)
    {
        var original = new byte[length];
        new Random(1).NextBytes(original);
        var masked = (byte[])original.Clone();
        var path = Path.Combine(folder, "Some_Bundle.kor");
        // Masked under another folder, letter case and extension than it is opened with, so the
        // result must depend on none of them.
        BundleHead.Mask(masked, masked.Length, "elsewhere/some_bundle.jpn");
        File.WriteAllBytes(path, masked);
        Assert.NotEqual(original, masked);
        ZVCPatchUtility.PackagedFiles = new Package(folder);

        foreach (var place in (string[])[path, "jar:file:///base.apk!/ASSETS/Some_Bundle.kor", "VT_OBB_FILE/Some_Bundle.kor"])
        {
            using var stream = AssetBundleManager.OpenCryptoBundleFileStream(place);
            var bytes = new byte[count + 1];
            // The second round seeks back and reads again, so the first read must leave nothing
            // behind that spoils the next.
            for (var again = 0; again < 2; again++)
            {
                stream.Seek(position, SeekOrigin.Begin);
                // Filling from index 1 shows whether the offset is honoured. With length 100 and
                // count 200 the read has to return 100.
                var read = stream.Read(bytes, 1, count);
                Assert.Equal(original[position..Math.Min(length, position + count)], bytes[1..(read + 1)]);
            }
        }
    }

    /// <summary>A phone's package, with its files in a folder.</summary>
    sealed class Package(string folder) : IPackagedFiles
    {
        public bool IsArchiveOpen => true;

        public bool IsInside(string path) =>
            path.StartsWith("jar:", StringComparison.Ordinal) || path.StartsWith("VT_OBB_FILE/", StringComparison.Ordinal);

        public bool Exists(string path) => File.Exists(PathOf(path));

        public long Size(string path) => new FileInfo(PathOf(path)).Length;

        public Stream Open(string path) => File.OpenRead(PathOf(path));

        /// <summary>
        /// Expects a path that IsInside accepts; any other would lose its first 12 characters.
        /// </summary>
        string PathOf(string path) =>
            Path.Combine(
                folder,
                path.StartsWith("jar:", StringComparison.Ordinal)
                    ? ZVCAssetbundleInnerStream.GetJarRelativePath(path)
                    : path["VT_OBB_FILE/".Length..]
            );
    }
}
