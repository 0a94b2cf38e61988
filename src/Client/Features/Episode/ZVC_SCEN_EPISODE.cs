namespace Veltrane.Client;

/// <summary>One episode: its acts and stages, or one of the two screens of the side cases. Battles lead back here.</summary>
public sealed class ZVC_SCEN_EPISODE() : ZVC_SCEN_BASIC(ZVM_SCEN_ID.NSI_EPISODE)
{
    public const int CasesEpisode = 50;
    public const int SecretCasesEpisode = 51;
    const int NoAct = -1;

    int m_EpisodeID;
    int m_ReservedActID = NoAct;
    bool m_bFirstOpen = true;

    /// <summary>Watched, and not yet known to the server: the report may be lost with the connection. 0 for none.</summary>
    int m_ReservedCutscenDungeonClearDGID;

    public EPISODE_DIFFICULTY Difficulty { get; set; }

    static ZVCUIEpisodeViewer? Viewer => ZVCUIEpisodeViewer.OpenedInstance;

    bool ShowsCases => GetCurrEPCategory() == EPISODE_CATEGORY.EC_VELTRANECASE;

    public int GetEpisodeID() => m_EpisodeID;

    public void SetEpisodeID(int episodeID) => (m_EpisodeID, m_ReservedActID) = (episodeID, NoAct);

    public EPISODE_CATEGORY GetCurrEPCategory() => ZVMEpisodeTemplet.Find(m_EpisodeID)?.m_EPCategory ?? EPISODE_CATEGORY.EC_MAINSTREAM;

    public void SetFirstOpen() => m_bFirstOpen = true;

    public int GetReservedActID() => m_ReservedActID;

    public void SetReservedActID(int actID) => m_ReservedActID = actID;

    public void SetReservedCutscenDungeonClearDGID(int dungeonID) => m_ReservedCutscenDungeonClearDGID = dungeonID;

    /// <summary>The next opening shows the details of that battle's stage.</summary>
    public static void SetReservedDungeonPopup(string battleStrID) => ZVCUIEpisodeViewer.SetReservedDungeonPopup(battleStrID);

    /// <summary>The next opening of the personal cases goes straight to that one.</summary>
    public static void SetVeltraneCaseNormalActID(int actID) => ZVCUIEpisodeViewerVC.SetActID(actID);

    /// <summary>From a list of episodes: at the latest act that the player has reached.</summary>
    public void Enter(ZVMEpisodeTemplet episode)
    {
        SetEpisodeID(episode.m_EpisodeID);
        SetFirstOpen();
        // A difficulty chosen elsewhere is kept only where it can be played.
        if (!ZVMEpisodeMgr.IsPossibleEpisode(Operations.User, episode, Difficulty))
        {
            Difficulty = EPISODE_DIFFICULTY.NORMAL;
        }

        Operations.GoTo(ZVM_SCEN_ID.NSI_EPISODE);
    }

    /// <summary>The next opening shows the list that the stage stands in.</summary>
    public void ReturnTo(ZVMStageTemplet stage)
    {
        SetEpisodeID(stage.EpisodeId);
        SetReservedDetailSettingWithoutEPID(stage);
        if (stage.EpisodeId == CasesEpisode)
        {
            SetVeltraneCaseNormalActID(stage.ActId);
            m_bFirstOpen = false;
        }
    }

    public void SetReservedDetailSettingWithoutEPID(ZVMStageTemplet stage) =>
        (m_ReservedActID, Difficulty) = (stage.ActId, stage.m_Difficulty);

    public override void ScenLoadUIStart()
    {
        base.ScenLoadUIStart();
        if (!ShowsCases)
        {
            ZVCUIEpisodeViewer.OpenNewInstanceAsync();
            ZVCPopupDungeonInfo.PreloadInstance();
            ZVCUIEpisodeViewer.PreLoad(m_EpisodeID);
        }
    }

    protected override ZVCUIBase?[] FirstScreens => ShowsCases ? [] : [ZVCUIEpisodeViewer.Instance];

