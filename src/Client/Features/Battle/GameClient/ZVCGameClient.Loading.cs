namespace Veltrane.Client;

// All that a battle shows is loaded before it begins, over the frames of the loading screen.
public sealed partial class ZVCGameClient
{
    const string WarningEffect = "AB_FX_UI_WARNING";
    const int ReadyDamageTexts = 20;

    static readonly string[] commonEffects =
    [
        "AB_FX_COOLTIME",
        "AB_FX_COST",
        "AB_FX_EXCLAMATION_MARK",
        "AB_FX_CMN_INSTANTKILL",
        "AB_FX_CMN_DISPEL",
    ];

    /// <summary>Open until the next battle has loaded, which mostly needs the same.</summary>
    readonly List<ZVCAssetResourceData> m_listLoadAssetResourceData = [];
    readonly List<ZVCAssetResourceData> m_listLoadAssetResourceDataTemp = [];

    /// <summary>Opened only to lie ready in the pool.</summary>
    readonly List<ZVCASEffect> m_listEffectLoadTemp = [];

    public static string GetFinalOperatorCutinEffectName(int operatorID) => $"AB_FX_SKILL_CUTIN_{ZVMUnitManager.GetUnitStrID(operatorID)}";

    public void InitUI(SceneObject hudRoot) => Hud.InitUI(hudRoot);

    public void LoadGame()
    {
        Log.Debug("<color=#FFFF00>ZVCGameClient.LoadGame()</color>");
        ZVCUIManager.m_NUF_GAME_TOUCH_OBJECT?.Show();
        SetGameData(m_ZVMGameDataDummy, m_bIntrudeDummy);
        Log.Info("ZVCGameClient.LoadGame SetGameData");
        if (m_ZVMGameData is not { } game)
        {
            return;
        }

        LoadGameMap(game);
        Log.Info("ZVCGameClient.LoadGame LoadGameMap");
        LoadGameUnit(game);
        Log.Info("ZVCGameClient.LoadGame LoadGameUnit");
        LoadGameUI(game);
        Log.Info("ZVCGameClient.LoadGame LoadGameUI");
        LoadGameEffectInst();
        Log.Info("ZVCGameClient.LoadGame LoadGameEffectInst");
        LoadGameBattleCondition(game);
        Log.Info("ZVCGameClient.LoadGame LoadGameBattleCondition");
    }

    public void LoadGameComplete()
    {
        ClearResource();
        m_listLoadAssetResourceData.AddRange(m_listLoadAssetResourceDataTemp);
        m_listLoadAssetResourceDataTemp.Clear();
        CleanMemory();
        LoadCompleteUnit();
        LoadGameCompleteEffectInst();
        if (m_ZVMGameData is { } game)
        {
            Hud.LoadComplete(game);
        }

        m_DEManager.Init(this);
        m_Map.LoadComplete();
        m_BattleCondition.LoadComplete();
        SetCamera();
        PreloadEffectPictures();
        m_bLoadComplete = true;
    }

    public void ClearResource()
    {
        foreach (var resource in m_listLoadAssetResourceData)
        {
            ZVCAssetResourceManager.CloseResource(resource);
        }

        m_listLoadAssetResourceData.Clear();
    }

    /// <summary>
    /// The player has left the battle and its result. The next battle would clear the last one away, but until then its figures and
    /// effects hold tens of megabytes of pictures.
    /// </summary>
    public void ReleaseUnits()
    {
        ClearResource();
        if (AllUnits().Any())
        {
            ObjectParentRestore();
            InitUnit();
            ZVCScenManager.GetScenManager()?.GetObjectPool()?.Unload();
        }
    }

    public void UnloadUI()
    {
        ObjectParentWait();
        NewGameHud();
    }

    /// <summary>Moves out what hangs under the HUD, before the HUD is unloaded.</summary>
    public void ObjectParentWait()
    {
        foreach (var unit in AllUnits())
        {
            unit.ObjectParentWait();
        }

        m_ZVCEffectManager.ObjectParentWait();
    }

    public void ObjectParentRestore()
    {
        foreach (var unit in AllUnits())
        {
            unit.ObjectParentRestore();
        }

        m_ZVCEffectManager.ObjectParentRestore();
    }

