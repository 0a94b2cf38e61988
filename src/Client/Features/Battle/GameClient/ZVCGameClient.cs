using static Veltrane.Model.ZVM_GAME_STATE;

namespace Veltrane.Client;

/// <summary>
/// The battle as this player sees, hears and touches it. There is one for the whole run, which every battle uses again; the battle's
/// scene drives it.
/// </summary>
public sealed partial class ZVCGameClient : ZVMGameFollower
{
    readonly ZVCEffectManager m_ZVCEffectManager = new();
    readonly ZVCDamageEffectManager m_DEManager = new();
    readonly ZVCMap m_Map = new();
    readonly ZVCBattleCondition m_BattleCondition = new();
    readonly ZVCShipSkillMark m_ShipSkillMark = new();
    ZVCGameHud? m_ZVCGameHud;
    bool m_bIntrudeDummy;
    bool m_bIntrude;
    bool m_bLoadComplete;
    bool m_bShowUI = true;

    public ZVCGameClient()
    {
        m_ObjectPool = new ZVCObjectPool();
        Init();
    }

    /// <summary>The battle that the scene is about to load.</summary>
    public ZVMGameData? m_ZVMGameDataDummy { get; private set; }

    /// <summary>Above 1 for a battle whose cost and reward are multiplied.</summary>
    public int MultiplyReward { get; set; }

    protected override bool IsWatching => IsObserver(ZVCScenManager.CurrentUserData());

    static ZVCGameOptionData? Options => ZVCScenManager.GetScenManager()?.GetGameOptionData();

    ZVCGameHud Hud => GetGameHud();

    ZVM_GAME_STATE State => m_ZVMGameRuntimeData.m_ZVM_GAME_STATE;

    ZVM_GAME_TYPE GameType => m_ZVMGameData?.m_ZVM_GAME_TYPE ?? ZVM_GAME_TYPE.NGT_INVALID;

    bool IsLocal => m_ZVMGameData is { m_bLocal: true };

    bool IsWaveDungeon => GetDungeonType() == ZVM_DUNGEON_TYPE.NDT_WAVE;

    /// <summary>The player has joined while the battle ran.</summary>
    public bool GetIntrude() => m_bIntrude;

    public bool GetLoadComplete() => m_bLoadComplete;

    public ZVMGameData? GetGameDataDummy() => m_ZVMGameDataDummy;

    public ZVCEffectManager GetZVCEffectManager() => m_ZVCEffectManager;

    public override ZVMDamageEffectManager GetDEManager() => m_DEManager;

    public override ZVMDamageEffect? GetDamageEffect(int DEUID) => m_DEManager.GetDamageEffect((short)DEUID);

    public SpriteRenderer? GetMapInvalidLandRenderer() => m_Map.GetInvalidLandRenderer();

    public ZVMGameRuntimeTeamData? GetMyRunTimeTeamData() => m_ZVMGameRuntimeData.GetMyRuntimeTeamData(m_MyTeam);

    public int GetRemainSupplyOfTeamA() => m_ZVMGameData?.m_TeamASupply ?? 0;

    public bool IsShowUI() => m_bShowUI;

    public bool IsPause() => m_ZVMGameRuntimeData.m_bPause;

    public bool HasTimeLimit() => GameType is >= ZVM_GAME_TYPE.NGT_DUNGEON and not ZVM_GAME_TYPE.NGT_TUTORIAL;

    public override void Init()
    {
        ObjectParentRestore();
        base.Init();
        m_bLoadComplete = false;
        m_ShipSkillMark.Init();
        m_ZVCEffectManager.Init();
        m_DEManager.Init(this);
        m_Map.Init();
        m_BattleCondition.Init();
        Hud.Init(this);
        ResetCamera();
        ResetDeploying();
        ResetCostHolders();
        ResetCourse();
        ResetCutIns();
        m_ZVC_OPEN_POPUP_TYPE_AFTER_PAUSE = ZVC_OPEN_POPUP_TYPE_AFTER_PAUSE.NOPTAP_GAME_OPTION_POPUP;
        m_ZVMGameRuntimeData.m_ZVM_GAME_STATE = NGS_INVALID;
    }

