using static Veltrane.Client.ZVCUIDeckViewer;
using static Veltrane.Model.ZVM_SCEN_ID;

namespace Veltrane.Client;

/// <summary>
/// Between a stage and its battle: the squad screen, or the event deck where the stage has one. The opener calls SetDungeonInfo first.
/// </summary>
public sealed partial class ZVC_SCEN_DUNGEON_ATK_READY() : ZVC_SCEN_BASIC(NSI_DUNGEON_ATK_READY)
{
    const ZVM_DECK_TYPE m_UsedDeckType = ZVM_DECK_TYPE.NDT_DAILY;

    readonly WanderingCamera camera = new();
    ZVMStageTemplet? m_StageTemplet;
    ZVMDungeonTempletBase? m_DungeonTempletBase;
    int m_eventDeckIndex;
    DeckContents m_deckContents;
    string m_BGMName = "";
    ZVMDeckIndex m_LastDeckIndex;

    static ZVCScenManager ScenManager => ZVCScenManager.GetScenManager()!;

    static ZVMUserData? User => ZVCScenManager.CurrentUserData();

    public ZVMStageTemplet? GetStageTemplet() => m_StageTemplet;

    public ZVMDungeonTempletBase? GetDungeonTempletBase() => m_DungeonTempletBase;

    public ZVMDeckIndex GetLastDeckIndex() => m_LastDeckIndex;

    public void SetReservedBGM(string bgmName) => m_BGMName = bgmName;

    public void SetDungeonInfo(ZVMDungeonTempletBase dungeon, DeckContents contents = DeckContents.NORMAL) =>
        Prepare(dungeon.StageTemplet, dungeon, dungeon.m_UseEventDeck, contents);

    public void SetDungeonInfo(ZVMStageTemplet stage, DeckContents contents = DeckContents.NORMAL) =>
        Prepare(stage, stage.DungeonTempletBase, stage.GetEventDeckID(), contents);

    /// <summary>The places of a stage's own deck are filled from the picker, whose making would hold up the first click.</summary>
    protected override ZVCUIBase?[] FirstScreens =>
        m_eventDeckIndex != 0 ? [ZVCUIPrepareEventDeck.Instance, ZVCUIUnitSelectList.Instance] : [ZVCUIDeckViewer.Instance];

    public override void ScenStart()
    {
        base.ScenStart();
        if (StartPrologue() || (m_deckContents == DeckContents.PHASE && ZVCPhaseManager.PlayNextPhase()))
        {
            return;
        }

        WanderingCamera.Start();
        if (m_eventDeckIndex != 0)
        {
            OpenEventDeck();
        }
        else if (m_StageTemplet is { EpisodeTemplet: not null } stage)
        {
            ZVCUIDeckViewer.Instance?.Open(SquadOptions(stage));
        }
    }

    public override void PlayScenMusic()
    {
        if (m_deckContents == DeckContents.SHADOW_PALACE && m_BGMName.Length > 0)
        {
            ZVCSoundManager.PlayMusic(m_BGMName, false, 1, false, 0);
        }
        else if (m_deckContents != DeckContents.PHASE || !ZVCPhaseManager.IsPhaseOnGoing())
        {
            base.PlayScenMusic();
        }
    }

    public override void ScenUpdate() => camera.Update();

    public override void ScenEnd()
    {
        base.ScenEnd();
        ZVCUIPrepareEventDeck.CheckInstanceAndClose();
        if (ZVCUIDeckViewer.OpenedInstance is { } squads)
        {
            m_LastDeckIndex = squads.GetSelectDeckIndex();
            squads.Close();
        }
    }

    public override void DoAfterLogout()
    {
        Prepare(null, null, 0, DeckContents.NORMAL);
        (m_LastDeckIndex, m_SelectedDeckIndex, m_SelectedEventDeck) = (ZVMDeckIndex.None, ZVMDeckIndex.None, null);
        (m_LastMultiplyRewardCount, m_bOperationSkip) = (1, false);
    }

    static void OfferRuns(ref DeckViewerOption options, ZVMStageTemplet stage)
    {
        if (!ZVCContentManager.IsContentsUnlocked(ContentsType.OPERATION_MULTIPLY))
        {
            return;
        }

        var most = stage.DungeonTempletBase?.m_RewardMultiplyMax ?? 1;
        if (most > 1)
        {
            (options.bUsableMultiply, options.bUsableOperationSkip) = (!stage.m_bActiveBattleSkip, stage.m_bActiveBattleSkip);
        }

        if (stage.m_bActiveBattleSkip)
        {
            var held = User?.m_InventoryData.GetCountMiscItem(options.CostItemID) ?? 0;
            most = (int)Math.Min(OperationCounter.MAX_COUNT_MULTIPLY_AND_SKIP, held / Math.Max(1, options.CostItemCount));
        }

        options.OperationMultiplyMax = stage.EntriesLeft() is > 0 and int left ? Math.Min(most, left) : most;
    }

