namespace Veltrane.Client.Tests;

public sealed class BundleStreamTests : IDisposable
{
    readonly string folder = Directory.CreateTempSubdirectory("veltrane-").FullName;

    public void Dispose() => Directory.Delete(folder, recursive: true);

    [Theory]
    [InlineData(100, 0, 200)]
    [InlineData(1000, 200, 100)]
    [InlineData(1000, 212, 50)]
    [InlineData(1000, 0, 1000)]
    public void A_file_reads_as_if_its_head_were_not_masked(int length, int position, int count)
    {
        var original = new byte[length];
        new Random(1).NextBytes(original);
        var masked = (byte[])original.Clone();
        var path = Path.Combine(folder, "Some_Bundle.kor");
        BundleHead.Mask(masked, masked.Length, "elsewhere/some_bundle.jpn");
        File.WriteAllBytes(path, masked);
        Assert.NotEqual(original, masked);

        using var stream = AssetBundleManager.OpenCryptoBundleFileStream(path);
        var bytes = new byte[count + 1];
        for (var again = 0; again < 2; again++)
        {
            stream.Seek(position, SeekOrigin.Begin);
            var read = stream.Read(bytes, 1, count);
            Assert.Equal(original[position..Math.Min(length, position + count)], bytes[1..(read + 1)]);
        }
    }
}
