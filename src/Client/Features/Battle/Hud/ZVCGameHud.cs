using static Veltrane.Model.ZVM_GAME_TYPE;

namespace Veltrane.Client;

/// <summary>
/// All that lies over a running battle. The game client makes one for each battle and tells it what happens; its objects belong to
/// the battle's scene. Before <see cref="InitUI"/> it has none, and every call does nothing.
/// </summary>
public partial class ZVCGameHud
{
    const string Bundle = "AB_UI_ZVM_UI_HUD";

    ZVCGameClient? m_GameClient;

    /// <summary>The side whose cards are shown.</summary>
    public virtual ZVM_TEAM_TYPE CurrentViewTeamType
    {
        get => MyTeam;
        set { }
    }

    protected ZVMGameData? GameData => m_GameClient?.GetGameData();

    protected ZVM_TEAM_TYPE MyTeam => m_GameClient?.m_MyTeam ?? ZVM_TEAM_TYPE.NTT_INVALID;

    ZVM_GAME_TYPE GameType => GameData?.m_ZVM_GAME_TYPE ?? NGT_INVALID;

    bool IsPractice => GameType == NGT_PRACTICE;

    bool IsPlaying => m_GameClient?.GetGameRuntimeData().m_ZVM_GAME_STATE == ZVM_GAME_STATE.NGS_PLAY;

    bool HasControl => m_GameClient?.EnableControlByGameType() == true;

    /// <summary>Of no kind in a match between players.</summary>
    ZVM_DUNGEON_TYPE DungeonType => GameData?.IsPVE() == true ? m_GameClient!.GetDungeonType() : ZVM_DUNGEON_TYPE.NDT_INVALID;

    bool IsRaid => DungeonType is ZVM_DUNGEON_TYPE.NDT_RAID or ZVM_DUNGEON_TYPE.NDT_SOLO_RAID;

    bool IsWaves => DungeonType == ZVM_DUNGEON_TYPE.NDT_WAVE;

    bool IsDamageRace => DungeonType == ZVM_DUNGEON_TYPE.NDT_DAMAGE_ACCRUE;

    public ZVCGameClient? GetGameClient() => m_GameClient;

    public ZVMGameTeamData? GetCurrentViewTeamData() => GameData?.GetTeamData(CurrentViewTeamType);

    public void Init(ZVCGameClient cGameClient)
    {
        m_GameClient = cGameClient;
        ResetViews();
    }

    public void LoadUI(ZVMGameData cZVMGameData)
    {
        m_GameHudPractice?.SetEnable(IsPractice);
        m_NUF_GAME_HUD_TOP?.SetActive(!IsPractice);
        m_NUF_GAME_HUD_QUICK_CAMERA?.SetActive(!IsPractice);
        LoadDeck(cZVMGameData);
        LoadUserIcon(cZVMGameData);
        m_ZVCGameHUDRepeatOperation?.SetUI(cZVMGameData);
        LoadWidgets(cZVMGameData);
        PrepareAlerts(cZVMGameData);
    }

    public void LoadComplete(ZVMGameData cZVMGameData)
    {
        SetUserInfoUI(cZVMGameData);
        if (GetCurrentViewTeamData() is { } team)
        {
            ShowCardsOf(team);
        }

        m_NUF_GAME_HUD_MSG_OBJECT?.Object.Hide();
        m_AlertEnv?.SetActive(false);
        m_AlertPhase?.SetActive(false);
        SetUserIconColor(bTeamA: true, Color.White);
        SetUserIconColor(bTeamA: false, Color.White);
        UnSelectUnitDeckAll();
        UnSelectShipSkillDeckAll();
        SetAttackPointUI();
        SetWaveUI();
        SetGageUI();
        SetMinimapUI();
        SetMainGageSkillCool(cZVMGameData);
        SetEnableRemainUnitCountUI(cZVMGameData);
        m_ZVCUIHudRespawnGage?.SetSupply(m_GameClient?.GetRemainSupplyOfTeamA() ?? 0);
        SetNetworkLatencyLevel(1);
        var isTutorial = ZVMDungeonManager.IsTutorialDungeon(cZVMGameData.m_DungeonID);
        if (isTutorial)
        {
            // The tutorial's events hand out the cards one by one.
            HideHud(bEventControl: true);
        }

        m_NUF_GAME_HUD_UI_HIDE?.SetActive(!isTutorial);
        m_GameHudPractice?.LoadComplete(cZVMGameData);
        m_ZVCGameHUDArtifact.View?.SetUI(cZVMGameData);
        m_ZVCGameHudEmoticon.View?.SetUI(cZVMGameData);
        m_ZVCGameHudCombo.View?.SetUI(cZVMGameData, MyTeam);
    }

