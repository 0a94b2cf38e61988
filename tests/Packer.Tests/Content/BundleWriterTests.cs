/*
 * Packs the content folder "kit" into memory, opens the bytes as a bundle and builds a popup from
 * it. The constructor sets up component types and the log, and Dispose undoes the shared state:
 * log handler, asset loader and world.
 */
namespace Veltrane.Packer.Tests;

public sealed class BundleWriterTests : IDisposable
{
    readonly List<string> complaints = [];

    public BundleWriterTests()
    {
        ComponentTypes.AddHome(typeof(Client.StartOptions).Assembly);
        World.Reset();
        ComponentTypes.AddHome(typeof(Client.StartOptions).Assembly);
        EngineLog.Logged += Note;
    }

    public void Dispose()
    {
        EngineLog.Logged -= Note;
        AssetSource.Loader = null;
        World.Reset();
    }

    [Fact]
    public void A_packed_folder_opens_as_a_bundle_and_packs_the_same_twice()
    {
        var packed = Pack();
        var kit = new ZipBundleLoader().Load(new MemoryStream(packed))!;
        // The bundle's name is ignored, since whatever the popup refers to has to come from this
        // one bundle.
        AssetSource.Loader = (_, asset, type) => type == typeof(Sprite) ? kit.Load<Sprite>(asset) : kit.Load<Layout>(asset);

        var popup = kit.Load<Layout>("POPUP")!.Create();

        Assert.Equal("ICON_CLOSE", popup.Find("Close/Icon")!.GetComponent<Image>()!.Sprite!.Name);
        // Parts that cannot be built may only show in the log, so a single message fails the test.
        Assert.Empty(complaints);
        Assert.Equal(packed, Pack());
    }

    static byte[] Pack()
    {
        var stream = new MemoryStream();
        BundleWriter.Write(Path.Combine(ContentFolder.FindRepository(AppContext.BaseDirectory), "content", "kit"), "kit", stream);
        return stream.ToArray();
    }

    void Note(string message, string stack, EngineLogType type) => complaints.Add(message);
}
