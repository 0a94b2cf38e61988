/*
 * Checks in a temporary folder that WholeFile.Write replaces a file completely or not at all.
 */
namespace Veltrane.Model.Tests;

public sealed class WholeFileTests : IDisposable
{
    readonly string folder = Directory.CreateTempSubdirectory("whole").FullName;

    public void Dispose() => Directory.Delete(folder, recursive: true);

    [Fact]
    public void A_file_that_fails_half_way_leaves_the_old_one_and_nothing_beside_it()
    {
        var path = Path.Combine(folder, "deep", "file");
        // The folder "deep" does not exist yet, so Write has to create it.
        WholeFile.Write(path, static file => file.Write("old"u8));

        Assert.Throws<IOException>(() =>
            WholeFile.Write(
                path,
                static file =>
                {
                    // A byte goes out before the failure, so that a half-written file really
                    // exists and has to be cleaned up.
                    file.Write("n"u8);
                    throw new IOException("The disk is full");
                }
            )
        );

        Assert.Equal("old", File.ReadAllText(path));
        // Listing the whole folder also catches a leftover temporary file.
        Assert.Equal([path], Directory.GetFiles(Path.GetDirectoryName(path)!));
    }
}
