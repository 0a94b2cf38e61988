/*
 * Packs a few assets into a zip in memory, opens it through ZipBundleLoader and checks lookup by
 * name and type, what outlives unloading, and damaged input. Open builds the same four entries for
 * each test that needs a bundle, and Face is the picture that is written and compared after
 * reading.
 */
using System.IO.Compression;
using System.Numerics;
using System.Text;

namespace Veltrane.Engine.Tests;

public sealed class ZipBundleTests
{
    /// <summary>
    /// Two pixels of four bytes each. Border, density and repeat are set so that their loss in the
    /// file would be noticed.
    /// </summary>
    static readonly Sprite Face = new(new Texture(2, 1, [1, 2, 3, 4, 5, 6, 7, 8], "FACE") { Repeat = true }, new Rect(0, 0, 2, 1))
    {
        Border = new Vector4(1, 0, 0, 0),
        Density = 2,
    };

    [Fact]
    public void Assets_are_found_by_bare_name_and_wanted_type()
    {
        var bundle = Open()!;

        // Folder, extension and case do not matter for the lookup. NOTES.V2 shows that a dot
        // within a name is kept.
        Assert.True(bundle.Contains("folder/face.png"));
        Assert.False(bundle.Contains("nose"));
        Assert.Equal("local x", Encoding.UTF8.GetString(bundle.Load<byte[]>("LUA_DATA")!));
        Assert.Equal([7], bundle.Load<byte[]>("NOTES.V2.bytes"));
        Assert.Equal("SCREEN", bundle.Load<Layout>("screen")!.Create().Name);
        // A name that exists under another type gives null, not an exception.
        Assert.Null(bundle.Load<Sprite>("SCREEN"));
        Assert.Null(bundle.Load<Layout>("FACE"));
        Assert.Null(bundle.Load<byte[]>("FACE"));

        var face = bundle.Load<Sprite>("FACE")!;
        Assert.Equal((Face.Border, Face.Density, true), (face.Border, face.Density, face.Texture.Repeat));
        Assert.Equal(Face.Texture.Pixels, face.Texture.Pixels);
    }

    [Fact]
    public async Task What_was_loaded_outlives_the_bundle()
    {
        var bundle = Open()!;
        var request = bundle.LoadAsync("FACE", typeof(Sprite));
        while (!request.IsDone)
        {
            await Task.Yield();
        }

        // The asynchronous and the direct load share one instance.
        Assert.Same(request.Result, bundle.Load<Sprite>("FACE"));
        bundle.Unload();

        Assert.Equal(8, ((Sprite)request.Result!).Texture.Pixels!.Length);
        Assert.Null(bundle.Load<Sprite>("FACE"));
        Assert.False(bundle.Contains("FACE"));
    }

    [Fact]
    public void A_picture_that_breaks_off_is_clear_and_has_the_files_checked()
    {
        // The flag is static, so it is cleared before the damaged read.
        ZipBundleLoader.HasMetDamage = false;
        var sprite = PictureFile.Read(new AssetFile("faces", "FACE", "FACE", PictureFile.Write(Face).AsMemory(..^6)))!;

        // Without its last 6 bytes the picture has no usable pixels, and it comes out wholly clear
        // at its full size.
        Assert.Equal(new byte[8], sprite.Texture.Pixels);
        Assert.True(ZipBundleLoader.HasMetDamage);
    }

    [Fact]
    public void A_stream_that_is_no_bundle_gives_none() => Assert.Null(new ZipBundleLoader().Load(new MemoryStream(new byte[300])));

    static IBundle? Open()
    {
        var stream = new MemoryStream();
        // The zip's directory is written when the archive is disposed, so this block must end
        // before the stream is loaded; leaveOpen keeps the stream usable.
        using (var zip = new ZipArchive(stream, ZipArchiveMode.Create, leaveOpen: true))
        {
            Add(zip, "LUA_DATA.bytes", Encoding.UTF8.GetBytes("local x"));
            Add(zip, "NOTES.V2.bytes", [7]);
            Add(zip, "screens/SCREEN.xml", Encoding.UTF8.GetBytes("<Object name=\"SCREEN\"/>"));
            Add(zip, "FACE" + PictureFile.Extension, PictureFile.Write(Face));
        }

        return new ZipBundleLoader().Load(stream);
    }

    static void Add(ZipArchive zip, string name, byte[] data)
    {
        // An archive being created allows one open entry at a time, so this one is closed before
        // the next.
        using var entry = zip.CreateEntry(name).Open();
        entry.Write(data);
    }
}