    public void StartGame(ZVMGameRuntimeData cZVMGameRuntimeData)
    {
        if (m_GameClient is not { } game)
        {
            return;
        }

        SetAutoEnable();
        ChangeGameSpeedTypeUI(cZVMGameRuntimeData.m_ZVM_GAME_SPEED_TYPE);
        if (game.GetMyRunTimeTeamData() is { } team)
        {
            ChangeGameAutoSkillTypeUI(team.m_ZVM_GAME_AUTO_SKILL_TYPE);
        }

        RefreshClassGuide();
        SetTimeWarningFX(false);
        RefreshDeckAwaken();
        SetMultiply(IsPractice ? 1 : game.MultiplyReward);
        TakeBackLockedSettings(game);
        m_ZVM_UI_HUD_PAUSE?.SetActive(!IsPractice);
        PauseIcon?.Sprite = ZVCResourceUtility.GetOrLoadAssetResource<Sprite>("kit", game.CanPause ? "ICON_PAUSE" : "ICON_SETTINGS");
        SetLeftMenu(cZVMGameRuntimeData);
        TogglePause(cZVMGameRuntimeData.m_bPause, isLesson: false);
        m_ZVCGameHUDArtifact.View?.PlayEffectNoticeAni();
        StartKillCount(game);
    }

    public void Update(float fDeltaTime)
    {
        if (m_GameClient is not { } game || m_NUF_GAME_HUD is null || GameData is null)
        {
            return;
        }

        UpdateGameTimeUI(game);
        UpdateAttackPointUI(fDeltaTime);
        m_ZVCGameHudCombo.View?.UpdatePerFrame(GetCurrentViewTeamData()?.GetTC_Combo());
        m_ZVCUIHudRespawnGage?.Update(fDeltaTime);
        UpdateMainGage(game, fDeltaTime);
        ProcessHotkey();
        UpdateDeck(game, fDeltaTime);
        UpdateMiniMapCamera(game);
        RepeatHeldQuickCam(game);
        SetUnitCountMaxSameTime(game);
        UpdateHudAlert();
    }

    public void Clear()
    {
        CloseWidgets();
        CleanupAllHudAlert();
        if (m_NUF_GAME_HUD is not null)
        {
            // Also after a battle that was left unfinished: the field would go on catching the pointer.
            ZVCUIManager.m_NUF_GAME_TOUCH_OBJECT?.Hide();
        }
    }

    public void SetShowUI(bool bShowUI, bool bDev) => m_NUF_GAME_HUD?.SetActive(bShowUI);

    public void HUD_HIDE() => ShowWholeHud(false);

    public void HUD_UNHIDE() => ShowWholeHud(true);

    /// <summary>The player cannot bring back a HUD that is hidden this way.</summary>
    public void DevHideHud(bool bHide)
    {
        ShowWholeHud(!bHide);
        m_NUF_GAME_HUD_UI_UNHIDE?.Hide();
    }

    void ShowWholeHud(bool isShown)
    {
        m_GameClient?.SetShowUI(isShown, bDev: true);
        m_NUF_GAME_HUD_UI_UNHIDE?.SetActive(!isShown);
        m_NUF_GAME_HUD_UI_HIDE?.SetActive(isShown);
        if (m_root?.FindDeep("NUF_BEFORE_HUD_CONTROL_EFFECT") is { } effects)
        {
            // These effects are to be seen without the HUD too.
            effects.SetParent(m_root.FindDeep(isShown ? "NUF_BEFORE_HUD_CONTROL_EFFECT_ANCHOR" : "NUF_AFTER_HUD_EFFECT"), keepWorld: false);
        }
    }

    void ResetViews()
    {
        m_ZVCUIHudRespawnGage?.Init();
        foreach (var gauge in m_mainGages)
        {
            gauge.Init();
        }

        m_ZVCUIMainSkillCoolRight?.Init();
        Array.ForEach(m_ZVCUIHudDeck, static card => card.Init());
        Array.ForEach(m_ZVCUIHudShipSkillDeck, static card => card.Init());
        Array.ForEach(m_ZVCUIHudTacticalCommandDeck, static card => card.Init());
        m_SelectUnitDeckIndex = m_SelectShipSkillDeckIndex = NoCard;
        m_RemainGameTimeInt = null;
    }
}
