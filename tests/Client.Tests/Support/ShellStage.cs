namespace Veltrane.Client.Tests;

/// <summary>The real main scene in an empty world without a window: its manager starts as in the game, from the game's own content.</summary>
sealed class ShellStage : IDisposable
{
    static readonly string ContentPath = Path.Combine(ContentFolder.FindRepository(AppContext.BaseDirectory), "content");
    static readonly ContentFolder Content = new(ContentPath);

    readonly Sprite picture = new(Texture.White);
    readonly List<string> errors = [];

    public ShellStage()
    {
        World.Reset();
        ComponentTypes.AddHome(typeof(StartOptions).Assembly);
        AssetSource.Loader = (bundle, asset, type) => type == typeof(Sprite) ? picture : Content.Load(bundle, asset, type);
        StoredSettings.Store = new MemorySettings();
        StoredSettings.Store.SetString(ZVCPMNone.AuthNone.LoginIdKey, "tester");
        StoredSettings.Store.SetInt("FIRST_OPTION_SETUP_KEY", 0);
        ZVMLua.Source = Tables();
        ZVCLogManager.SavePath = Directory.CreateTempSubdirectory("veltrane").FullName;
        ModelCallbacks.Log = (level, text, _) =>
        {
            if (level == LogLevel.Error)
                errors.Add(text);
        };
        AssetSource.Load<Layout>("scene/zvm_scen_app", "ZVM_SCEN_APP")!.Create();
        Manager = ZVCScenManager.GetScenManager()!;
        Frame();
    }

    public ZVCScenManager Manager { get; }

    public IReadOnlyList<string> Errors => errors;

    public static void Frame(float seconds = 1f / 60)
    {
        World.Step(seconds);
        World.EndFrame();
    }

    /// <summary>Steps frames until something is so.</summary>
    public static void Until(Func<bool> condition, string awaited, Func<string>? stand = null, int frames = 600)
    {
        for (var i = 0; i < frames; i++)
        {
            if (condition())
                return;

            Frame();
        }

        Assert.Fail($"Waited in vain for: {awaited} {stand?.Invoke()}");
    }

    public void UntilScen(ZVM_SCEN_ID scenID) => Until(
        () => Manager.GetNowScenID() == scenID && ZVCScenManager.IsSceneRunning(),
        $"{scenID}",
        () => $"in {Manager.GetNowScenID()} {Manager.GetNowScenState()}");

    public void Dispose()
    {
        World.Reset();
        AssetSource.Loader = null;
        ModelCallbacks.Log = null;
        GameTables.Drop();
        ZVMLua.Source = new ScriptTexts();
        Directory.Delete(ZVCLogManager.SavePath, recursive: true);
    }

    static ScriptTexts Tables()
    {
        var scripts = new ScriptTexts();
        foreach (var file in Directory.EnumerateFiles(ContentPath, "LUA_*.lua", SearchOption.AllDirectories))
            scripts[Path.GetFileNameWithoutExtension(file)] = File.ReadAllText(file);

        return scripts;
    }
}
