using System.Collections;
using static Veltrane.Client.Operations;
using static Veltrane.Model.EPISODE_CATEGORY;

namespace Veltrane.Client;

/// <summary>One episode: its acts in the side column, the stages of the chosen one, and the difficulty.</summary>
[ScreenLayout(Bundle, "ZVM_EPISODE_Panel", ZVCUIManager.eUIBaseRect.UIFrontCommon)]
public sealed partial class ZVCUIEpisodeViewer : SingleScreen<ZVCUIEpisodeViewer>
{
    const float SecondsBeforeAutoMove = 1.5f;

    /// <summary>The battle whose details the next opening shows.</summary>
    static string m_ReservedDungeonStrID = "";

    ZVMEpisodeTemplet episode = null!;
    EPISODE_DIFFICULTY m_Difficulty;
    Routine? arrival;

    public ZVCUIEPActSlotMgr m_ZVCUIEPActSlotMgr = null!;
    public ZVCUIEPDungeonSlotMgr m_ZVCUIEPDungeonSlotMgr = null!;
    public ZVCUIComToggle m_tglDIFFICULTY_01 = null!;
    public ZVCUIComToggle m_tglDIFFICULTY_02 = null!;
    public SceneObject m_ZVM_UI_OPERATION_DIFFICULTY = null!;

    public override string MenuName => ZVCUtilString.GetEpisodeCategory(Category);

    public override string GuideTempletID => ZVCUIOperationViewer.GuideOf(Category);

    public override IReadOnlyList<int> UpsideMenuShowResourceList =>
        episode?.subTemplet?.ResourceIdList is { Count: > 0 } own ? own : ZVMEpisodeMgr.GetEPTabLstID(Category);

    EPISODE_CATEGORY Category => episode?.m_EPCategory ?? EC_COUNT;

    TutorialPoint? LessonPoint =>
        Category switch
        {
            EC_MAINSTREAM => TutorialPoint.Episode,
            EC_DAILY => TutorialPoint.DailyEpisode,
            EC_SUPPLY => TutorialPoint.SupplyGuide,
            _ => null,
        };

    public static void SetReservedDungeonPopup(string battleStrID) => m_ReservedDungeonStrID = battleStrID;

    public void Open(ZVMEpisodeTemplet shown, bool bFirstOpen, EPISODE_DIFFICULTY difficulty)
    {
        (episode, m_Difficulty) = (shown, difficulty);
        if (!CheckDifficulty(difficulty))
        {
            EpisodeScene.Difficulty = m_Difficulty = EPISODE_DIFFICULTY.NORMAL;
        }

        UIOpened();
        var reserved = EpisodeScene.GetReservedActID();
        SetUIByEPTemplet(
            reserved > 0 ? reserved
            : bFirstOpen ? 0
            : m_ZVCUIEPActSlotMgr.ActID
        );
        UpdateINGWarfareDirectGoUI();

        (var stage, m_ReservedDungeonStrID) = (ZVMEpisodeMgr.FindStageTempletByBattleStrID(m_ReservedDungeonStrID), "");
        // A lesson that is due points at the stages themselves.
        if (
            stage is not null
            && (LessonPoint is not { } point || ZVCTutorialManager.TutorialRequired(point, play: false) == TutorialStep.None)
        )
        {
            m_ZVCUIEPDungeonSlotMgr.ShowDetails(stage);
        }

        arrival = StartRoutine(MoveToNewAct());
    }

    /// <summary>Something may have covered the screen before it had told its news.</summary>
    public override void UnHide()
    {
        base.UnHide();
        if (arrival is { IsRunning: false, IsCompleted: false })
        {
            arrival = StartRoutine(MoveToNewAct());
        }
    }

    public override void CloseInternal()
    {
        StopAllRoutines();
        arrival = null;
        m_ZVCUIEPActSlotMgr.Close();
        ZVCUIOperationIntro.CheckInstanceAndClose();
        IllustrationFrame.ClearBelow(Object);
        base.CloseInternal();
    }

    public override void OnBackButton() => GoTo(ZVM_SCEN_ID.NSI_OPERATION);

    public override void RefreshPrices() => UpdateTicketCountUI();

    /// <summary>Stages have their days, and so many entries for each.</summary>
    public override void OnPeriodChange() => ResetUIByCurrentSetting();

    public void ResetUIByCurrentSetting() => SetUIByEPTemplet(m_ZVCUIEPActSlotMgr.ActID);

