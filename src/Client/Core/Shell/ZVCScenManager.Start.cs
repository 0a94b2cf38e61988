using System.Globalization;

namespace Veltrane.Client;

// The start of the main scene, in two stages: what texts and assets need at once, and all the rest before the first frame.
public sealed partial class ZVCScenManager
{
    const int StartFrameRate = 30;

    readonly ZVCGameOptionData m_GameOptionData = new();
    int m_SystemMemorySize;
    bool m_UIInit;
    bool m_bSetLanguage;
    SceneObject? m_ZVM_NEW_INSTANT;
    SceneObject? m_rtNUF_AFTER_UI_EFFECT;

    public ZVCGameOptionData GetGameOptionData() => m_GameOptionData;

    /// <summary>Megabytes.</summary>
    public int GetSystemMemorySize() => m_SystemMemorySize;

    /// <summary>An inactive object that new things wait under.</summary>
    public SceneObject? Get_ZVM_NEW_INSTANT() => m_ZVM_NEW_INSTANT;

    /// <summary>The layer of effects above the UI.</summary>
    public SceneObject? Get_NUF_AFTER_UI_EFFECT() => m_rtNUF_AFTER_UI_EFFECT;

    /// <summary>Loads the player's language, once.</summary>
    public void SetLanguage()
    {
        if (m_bSetLanguage)
        {
            return;
        }

        m_bSetLanguage = true;
        var language = m_GameOptionData.ZVM_NATIONAL_CODE;
        ZVCStringTable.LoadFromLUA(language);
        var voice = ZVCUIVoiceManager.LoadLocalVoiceCode();
        ZVCUIVoiceManager.SetVoiceCode(voice);
        AssetBundleManager.ActiveVariants = ZVCLocalization.GetVariants(language, voice);
    }

    protected override void OnCreated()
    {
        if (ZVCPublisherModule.ApplyCultureInfo())
        {
            CultureInfo.CurrentCulture = CultureInfo.GetCultureInfo("en-US");
        }

        EngineLog.IsEnabled = ZVCDefineManager.DEFINE_ENGINE_DEBUG_LOG;
        if (GetScenManager() is not null)
        {
            Object.Destroy();
            return;
        }

        AssetBundleManager.ActiveVariants = ["asset"];
        ZVCAssetResourceManager.Init();
        m_GameOptionData.LoadLocal();
        SetLanguage();
        m_ScenManager = this;
        ZVCPacketSender.Host = new RequestHost(this);
        ZVCAccountLinkMgr.Host = new AccountLinkHost(this);
        ListenToApp();
        m_SystemMemorySize = (int)(GC.GetGCMemoryInfo().TotalAvailableMemoryBytes >> 20);
        Log.Info($"System memory {m_SystemMemorySize} MB");
        Screen.KeepOn();
        App.FrameRate = StartFrameRate;
    }

    protected override void OnFirstFrame()
    {
        if (m_UIInit || GetScenManager() != this)
        {
            return;
        }

        ZVMProfiler.SetProvider(new ProfilerProvider());
        PacketController.Instance.Initialize();
        m_ZVM_NEW_INSTANT = World.Find("ZVM_NEW_INSTANT");
        m_ZVM_NEW_INSTANT?.Hide();
        ZVCAssetResourceManager.NewInstanceRoot = m_ZVM_NEW_INSTANT;
        m_rtNUF_AFTER_UI_EFFECT = World.Find("NUF_AFTER_UI_EFFECT");
        ZVCPacketObjectPool.Init();
        ZVCMain.ZVCInit();
        m_ZVCEffectManager.Init();
        m_ZVCEffectManager.LoadFromLUA("LUA_EFFECT_POOL");
        StartSound();
        ZVCUIVoiceManager.Init();
        ZVCCamera.Init();
        InitTextureCamera();
        m_GameOptionData.ApplyToGame();
        m_ZVCGameClient = new ZVCGameClient();
        ZVMAttendanceManager.Init();
        StartScreens();
        ZVCLogManager.Init();
        ZVCLogManager.Introduce("Game");
        ZVCAdjustManager.Init();
        Log.Debug("Obj Pool Init");
        GetObjectPool()?.Init();
        Log.Debug("Move to Login Scene");
        ScenChangeFade(ZVM_SCEN_ID.NSI_LOGIN);
        App.FrameRate = m_GameOptionData.GetFrameLimit();
        StartPlayTimeWarning();
        Log.Debug("Init Done!");
    }

    void StartSound()
    {
        ZVCSoundManager.Init();
        ZVCSoundManager.LoadFromLUA("LUA_SCEN_MUSIC");
        m_GameOptionData.ApplyVolumes();
    }

    void StartScreens()
    {
        Log.Debug("UIManager Init");
        ZVCUIManager.Init();
        ZVCUIFadeInOut.InitUI();
        ZVCCutScenManager.Init();
        ZVCDescMgr.Init();
        ZVMPopUpBox.Init();
        Log.Debug("Loading UI Open");
        m_UIInit = true;
        Log.Debug("Scen Build");
        BuildScens();
        Log.Debug("Scen Build Complete");
    }

    void ListenToApp()
    {
        App.Paused += OnApplicationPause;
        App.FocusChanged += OnApplicationFocus;
        App.LowMemory += OnLowMemory;
        World.Quitting += OnApplicationQuit;
        EngineLog.Logged += OnLogReceived;
    }

    void StopListening()
    {
        App.Paused -= OnApplicationPause;
        App.FocusChanged -= OnApplicationFocus;
        App.LowMemory -= OnLowMemory;
        World.Quitting -= OnApplicationQuit;
        EngineLog.Logged -= OnLogReceived;
    }
}
