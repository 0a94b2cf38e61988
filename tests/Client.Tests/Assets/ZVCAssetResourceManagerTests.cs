/*
 * Exercises the resource manager against real bundle files: sharing and counting of records,
 * loading over frames, instances, and localised copies. Each test adds its bundles to a
 * BundleFolder, calls Start, opens resources or instances, and where loading is spread out steps
 * frames until the manager reports its end. Two counts matter throughout: a record counts its
 * openers, and a bundle counts the references held on it. The managers are static, so disposing
 * the folder is what separates one test from the next.
 */
using System.Text;

namespace Veltrane.Client.Tests;

public sealed class ZVCAssetResourceManagerTests : IDisposable
{
    const string Screen = "<Object name=\"SCREEN\" pos=\"5 6\"><Object name=\"Button\"/></Object>";

    readonly BundleFolder folder = new();

    public void Dispose() => folder.Dispose();

    /// <summary>
    /// Names match whatever their letter case, so both calls give one record. That record counts
    /// two openers but holds a single reference on the bundle. CloseResource returns the openers
    /// left: 1, then 0, and -1 for a record already closed.
    /// </summary>
    [Fact]
    public void All_openers_share_one_record_and_the_last_one_closes_the_bundle()
    {
        folder.Add("screens", [], ("SCREEN.xml", Screen));
        folder.Start();

        var first = ZVCAssetResourceManager.OpenResource<Layout>("Screens", "Screen")!;
        Assert.Same(first, ZVCAssetResourceManager.OpenResource<Layout>("SCREENS", "screen"));
        Assert.Equal("SCREEN", first.GetAsset<Layout>()!.Name);
        Assert.Null(first.GetAsset<Sprite>());
        Assert.Equal((2, 1), (first.m_RefCount, BundleFolder.References("screens")));

        Assert.Equal(1, ZVCAssetResourceManager.CloseResource("screens", "SCREEN"));
        Assert.Equal(0, ZVCAssetResourceManager.CloseResource(first));
        Assert.Equal(0, BundleFolder.References("screens"));
        // Asked before the surplus close below, so whatever that one logs does not count here.
        Assert.Empty(folder.Complaints);
        Assert.Equal(-1, ZVCAssetResourceManager.CloseResource(first));
    }

    [Fact]
    public void An_asset_on_its_way_is_there_at_once_for_whoever_cannot_wait()
    {
        folder.Add("screens", [], ("SCREEN.xml", Screen), ("OTHER.xml", Screen));
        folder.Start();
        var called = 0;

        var slow = ZVCAssetResourceManager.OpenResource<Layout>("screens", "SCREEN", true, _ => called++)!;
        Assert.Null(slow.GetAsset<Layout>());
        Assert.False(ZVCAssetResourceManager.IsLoadEnd());
        Assert.Equal(0.5f, ZVCAssetResourceManager.GetLoadProgress());
        // An immediate open overtakes the slow one: the asset must be there without a frame in
        // between. It also adds an opener to the same record, hence the two closes at the end,
        // while the slow opener's callback still comes once.
        Assert.NotNull(ZVCAssetResourceManager.OpenResource<Layout>("screens", "SCREEN")!.GetAsset<Layout>());
        BundleFolder.FramesUntil("the end of loading", ZVCAssetResourceManager.IsLoadEnd);

        Assert.Equal((1, 1f), (called, ZVCAssetResourceManager.GetLoadProgress()));
        ZVCAssetResourceManager.CloseResource(slow);
        ZVCAssetResourceManager.CloseResource(slow);
        Assert.Equal(0, BundleFolder.References("screens"));
    }

    [Fact]
    public void A_layout_comes_over_frames_with_its_pictures()
    {
        folder.Add("screens", ["pictures"], ("SCREEN.xml", "<Object name=\"SCREEN\"><Image Sprite=\"pictures@FACE\"/></Object>"));
        folder.Add("pictures", "FACE" + PictureFile.Extension, PictureFile.Write(new Sprite(new Texture(1, 1, [1, 2, 3, 4], "FACE"))));
        folder.Start();

        var screen = ZVCAssetResourceManager.OpenResource<Layout>("screens", "SCREEN", true)!;
        BundleFolder.FramesUntil("the layout", screen.IsDone);
        // From here a synchronous load throws, so Create succeeds only if the picture from the
        // other bundle was brought in together with the layout.
        AssetSource.Loader = static (_, _, _) => throw new InvalidOperationException("This would hold up the frame");

        Assert.Equal("FACE", screen.GetAsset<Layout>()!.Create().GetComponent<Image>()!.Sprite!.Name);
    }