    /// <summary>Points at a stage: the step's number is its index, its string the act.</summary>
    public void SetTutorialMainstreamGuide(ZVCGameEventTemplet eventTemplet, Action Complete)
    {
        m_ZVCUIEPActSlotMgr.SelectActSlot(int.TryParse(eventTemplet.StringValue, out var actID) ? actID : 1);
        var slot = m_ZVCUIEPDungeonSlotMgr.GetSlotByStageIndex(eventTemplet.Value);
        if (slot is null || !ZVCGameEventManager.CapturePress(slot.Object, eventTemplet, slot.InvokeSelectSlot + Complete))
        {
            Complete();
        }
    }

    public SceneObject? GetStageSlotRect(int stageIndex) => m_ZVCUIEPDungeonSlotMgr.GetSlotByStageIndex(stageIndex)?.Object;

    public SceneObject? GetActSlotRect(int actIndex) => m_ZVCUIEPActSlotMgr.GetSlotByActIndex(actIndex)?.Object;

    protected override void InitUI()
    {
        m_ZVCUIEPActSlotMgr.InitUI(ShowAct);
        m_ZVCUIEPDungeonSlotMgr.InitUI(this);
        m_tglDIFFICULTY_02.m_bGetCallbackWhileLocked = true;
        ZVCUtil.SetToggleValueChangedDelegate(m_tglDIFFICULTY_01, _ => OnChangeDifficulty(EPISODE_DIFFICULTY.NORMAL));
        ZVCUtil.SetToggleValueChangedDelegate(m_tglDIFFICULTY_02, _ => OnChangeDifficulty(EPISODE_DIFFICULTY.HARD));
        InitHeader();
    }

    /// <param name="actID">The latest act is shown in place of one that cannot be played.</param>
    void SetUIByEPTemplet(int actID)
    {
        m_ZVCUIEPActSlotMgr.ResetUIByData(episode, m_Difficulty);
        m_ZVCUIEPActSlotMgr.SelectActSlot(actID);
    }

    /// <summary>For daily drills and supply runs the column lists episodes, so that may be another one.</summary>
    void ShowAct(ZVMEpisodeTemplet chosen, ZVMActTemplet act)
    {
        if (chosen != episode)
        {
            episode = chosen;
            EpisodeScene.SetEpisodeID(chosen.m_EpisodeID);
        }

        SetUpperUI(act);
        SetDifficultyUI();
        m_ZVCUIEPDungeonSlotMgr.Open(episode, act, m_Difficulty);
    }

    bool IsOpenDifficulty(EPISODE_DIFFICULTY difficulty) =>
        difficulty == EPISODE_DIFFICULTY.NORMAL || ZVMEpisodeMgr.IsPossibleEpisode(User, episode, difficulty);

    /// <summary>Whether the difficulty is open. If not, tells the player what opens it.</summary>
    bool CheckDifficulty(EPISODE_DIFFICULTY difficulty)
    {
        var isOpen = IsOpenDifficulty(difficulty);
        if (!isOpen && episode.GetActTemplet(1, difficulty)?.FirstStage is { } first)
        {
            ZVCPopupMessageManager.AddPopupMessage(ZVCContentManager.MakeUnlockConditionString(first.m_UnlockInfo, bSimple: false));
        }

        return isOpen;
    }

    void SetDifficultyUI()
    {
        m_ZVM_UI_OPERATION_DIFFICULTY.SetActive(Category != EC_DAILY && episode.UseDifficulty);
        m_tglDIFFICULTY_02.SetLock(!IsOpenDifficulty(EPISODE_DIFFICULTY.HARD), bForce: true);
        m_tglDIFFICULTY_01.Select(m_Difficulty == EPISODE_DIFFICULTY.NORMAL, bForce: true);
        m_tglDIFFICULTY_02.Select(m_Difficulty == EPISODE_DIFFICULTY.HARD, bForce: true);
    }

    void OnChangeDifficulty(EPISODE_DIFFICULTY difficulty)
    {
        if (difficulty != m_Difficulty && CheckDifficulty(difficulty))
        {
            EpisodeScene.Difficulty = m_Difficulty = difficulty;
            ResetUIByCurrentSetting();
        }
    }

    /// <summary>Lets the player see the medals that opened an act, then turns to it.</summary>
    IEnumerator MoveToNewAct()
    {
        if (m_ZVCUIEPActSlotMgr.NewActID > 0)
        {
            yield return Wait.Until(static () => !ZVCUIManager.IsAnyPopupOpened());
            yield return Wait.Seconds(SecondsBeforeAutoMove);
            if (m_ZVCUIEPActSlotMgr.NewActID is > 0 and var act && !ZVCUIManager.IsAnyPopupOpened())
            {
                m_ZVCUIEPActSlotMgr.SelectActSlot(act);
            }
        }

        ZVCContentManager.ShowContentUnlockPopup(TutorialCheck_Open);
    }

    void TutorialCheck_Open()
    {
        if (LessonPoint is { } point)
        {
            ZVCTutorialManager.TutorialRequired(point);
        }
    }
}
