/*
 * Starts the client's main scene with its surroundings replaced: assets and Lua tables come from
 * the content folder, settings live in memory, and logs go to a queue and a temporary folder. The
 * constructor sets these static hooks before it creates the scene, and Dispose clears the world
 * and the hooks that later tests must not inherit. Because that state is static, two stages must
 * not live at once. Tests move the world's time themselves through Frame, Frames, Press and Until.
 */
using System.Collections.Concurrent;
using System.Diagnostics;
using Veltrane.Tests;

namespace Veltrane.Client.Tests;

/// <summary>The real main scene in an empty world without a window: its manager starts as in the game, from the game's own content.</summary>
sealed class ShellStage : IDisposable
{
    static readonly string ContentPath = Path.Combine(ContentFolder.FindRepository(AppContext.BaseDirectory), "content");
    static readonly ContentFolder Content = new(ContentPath);

    static readonly TimeSpan Longest = TimeSpan.FromMinutes(2);

    readonly Sprite picture = new(Texture.White);
    /// <summary>
    /// Lines can arrive from the threads of connections while a test reads the end of the log.
    /// </summary>
    readonly ConcurrentQueue<string> lines = new();

    public ShellStage()
    {
        World.Reset();
        ComponentTypes.AddHome(typeof(StartOptions).Assembly);
        // Every sprite is the same white picture, so no image has to exist; other assets are read
        // from the content.
        AssetSource.Loader = (bundle, asset, type) => type == typeof(Sprite) ? picture : Content.Load(bundle, asset, type);
        StoredSettings.Store = new MemorySettings();
        StoredSettings.Store.SetString(ZVCPMNone.AuthNone.LoginIdKey, "tester");
        StoredSettings.Store.SetInt("FIRST_OPTION_SETUP_KEY", 0);
        ZVMLua.Source = Tables();
        ZVCLogManager.SavePath = Directory.CreateTempSubdirectory("veltrane").FullName;
        ModelCallbacks.Log = (_, text, _) => lines.Enqueue(text);
        ZVCDefineManager.DEFINE_CAN_ONLY_LOAD_MIN_TEMPLET = false;
        // Creating the scene brings up the manager that is fetched below, so the loader, settings
        // and tables have to be in place by now.
        AssetSource.Load<Layout>("scene/zvm_scen_app", "ZVM_SCEN_APP")!.Create();
        ContentTexts.Load(ContentPath, ZVM_NATIONAL_CODE.NNC_ENG);
        Manager = ZVCScenManager.GetScenManager()!;
        Frame();
    }

    public ZVCScenManager Manager { get; }

    /// <summary>The end of the log, for tests that fail.</summary>
    public string LastLines => string.Join('\n', lines.TakeLast(30));

    public static void Frame(float seconds = 1f / 60)
    {
        World.Step(seconds);
        World.EndFrame();
    }

    /// <summary>
    /// Steps whole frames, so the time is rounded up: 0.02 seconds take two frames. Zero or less
    /// takes none.
    /// </summary>
    public static void Frames(float seconds)
    {
        for (var left = seconds; left > 0; left -= 1f / 60)
        {
            Frame();
        }
    }

    /// <summary>
    /// Down and up each get a frame of their own, so that code which looks once per frame sees
    /// both.
    /// </summary>
    public static void Press(Key key)
    {
        Input.SetKey(key, true);
        Frame();
        Input.SetKey(key, false);
        Frame();
    }

    /// <summary>Steps frames until something is so.</summary>
    public static void Until(Func<bool> condition, string awaited, Func<string>? stand = null)
    {
        // The limit counts real time, not the world's time, which runs as fast as frames can be
        // stepped.
        var watch = Stopwatch.StartNew();
        while (!condition())
        {
            if (watch.Elapsed > Longest)
            {
                Assert.Fail($"Waited in vain for: {awaited} {stand?.Invoke()}");
            }

            // Frames take microseconds here: a server that the system lets wait for a moment would seem lost.
            ZVCScenManager.GetScenManager()?.GetConnectGame().ResetHeartbitTimeout();
            Frame();
        }
    }

    /// <summary>
    /// The scene's id alone is not enough: the wait lasts until the scene is running as well.
    /// </summary>
    public void UntilScen(ZVM_SCEN_ID scenID) =>
        Until(
            () => Manager.GetNowScenID() == scenID && ZVCScenManager.IsSceneRunning(),
            $"{scenID}",
            () => $"in {Manager.GetNowScenID()} {Manager.GetNowScenState()}\n{LastLines}"
        );

    public void Dispose()
    {
        // The world goes first, while the loader and tables that its objects may use are still
        // there.
        World.Reset();
        AssetSource.Loader = null;
        ZVCDefineManager.DEFINE_CAN_ONLY_LOAD_MIN_TEMPLET = true;
        ModelCallbacks.Log = null;
        GameTables.Drop();
        ZVMLua.Source = new ScriptTexts();
        Directory.Delete(ZVCLogManager.SavePath, recursive: true);
    }

    /// <summary>
    /// Scripts are keyed by bare file name without the folder, so their names must be unique across
    /// the content.
    /// </summary>
    static ScriptTexts Tables()
    {
        var scripts = new ScriptTexts();
        foreach (var file in Directory.EnumerateFiles(ContentPath, "LUA_*.lua", SearchOption.AllDirectories))
        {
            scripts[Path.GetFileNameWithoutExtension(file)] = File.ReadAllText(file);
        }

        return scripts;
    }
}