    /// <summary>
    /// SLOT is named twice, by Use and by the SlotHolder attribute, yet reading ahead asks for it
    /// once and leaves its FACE picture alone. The two Create calls account for the four FACE
    /// requests, as each shows SLOT in two places. ForgetAssets makes the pictures be asked for
    /// again, but not the template.
    /// </summary>
    [Fact]
    public void A_layout_that_is_read_ahead_holds_its_templates_and_no_pictures()
    {
        folder.Add(
            "screens",
            ["pictures"],
            ("SCREEN.xml", "<Object><Use layout=\"SLOT\"/><SlotHolder Slot=\"screens@SLOT\"/></Object>"),
            ("SLOT.xml", "<Object><Image Sprite=\"pictures@FACE\"/></Object>")
        );
        folder.Add("pictures", "FACE" + PictureFile.Extension, PictureFile.Write(new Sprite(new Texture(1, 1, [1, 2, 3, 4], "FACE"))));
        folder.Start();
        // Lets the layout reader find SlotHolder, which lives in the test assembly.
        ComponentTypes.AddHome(typeof(SlotHolder).Assembly);
        var screen = ZVCAssetResourceManager.OpenResource<Layout>("screens", "SCREEN")!.GetAsset<Layout>()!;
        // The real loader is taken out first; if the wrapper looked it up when called, it would
        // find itself and recurse.
        var (load, asked) = (AssetSource.Loader!, new List<string>());
        AssetSource.Loader = (bundle, asset, type) =>
        {
            asked.Add(asset);
            return load(bundle, asset, type);
        };

        screen.ReadAhead();
        Assert.Equal(["SLOT"], asked);
        screen.Create();
        screen.ForgetAssets();
        var again = screen.Create().GetComponent<SlotHolder>()!;

        Assert.Equal(["SLOT", "FACE", "FACE", "FACE", "FACE"], asked);
        Assert.Equal("FACE", again.Slot.Sprite!.Name);
    }

    /// <summary>
    /// Both records drop to no openers while SLOW is still loading. KEPT is reopened in that time
    /// and must be the same record with its asset intact, whereas the one nobody reopened has lost
    /// its asset once loading ends.
    /// </summary>
    [Fact]
    public void An_asset_closed_while_others_load_can_be_opened_again()
    {
        folder.Add("screens", [], ("SCREEN.xml", Screen), ("KEPT.xml", Screen), ("SLOW.xml", Screen));
        folder.Start();
        var gone = ZVCAssetResourceManager.OpenResource<Layout>("screens", "SCREEN")!;
        var kept = ZVCAssetResourceManager.OpenResource<Layout>("screens", "KEPT")!;
        ZVCAssetResourceManager.OpenResource<Layout>("screens", "SLOW", true);

        ZVCAssetResourceManager.CloseResource(gone);
        ZVCAssetResourceManager.CloseResource(kept);
        Assert.Same(kept, ZVCAssetResourceManager.OpenResource<Layout>("screens", "KEPT"));
        BundleFolder.FramesUntil("the end of loading", ZVCAssetResourceManager.IsLoadEnd);

        Assert.Null(gone.GetAsset<Layout>());
        Assert.NotNull(kept.GetAsset<Layout>());
    }

    [Fact]
    public void Objects_are_made_after_the_assets_and_destroyed_with_their_records()
    {
        folder.Add("screens", [], ("SCREEN.xml", Screen));
        folder.Start();
        ZVCAssetResourceManager.NewInstanceRoot = new SceneObject("NEW");
        ZVCAssetResourceManager.NewInstanceRoot.Hide();

        var made = Enumerable.Range(0, 250).Select(_ => ZVCAssetResourceManager.OpenInstance<Layout>("screens", "SCREEN", true)!).ToArray();
        // Closed before its object was made, so the manager must skip it when its turn comes;
        // m_Instant stays null.
        ZVCAssetResourceManager.CloseInstance(made[^1]);
        // An asset that the bundle lacks still yields a record, and loading still comes to an end;
        // the failure shows only in GetLoadFail.
        var lost = ZVCAssetResourceManager.OpenInstance<Layout>("screens", "NOTHING", true)!;
        BundleFolder.FramesUntil("the end of loading", ZVCAssetResourceManager.IsLoadEnd);

        Assert.All(made[..^1], static one => Assert.Equal("NEW", one.m_Instant!.Parent!.Name));
        Assert.Null(made[^1].m_Instant);
        Assert.True(lost.GetLoadFail());

        var stage = new SceneObject("STAGE");
        made[0].m_Instant!.SetParent(stage);
        made[0].m_Instant!.AnchoredPosition = default;
        Assert.Equal("Button", made[0].GetTransform("Button")!.Name);
        // Close, unlike CloseInstance, keeps the object: it goes back under the NEW root and to
        // the position its layout gives, x = 5, though it was moved to 0 on the stage.
        made[0].Close();
        Assert.Equal((5, "NEW"), (made[0].m_Instant!.AnchoredPosition.X, made[0].m_Instant!.Parent!.Name));

        Array.ForEach(made[..^1], ZVCAssetResourceManager.CloseInstance);
        ZVCAssetResourceManager.CloseInstance(lost);
        // The children are counted after a frame, once the closed objects have been destroyed.
        BundleFolder.Frame();
        Assert.Equal(0, ZVCAssetResourceManager.NewInstanceRoot.ChildCount);
        Assert.Equal(0, BundleFolder.References("screens"));
    }

