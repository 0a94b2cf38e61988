namespace Veltrane.Client.Tests;

public sealed class AssetBundleManagerTests : IDisposable
{
    const string Picture = "<Object name=\"PICTURE\"/>";

    readonly BundleFolder folder = new();

    public void Dispose() => folder.Dispose();

    [Theory]
    [InlineData("VOICES", "voices.asset")]
    [InlineData("voices.jpn", "voices.asset")]
    [InlineData("titles", "titles.kor")]
    [InlineData("foreign", "foreign")]
    [InlineData("Plain", "plain")]
    public void A_bundle_is_taken_in_the_variant_that_is_wanted_most(string asked, string expected)
    {
        foreach (var name in (string[])["voices.asset", "voices.jpn", "titles.asset", "titles.kor", "foreign.jpn", "plain"])
        {
            folder.Add(name, [], ("PICTURE.xml", Picture));
        }

        folder.Start();
        AssetBundleManager.ActiveVariants = ["kor", "vkor", "asset"];

        Assert.Equal(expected, AssetBundleManager.RemapVariantName(asked));
    }

    [Fact]
    public void What_a_bundle_needs_comes_and_goes_with_it()
    {
        folder.Add("screens", ["pictures"], ("SCREEN.xml", "<Use layout=\"pictures@PICTURE\"/>"));
        folder.Add("pictures", [], ("PICTURE.xml", Picture));
        folder.Start();

        Assert.NotNull(AssetBundleManager.LoadAsset<Layout>("screens", "SCREEN"));
        AssetBundleManager.LoadAssetBundle("SCREENS", false);
        Assert.Equal((2, 1), (BundleFolder.References("screens"), BundleFolder.References("pictures")));

        AssetBundleManager.UnloadAssetBundle("screens");
        AssetBundleManager.UnloadAssetBundle("screens");
        Assert.Equal((0, 0), (BundleFolder.References("screens"), BundleFolder.References("pictures")));
        Assert.Empty(folder.Complaints);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_bundle_comes_although_an_earlier_download_of_it_goes_to_waste(bool acrossCleanup)
    {
        folder.Add("screens", ["pictures"], ("SCREEN.xml", Picture));
        folder.Add("pictures", [], ("PICTURE.xml", Picture));
        folder.Start();
        AssetBundleManager.LoadAssetBundle("screens", true);
        AssetBundleManager.LoadAssetBundle("screens", false);
        if (acrossCleanup)
        {
            var manifest = new AssetBundleManifest(new Dictionary<string, string[]> { ["screens"] = ["pictures"], ["pictures"] = [] });
            AssetBundleManager.UnloadAllAndCleanup();
            AssetBundleManager.AssetBundleManifestObject = manifest;
        }
        else
        {
            AssetBundleManager.UnloadAssetBundle("screens");
            AssetBundleManager.UnloadAssetBundle("screens");
        }

        var screen = AssetBundleManager.LoadAssetAsync("screens", "SCREEN", typeof(Layout))!;
        BundleFolder.FramesUntil("the layout", screen.IsDone);

        Assert.NotNull(screen.GetAsset<Layout>());
    }

    [Fact]
    public void A_bundle_on_its_way_counts_all_who_wait_for_it_even_when_one_cannot_wait()
    {
        folder.Add("screens", ["pictures"], ("SCREEN.xml", Picture));
        folder.Add("pictures", [], ("PICTURE.xml", Picture));
        folder.Start();

        AssetBundleManager.LoadAssetBundle("screens", true);
        AssetBundleManager.LoadAssetBundle("screens", true);
        Assert.False(AssetBundleManager.IsAssetBundleLoaded("screens"));
        AssetBundleManager.LoadAssetBundle("screens", false);
        Assert.Equal((3, 1), (BundleFolder.References("screens"), BundleFolder.References("pictures")));

        // The slow loads end now and must change nothing.
        BundleFolder.FramesUntil("the slow loads", () => !AssetBundleManager.IsWorking);

        Assert.Equal((3, 1), (BundleFolder.References("screens"), BundleFolder.References("pictures")));
    }

    [Fact]
    public void Whoever_waits_for_a_broken_or_missing_bundle_gets_an_answer()
    {
        folder.AddBroken("broken");
        folder.AddBroken("broken_manifest");
        folder.Add("needy", ["absent"], ("SCREEN.xml", Picture));
        folder.Start();

        var broken = AssetBundleManager.LoadAssetAsync("broken", "SCREEN", typeof(Layout))!;
        var needy = AssetBundleManager.LoadAssetAsync("needy", "SCREEN", typeof(Layout))!;
        BundleFolder.FramesUntil("both answers", () => broken.IsDone() && needy.IsDone());

        Assert.Null(broken.GetAsset<Layout>());
        Assert.Null(needy.GetAsset<Layout>());
        Assert.Contains(folder.Complaints, static line => line.Contains("broken is not a valid asset bundle.", StringComparison.Ordinal));
        Assert.True(ZVCPatcher.IsIntegrityCheckReserved());
        ZVCPatcher.ReserveIntegrityCheck(false);
        Assert.Null(AssetBundleManager.LoadAssetAsync("missing", "SCREEN", typeof(Layout)));
        Assert.Null(AssetBundleManager.LoadAsset<Layout>("missing", "SCREEN"));
        AssetBundleManager.UnloadAllAndCleanup();
        BundleFolder.FramesUntil("the missing manifest", AssetBundleManager.Initialize("broken_manifest").IsDone);
    }

    [Fact]
    public void A_scene_replaces_the_open_one()
    {
        folder.Add(
            "scene/second",
            ["pictures"],
            ("SECOND.xml", "<Object name=\"SECOND\"><Use layout=\"pictures@PICTURE\" name=\"Wall\"/></Object>")
        );
        folder.Add("pictures", [], ("PICTURE.xml", Picture));
        folder.Start();
        var first = new SceneObject("FIRST");

        var loading = AssetBundleManager.LoadLevelAsync("SECOND", false);
        BundleFolder.FramesUntil("the scene", loading.IsDone);

        Assert.True(first.IsDestroyed);
        Assert.NotNull(World.Find("SECOND/Wall"));
        Assert.Empty(folder.Complaints);
    }
}
