namespace Veltrane.Client;

/// <summary>Fills all tables each time the main scene starts.</summary>
public static class ZVCMain
{
    const string ZVC_SAFE_MODE_KEY = "ZVC_SAFE_MODE_KEY";

    /// <summary>Only what a sign-in needs is loaded: the server's version and tags are still unknown, and they decide which rows there are.</summary>
    public static bool m_ranAsSafeMode { get; private set; }

    public static void ZVCInit() => BundleScripts.KeepBundlesOpen(LoadTables);

    static void LoadTables()
    {
        GameTables.LoadFoundation();
        ZVCInitLocalContentsVersion();
        ZVMCommonConst.LoadFromLUA("LUA_COMMON_CONST");
        ZVCClientConst.LoadFromLUA("LUA_CLIENT_CONST");
        ZVCLoginBackgroundTemplet.LoadFromLua();
        m_ranAsSafeMode = IsSafeMode();
        if (m_ranAsSafeMode)
        {
            return;
        }

        GameTables.Load();
        ClientTables.Load();
        GameTables.Join();
        if (ZVMOpenTagManager.TagCount > 0)
        {
            GameTables.Validate();
        }

        ZVMMissionManager.CheckValidation();
        ClientTables.Initialize();
        ZVMConst.Validate();
    }

    public static bool IsSafeMode() =>
        ZVCDefineManager.DEFINE_CAN_ONLY_LOAD_MIN_TEMPLET
        && (
            ZVCContentsVersionManager.s_DefaultTagLoaded
            || (ZVCDefineManager.DEFINE_CHECKVERSION && !ContentsVersionChecker.VersionAckReceived)
            || StoredSettings.Store.GetInt(ZVC_SAFE_MODE_KEY) == 1
        );

    /// <summary>A mark set from outside forces the safe mode for one start.</summary>
    public static void InvalidSafeMode() => StoredSettings.Store.Delete(ZVC_SAFE_MODE_KEY);

    /// <summary>The server may be ahead of the data: its version, stored at the last login, then counts.</summary>
    public static void ZVCInitLocalContentsVersion()
    {
        const string Key = ZVMContentsVersionManager.m_LOCAL_SAVE_CONTENTS_VERSION_KEY;
        var stored = StoredSettings.Store.GetString(Key);
        Log.Info($"ZVCInitLocalContentsVersion LocalCV[{stored}], Key[{Key}]");
        if (
            stored.Length == 0
            || ZVMContentsVersion.Create(stored) is not { } version
            || !(ZVMContentsVersionManager.CurrentVersion < version)
        )
        {
            return;
        }

        Log.Info($"Created LocalContentsVersion LocalCV[{stored}]");
        ZVMContentsVersionManager.SetCurrent(stored);
    }

    public static void QuitGame()
    {
        Log.Debug("[QuitGame]");
        App.Quit();
    }
}
