namespace Veltrane.Packer.Tests;

public sealed class ContentPackerTests : IDisposable
{
    readonly SampleContent sample = new();

    public ContentPackerTests()
    {
        sample["texts/core.tsv"] = "SI_START\tStart \"now\"\\n\t시작\n";
        sample["ab_script/LUA_ROWS.lua"] = "ROWS = { { m_Name = \"시작\" } }";
        sample["faces/FACE.svg"] =
            "<svg xmlns=\"http://www.w3.org/2000/svg\" width=\"8\" height=\"6\"><rect width=\"8\" height=\"6\"/></svg>";
        sample["screens/SCREEN.xml"] = "<Object name=\"SCREEN\"><Image Sprite=\"faces@FACE\"/></Object>";
        sample["bodies/BIPED.xml"] = "<Skeleton><Bone name=\"ROOT\"/><Animation name=\"WALK\" time=\"1.25\"/></Skeleton>";
        sample["ab_unit_ann/AB_UNIT_ANN.xml"] = "<Object><SkeletonGraphic Data=\"bodies@BIPED\"/></Object>";
        sample["screens_loc/SCREEN.xml"] = "<Object name=\"COPY\"><Use layout=\"PART\"/></Object>";
        sample["screens/PART.xml"] = "<Object name=\"PART\"/>";
        sample["voices.kor/HELLO.json"] = "[]";
        sample["voices.asset/HELLO.json"] = "{}";
        sample["ab_music/THEME/THEME.txt"] = "no music";
        sample["ASSET_RAW/Movie/Intro_KOR.mp4"] = "no film";
    }

    public void Dispose()
    {
        ZVCAssetResourceManager.UnloadAllResources();
        AssetBundleManager.UnloadAllAndCleanup();
        AssetBundleManager.ActiveVariants = [AssetBundleManager.DEFAULT_VARIENT];
        ZVCStringTable.Clear();
        StartOptions.Current = new StartOptions();
        sample.Dispose();
    }

    [Fact]
    public void The_client_finds_everything_in_what_was_packed()
    {
        var result = sample.Pack();
        Assert.Empty(result.Findings);
        Start(result.Folder);

        Assert.Equal("COPY", ZVCAssetResourceManager.OpenInstance<Layout>("screens", "SCREEN")!.m_Instant!.Name);
        Assert.Equal(8, AssetBundleManager.LoadAsset<Sprite>("faces", "FACE")!.Texture.Width);
        Assert.Equal("[]"u8.ToArray(), AssetBundleManager.LoadAsset<byte[]>("voices", "HELLO"));
        Assert.Equal("ab_music/theme", ZVCAssetResourceManager.GetBundleName("THEME"));
        Assert.EndsWith("ASSET_RAW/Movie/Intro_KOR.mp4", AssetBundleManager.GetRawFilePath("Movie/Intro.mp4"), StringComparison.Ordinal);
        Assert.True(ZVCStringTable.LoadFromLUA(ZVM_NATIONAL_CODE.NNC_ENG));
        Assert.Equal("Start \"now\"\n", ZVCStringTable.GetString("SI_START"));
        Assert.Equal("시작", FirstName());
        ZVMAnimDataManager.LoadFromLUA("LUA_ANIM_DATA");
        Assert.Equal(1.25f, ZVMAnimDataManager.GetAnimTimeMax("AB_UNIT_ANN", "AB_UNIT_ANN", "WALK"));
    }

    [Fact]
    public void A_server_reads_the_same_scripts_without_an_engine()
    {
        using var scripts = new PackedScripts(sample.Pack().Folder);
        ZVMLua.Source = scripts;

        Assert.Equal("시작", FirstName());
        Assert.False(scripts.HasAsset("ab_script", "LUA_NOTHING"));
    }

    [Fact]
    public void Only_what_has_changed_is_written_and_downloaded()
    {
        var first = sample.Pack();
        var digests = DigestsOf(first);
        Assert.Equal((first.Files, 0), (first.Written, sample.Pack().Written));

        sample["faces/FACE.svg"] = "<svg xmlns=\"http://www.w3.org/2000/svg\" width=\"9\" height=\"6\"/>";
        var second = sample.Pack();
        Assert.Equal(1, second.Written);
        Assert.Equal(["faces"], DigestsOf(second).Except(digests).Select(static file => file.Name));
        Assert.True(Directory.Exists(first.Folder));

        // From nothing the same bytes come out again.
        Directory.Delete(sample.Packed, recursive: true);
        Assert.Equal(second.Folder, sample.Pack().Folder);
        File.Delete(Path.Combine(second.Folder, "faces"));
        Assert.Equal(1, sample.Pack().Written);
    }

    [Fact]
    public void A_change_is_tried_with_all_that_needs_it()
    {
        sample.Pack();
        // Its user lies in another bundle, and has not changed.
        File.Move(Path.Combine(sample.Root, "faces/FACE.svg"), Path.Combine(sample.Root, "faces/HEAD.svg"));
        Assert.Contains("FACE", Assert.Single(sample.Pack().Findings).Message, StringComparison.Ordinal);
        Assert.Single(sample.Pack().Findings);
    }

    void Start(string packed)
    {
        var data = Path.Combine(sample.Packed, "player");
        Directory.CreateDirectory(data);
        Directory.CreateSymbolicLink(Path.Combine(data, "Assetbundles"), packed);
        StartOptions.Current = new StartOptions { DataFolder = data };
        AssetBundleManager.ActiveVariants = ["kor", "asset"];
        ZVMLua.Source = new BundleScripts(Path.Combine(data, "ExtraAsset"));
        var loading = AssetBundleManager.Initialize();
        for (var frame = 0; !AssetBundleManager.IsAssetBundleManifestLoaded; frame++)
        {
            Assert.True(frame < 100_000 && !(loading.IsDone() && loading.GetAsset<object>() is null), "The manifest did not come");
            World.Step(0.01f);
            Thread.Yield();
        }

        ZVCAssetResourceManager.Init();
    }

    static string FirstName()
    {
        using var lua = new ZVMLua();
        var name = "";
        Assert.True(
            lua.LoadCommonPath("AB_SCRIPT", "LUA_ROWS", true)
                && lua.OpenTable("ROWS")
                && lua.OpenTable(1)
                && lua.GetData("m_Name", ref name)
        );
        return name;
    }

    static HashSet<(string Name, string Hash)> DigestsOf(PackResult result)
    {
        using var manifest = File.OpenRead(Path.Combine(result.Folder, "PatchInfo.json"));
        return [.. ZVCPatchInfo.Read(manifest).m_dicPatchInfo.Values.Select(static file => (file.FileName, file.Hash))];
    }
}