    public override void ScenStart()
    {
        base.ScenStart();
        ZVCCamera.EnableBloom(false);
        if (m_bFirstOpen)
        {
            SetVeltraneCaseNormalActID(0);
            ZVCUIEpisodeViewerVCS.ForgetBook();
        }

        OpenViewer(bFirstOpen: true);
        if (m_ReservedCutscenDungeonClearDGID > 0)
        {
            ZVCPacketSender.Send_ZVMPacket_CUTSCENE_DUNGEON_CLEAR_REQ(m_ReservedCutscenDungeonClearDGID);
        }

        m_bFirstOpen = false;
    }

    public override void ScenEnd()
    {
        base.ScenEnd();
        CloseViewers();
        ZVCUIManager.CloseInstance(ZVCUIEpisodeViewer.LoadedInstance);
        ZVCUIManager.CloseInstance(ZVCUIEpisodeViewerVC.LoadedInstance);
        ZVCUIManager.CloseInstance(ZVCUIEpisodeViewerVCS.LoadedInstance);
        UnloadUI();
    }

    public override void DoAfterLogout()
    {
        (m_ReservedActID, m_ReservedCutscenDungeonClearDGID, m_bFirstOpen, Difficulty) = (NoAct, 0, true, EPISODE_DIFFICULTY.NORMAL);
        SetReservedDungeonPopup("");
    }

    public void ReopenEpisodeView()
    {
        CloseViewers();
        OpenViewer(m_bFirstOpen);
    }

    /// <summary>The player's record is another one now, so all is filled anew.</summary>
    public static void ProcessRelogin()
    {
        if (!ZVCGameEventManager.IsEventPlaying())
        {
            Operations.GoTo(ZVM_SCEN_ID.NSI_EPISODE);
        }
    }

    public static void OnCloseResultPopup() => ZVCContentManager.ShowContentUnlockPopup(TutorialCheck);

    public static void TutorialCheck()
    {
        if (Operations.Manager.GetNowScenID() == ZVM_SCEN_ID.NSI_EPISODE)
        {
            ZVCTutorialManager.TutorialRequired(TutorialPoint.EpisodeResult);
        }
    }

    public static void OnRecv(ZVMPacket_WARFARE_GAME_GIVE_UP_ACK _) => Viewer?.m_ZVCUIEPDungeonSlotMgr.ReserveEPExtraDataOpen();

    public static void SetTutorialMainstreamGuide(ZVCGameEventTemplet eventTemplet, Action Complete)
    {
        if (Viewer is { } viewer)
        {
            viewer.SetTutorialMainstreamGuide(eventTemplet, Complete);
        }
        else
        {
            Complete();
        }
    }

    public static SceneObject? GetStageSlot(int stageIndex) => Viewer?.GetStageSlotRect(stageIndex);

    public static SceneObject? GetActSlot(int actIndex) => Viewer?.GetActSlotRect(actIndex);

    public static SceneObject? GetVeltraneCaseSlot(int unitID) => ZVCUIEpisodeViewerVC.OpenedInstance?.GetSlotByUnitID(unitID);

    public static ZVCUIVCNormalSlot? GetVeltraneCaseListItem(int stageIndex) =>
        ZVCUIVeltraneCaseNormal.OpenedInstance?.GetItemByStageIdx(stageIndex);

    static void CloseViewers()
    {
        ZVCUIEpisodeViewer.CheckInstanceAndClose();
        ZVCUIEpisodeViewerVC.CheckInstanceAndClose();
        ZVCUIEpisodeViewerVCS.CheckInstanceAndClose();
    }

    void OpenViewer(bool bFirstOpen)
    {
        if (ZVMEpisodeTemplet.Find(m_EpisodeID) is not { } episode)
        {
            // Without an episode there would be no screen, and no way back.
            Operations.GoTo(ZVM_SCEN_ID.NSI_OPERATION);
        }
        else if (!ShowsCases)
        {
            ZVCUIEpisodeViewer.Instance?.Open(episode, bFirstOpen, Difficulty);
        }
        else if (m_EpisodeID == SecretCasesEpisode)
        {
            ZVCUIEpisodeViewerVCS.Instance?.Open(episode);
        }
        else if (m_EpisodeID == CasesEpisode)
        {
            ZVCUIEpisodeViewerVC.Instance?.Open(episode);
        }

        m_ReservedActID = NoAct;
    }

    public override void CatchUp() => ProcessRelogin();
}
