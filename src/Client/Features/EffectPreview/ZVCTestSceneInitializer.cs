/*
 * Starts the client's managers and tables in the first frame of a test scene. Asset manager,
 * Korean strings and bundle variants come first, whatever the switches say; the init mode then
 * picks full start, basic tables or neither, and three flags add sound, UI and animation events.
 * After that the component just waits for F5.
 */
namespace Veltrane.Client;

/// <summary>Sets up as much of the client as a test scene needs, without patcher and login. F5 reads the scripted scenes anew.</summary>
public sealed class ZVCTestSceneInitializer : Component
{
    const string SoundRoot = "ZVM_SOUND";

    /// <summary>
    /// The switches are read once, in the first frame; a change after that has no effect.
    /// </summary>
    public eInitMode m_bTempletInitMode = eInitMode.BasicTempletOnly;
    public bool m_bUseSountManager = true;
    public bool m_bUseUIManager;
    public bool m_bLoadAnimationTemplet = true;

    public enum eInitMode
    {
        ZVCMainAll,
        BasicTempletOnly,
        None,
    }

    protected override void OnFirstFrame()
    {
        ZVCAssetResourceManager.Init();
        ZVCStringTable.LoadFromLUA(ZVM_NATIONAL_CODE.NNC_KOREA);
        AssetBundleManager.ActiveVariants = ZVCLocalization.GetVariants(ZVM_NATIONAL_CODE.NNC_KOREA, ZVC_VOICE_CODE.NVC_KOR);
        if (m_bTempletInitMode == eInitMode.ZVCMainAll)
        {
            ZVCMain.ZVCInit();
        }
        else if (m_bTempletInitMode == eInitMode.BasicTempletOnly)
        {
            LoadBasicTemplets();
        }

        if (m_bUseSountManager)
        {
            // Makes the root object for sound before the manager starts, unless the scene already
            // has one of that name.
            _ = World.Find(SoundRoot) ?? new SceneObject(SoundRoot);
            ZVCSoundManager.Init();
        }

        if (m_bUseUIManager)
        {
            ZVCUIManager.Init();
        }

        if (m_bLoadAnimationTemplet)
        {
            ZVCAnimationEventManager.LoadFromLua();
        }
    }

    protected override void OnFrame()
    {
        // Acts when the key is let go, and also where m_bLoadAnimationTemplet is off.
        if (Input.IsReleased(Key.F5))
        {
            ZVCAnimationEventManager.LoadFromLua();
        }
    }

    static void LoadBasicTemplets()
    {
        ZVMContentsVersionManager.LoadDefaultVersion();
        ZVCContentsVersionManager.TryRecoverTag();
        ZVMCommonConst.LoadFromLUA("LUA_COMMON_CONST");
        ZVCClientConst.LoadFromLUA("LUA_CLIENT_CONST");
        TableFiles.Rows(ZVMIntervalTemplet.LoadFromLUA, "LUA_INTERVAL_TEMPLET_V2", "INTERVAL_TEMPLET", textKey: static row => row.StrKey);
        GameTables.LoadUnitBases();
        ZVMSkinManager.LoadFromLua();
    }
}