    public ZVCGameHud GetGameHud() => m_ZVCGameHud ?? NewGameHud();

    public ZVCGameHud NewGameHud()
    {
        m_ZVCGameHud?.Clear();
        return m_ZVCGameHud =
            ZVCReplayMgr.IsPlayingReplay() ? new ZVCGameHudReplay()
            : IsWatching ? new ZVCGameHudObserver()
            : new ZVCGameHud();
    }

    /// <summary>Asks the pending record, so that the answer is the same before and after the load.</summary>
    public bool IsObserver(ZVMUserData? cZVMUserData) =>
        m_ZVMGameDataDummy is { m_ZVM_GAME_TYPE: ZVM_GAME_TYPE.NGT_PVP_PRIVATE } game
        && cZVMUserData is { m_UserUID: var uid }
        && uid != game.m_ZVMGameTeamDataA.m_user_uid
        && uid != game.m_ZVMGameTeamDataB.m_user_uid
        && ZVMOpenTagManager.IsSystemOpened(SystemOpenTagType.PVP_PRIVATE_OBSERVE_MODE);

    public void SetGameDataDummy(ZVMGameData? gameData, bool bIntrude = false)
    {
        (m_ZVMGameDataDummy, m_bIntrudeDummy) = (gameData, bIntrude);
        if (
            gameData is { m_DungeonID: >= 1 }
            && ZVMDungeonManager.GetDungeonTemplet(gameData.m_DungeonID)
                is { m_DungeonTempletBase.m_DungeonType: not ZVM_DUNGEON_TYPE.NDT_WAVE } dungeon
            && ZVMUnitManager.GetUnitTempletBase(dungeon.m_BossUnitStrID) is { } boss
        )
        {
            gameData.m_ZVMGameTeamDataB.m_UserNickname = boss.GetUnitName();
        }
    }

    public override void SetGameData(ZVMGameData? cZVMGameData, bool bIntrude)
    {
        Log.Debug("<color=#FFFF00>ZVCGameClient.SetGameData()</color>");
        base.SetGameData(cZVMGameData, bIntrude);
        if (cZVMGameData is null)
        {
            return;
        }

        m_bIntrude = bIntrude;
        ZVCAdjustManager.OnEnterDungeon(cZVMGameData.m_DungeonID);
        m_MyTeam = ChooseSide(cZVMGameData);
        Hud.CurrentViewTeamType = m_MyTeam;
        ResetWinLoseWaitTime();
        Log.Info("ZVCGameClient.SetGameData End");
    }

    public void SetGameRuntimeData(ZVMGameRuntimeData cZVMGameRuntimeData) => m_ZVMGameRuntimeData = cZVMGameRuntimeData;

    public override ZVMUnit? CreateNewUnitObj() => m_ObjectPool.OpenObj(ZVM_OBJECT_POOL_TYPE.NOPT_ZVCUnitClient) as ZVMUnit;

    public void SetShowUI(bool bShowUI, bool bDev)
    {
        if (bShowUI == m_bShowUI)
        {
            return;
        }

        m_bShowUI = bShowUI;
        Hud.SetShowUI(bShowUI, bDev);
        Hud.SetLeftMenu(m_ZVMGameRuntimeData);
        foreach (var unit in m_listZVMUnit)
        {
            (unit as ZVCUnitClient)?.SetShowUI();
        }
    }

    ZVM_TEAM_TYPE ChooseSide(ZVMGameData game)
    {
        // The host on this device names no player in its teams.
        if (ZVCScenManager.CurrentUserData() is not { } user || game.m_bLocal || IsObserver(user))
        {
            return ZVM_TEAM_TYPE.NTT_A1;
        }

        var isStrangersReplay = ZVCReplayMgr.IsPlayingReplay() && game.m_ZVMGameTeamDataB.m_user_uid != user.m_UserUID;
        return isStrangersReplay ? ZVM_TEAM_TYPE.NTT_A1 : game.GetTeamType(user.m_UserUID);
    }
}