    void Prepare(ZVMStageTemplet? stage, ZVMDungeonTempletBase? dungeon, int eventDeckID, DeckContents contents) =>
        (m_StageTemplet, m_DungeonTempletBase, m_eventDeckIndex, m_deckContents, m_BGMName) = (stage, dungeon, eventDeckID, contents, "");

    void OpenEventDeck()
    {
        if (
            ZVMDungeonManager.GetEventDeckTemplet(m_eventDeckIndex) is { } slots
            && !ZVCTutorialManager.IsTutorialDungeon(m_DungeonTempletBase?.m_DungeonID ?? 0)
            && ZVMDungeonManager.IsEventDeckSelectRequired(slots, !ZVCOperatorUtil.IsHide())
        )
        {
            ZVCUIPrepareEventDeck.Instance?.Open(m_StageTemplet, m_DungeonTempletBase, OnEventDeckConfirm, OnBackButton, m_deckContents);
            return;
        }

        OnEventDeckConfirm(m_StageTemplet, m_DungeonTempletBase, new());
        // Refused, and there is no screen to go back from: the player gets the deck to look at, and its buttons.
        if (!isStarting)
        {
            ZVCUIPrepareEventDeck.Instance?.Open(m_StageTemplet, m_DungeonTempletBase, OnEventDeckConfirm, OnBackButton, m_deckContents);
        }
    }

    DeckViewerOption SquadOptions(ZVMStageTemplet stage)
    {
        if (m_LastDeckIndex.m_eDeckType != m_UsedDeckType || User?.m_ArmyData.GetDeckData(m_LastDeckIndex) is null)
        {
            m_LastDeckIndex = new(m_UsedDeckType, 0);
        }

        var resources = ZVMEpisodeMgr.GetEPTabLstID(stage.EpisodeCategory);
        var options = new DeckViewerOption
        {
            MenuName = ZVCStringTable.GetString("SI_DP_ATTACK_READY"),
            eDeckviewerMode = stage.EpisodeCategory switch
            {
                EPISODE_CATEGORY.EC_DAILY => DeckViewerMode.PrepareDungeonBattle_Daily,
                EPISODE_CATEGORY.EC_VELTRANECASE => DeckViewerMode.PrepareDungeonBattleWithoutCost,
                _ => DeckViewerMode.PrepareDungeonBattle,
            },
            upsideMenuShowResourceList = resources.Count > 0 ? resources : null,
            dOnSideMenuButtonConfirm = UI_DUNGEON_START_CLICK,
            DeckIndex = m_LastDeckIndex,
            dOnBackButton = OnBackButton,
            SelectLeaderUnitOnOpen = true,
            bEnableDefaultBackground = true,
            CostItemID = stage.m_StageReqItemID == 0 ? ZVMMain.IMI_ZERODUZE : stage.m_StageReqItemID,
            CostItemCount = stage.EntryCost(),
            StageBattleStrID = stage.m_StageBattleStrID,
            bShowRepeatOperBtn = !stage.m_bNoAutoRepeat,
        };
        OfferRuns(ref options, stage);
        return options;
    }

    void OnBackButton()
    {
        ScenManager.Get_ZVC_SCEN_SHADOW_BATTLE()?.SetShadowPalaceID(User?.m_ShadowPalace.currentPalaceId ?? 0);
        var opener = m_deckContents switch
        {
            DeckContents.SHADOW_PALACE => NSI_SHADOW_BATTLE,
            DeckContents.FIERCE_BATTLE_SUPPORT => NSI_FIERCE_BATTLE_SUPPORT,
            DeckContents.GUILD_COOP => NSI_GUILD_COOP,
            _ => NSI_EPISODE,
        };
        if (opener == NSI_FIERCE_BATTLE_SUPPORT)
        {
            ScenManager.Get_ZVC_SCEN_FIERCE_BATTLE_SUPPORT()?.m_iReservationBossGroupID = Fierce?.CurBossGroupID ?? 0;
        }

        if (opener == NSI_EPISODE && m_StageTemplet is not null)
        {
            Operations.EpisodeScene.ReturnTo(m_StageTemplet);
        }

        ScenManager.ScenChangeFade(opener);
    }
}