    static void CleanMemory() =>
        ZVCScenManager.GetScenManager()?.m_ZVCMemoryCleaner?.Clean(null, ZVCUIManager.eUIUnloadFlag.ON_PLAY_GAME, bDontCloseOpenedUI: true);

    static void PreloadEffectPictures()
    {
        var scenManager = ZVCScenManager.GetScenManager();
        scenManager?.PreloadSprite("ab_fx_tx_cmn_atlas", "CMN_GLOW_00");
        scenManager?.PreloadTexture("ab_fx_tx_mask", "MASK_RECT_05");
        scenManager?.PreloadTexture("ab_fx_tx_ptcs", "PTCS_TRIANGLE_00");
        scenManager?.PreloadSprite("ab_fx_tx_sprite", "ZV_CYBER_DECO_B");
    }

    IEnumerable<ZVCUnitClient> AllUnits() => m_dicZVMUnitPool.Values.Concat(m_listZVMUnit).OfType<ZVCUnitClient>();

    void LoadGameMap(ZVMGameData game)
    {
        if (m_ZVMMapTemplet is not null)
        {
            m_Map.Load(game.m_MapID, bAsync: true);
        }
    }

    void LoadGameUnit(ZVMGameData game)
    {
        LoadOperator(game.m_ZVMGameTeamDataA);
        LoadOperator(game.m_ZVMGameTeamDataB);
        CreatePoolUnit(bAsync: true);
        CreateDynaminRespawnPoolUnit(bAsync: true);
    }

    void LoadOperator(ZVMGameTeamData team)
    {
        if (team.m_Operator is { } leader)
        {
            WarmEffect(GetFinalOperatorCutinEffectName(leader.id));
        }
    }

    void LoadGameUI(ZVMGameData game)
    {
        Hud.LoadUI(game);
        HoldLayout(new(BannerEffect, BannerEffect));
        HoldLayout(new(WarningEffect, WarningEffect));
        HoldLayout(new(DoubleCostEffect, DoubleCostEffect));
        HoldLayout(ZVCLoadingScreenManager.GetIntroName(game));
        HoldLayout(ZVCLoadingScreenManager.GetOutroName(game));
    }

    void LoadGameEffectInst()
    {
        for (var i = 0; i < ReadyDamageTexts; i++)
        {
            WarmEffect("AB_FX_DAMAGE_TEXT");
        }

        foreach (var (name, count) in ZVCScenManager.GetScenManager()?.GetEffectManager().Templets ?? [])
        {
            for (var i = 0; i < count; i++)
            {
                WarmEffect(name);
            }
        }

        foreach (var name in commonEffects)
        {
            WarmEffect(name);
        }

        foreach (var status in ZVMTempletContainer<ZVMUnitStatusTemplet>.Values)
        {
            if (status.m_StatusEffectName.Length > 0)
            {
                WarmEffect(status.m_StatusEffectName);
            }
        }

        LoadCutIns();
    }

    /// <summary>Artifacts and penalties are conditions too, but nothing on the map shows them.</summary>
    void LoadGameBattleCondition(ZVMGameData game)
    {
        m_BattleCondition.Load([.. game.m_BattleConditionIDs.Keys.Where(IsShown)]);

        static bool IsShown(int id) =>
            ZVMBattleConditionManager.GetTempletByID(id)
                is { m_UseContentsType: ZVMBattleConditionTemplet.USE_CONTENT_TYPE.UCT_BATTLE_CONDITION };
    }

    void LoadGameCompleteEffectInst()
    {
        foreach (var effect in m_listEffectLoadTemp)
        {
            m_ObjectPool.CloseObj(effect);
        }

        m_listEffectLoadTemp.Clear();
    }

    void HoldLayout(ZVMAssetName? name)
    {
        if (name is not null && ZVCAssetResourceManager.OpenResource<Layout>(name, bAsync: true) is { } resource)
        {
            m_listLoadAssetResourceDataTemp.Add(resource);
        }
    }

    void WarmEffect(string name)
    {
        if (
            m_ObjectPool.OpenObj(ZVM_OBJECT_POOL_TYPE.NOPT_ZVCASEffect, ZVMAssetName.ParseBundleName(name, name), bAsync: true)
            is ZVCASEffect effect
        )
        {
            m_listEffectLoadTemp.Add(effect);
        }
    }
}