    /// <summary>
    /// The list names FX_CLICK twice and the first entry, "sounds", has to win. A localised copy
    /// replaces the plain one for direct opens and also for a reference inside another layout. The
    /// copy in lost_loc is listed but its bundle was never added: opening falls back to the plain
    /// layout, while IsBundleExists answers false for the same pair.
    /// </summary>
    [Fact]
    public void The_file_list_tells_bundles_and_localised_copies()
    {
        const string List = """
            AssetBundleFileList = { { "FX_CLICK", "sounds" }, { "FX_CLICK", "other" } }
            LocAssetBundleFileList = { "titles_loc@TITLE", "lost_loc@TITLE" }
            """;
        var script = Encoding.UTF8.GetBytes(List);
        // Encrypts the array in place, before it is packed into the bundle.
        Crypto2.Encrypt(script, script.Length);
        folder.Add("ab_script", "LUA_ASSET_BUNDLE_FILE_LIST_C.bytes", script);
        folder.Add("titles", [], ("TITLE.xml", "<Object name=\"Plain\"/>"));
        folder.Add("titles_loc", [], ("TITLE.xml", "<Object name=\"Localised\"/>"));
        folder.Add("lost", [], ("TITLE.xml", "<Object name=\"Plain\"/>"));
        folder.Add("screens", ["titles", "titles_loc"], ("SCREEN.xml", "<Use layout=\"titles@TITLE\"/>"));
        folder.Start();
        // Set before Init, which needs the file list script from the bundle.
        ZVMLua.Source = new BundleScripts("none");
        ZVCAssetResourceManager.Init();

        Assert.Equal("sounds", ZVCAssetResourceManager.GetBundleName("FX_CLICK"));
        Assert.Equal("Localised", NameOf("TITLES", "Title"));
        Assert.Equal("Localised", NameOf("screens", "SCREEN"));
        Assert.Equal("Plain", NameOf("lost", "TITLE"));
        Assert.True(ZVCAssetResourceManager.IsAssetExists("titles", "TITLE", loadUnloadedBundle: true));
        Assert.False(ZVCAssetResourceManager.IsBundleExists("lost", "TITLE"));
    }

    /// <summary>
    /// Two reads inside the callback, with the bundle's name in different letter case, leave one
    /// reference rather than two, and it is given up when KeepBundlesOpen returns.
    /// </summary>
    [Fact]
    public void While_tables_are_loaded_their_bundle_stays_open_and_no_longer()
    {
        folder.Add("ab_script", [], ("FIRST.bytes", "1"), ("SECOND.bytes", "2"));
        folder.Start();
        var scripts = new BundleScripts("none");

        BundleScripts.KeepBundlesOpen(() =>
        {
            Assert.Equal("1"u8, scripts.ReadAsset("ab_script", "FIRST")!);
            Assert.Equal("2"u8, scripts.ReadAsset("AB_SCRIPT", "SECOND")!);
            Assert.Equal(1, BundleFolder.References("ab_script"));
        });

        Assert.Equal(0, BundleFolder.References("ab_script"));
    }

    /// <summary>
    /// Opens without waiting, so m_Instant can be read at once. The instance is left open and goes
    /// with the folder's disposal.
    /// </summary>
    static string NameOf(string bundle, string asset) => ZVCAssetResourceManager.OpenInstance<Layout>(bundle, asset)!.m_Instant!.Name;
}
