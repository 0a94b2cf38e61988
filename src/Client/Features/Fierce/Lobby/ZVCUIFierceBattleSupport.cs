/*
 * Draws the season lobby and decides what may be chosen in it. Open checks access, asks for
 * rankings and hands over to ResetUI, which picks a boss, redraws and starts the matching
 * animation. The chosen boss is kept in the season's data manager rather than here, so SelectBoss
 * writes it there and the redraw reads it back. m_curUIStatus steers the rest: it blocks a change
 * of boss in the ready state and helps decide what the back button does. ShowTime runs again while
 * the screen is open, to keep the clock and the entry count current.
 */
using static Veltrane.Client.ZVCFierceBattleSupportDataMgr;
using static Veltrane.Client.ZVCFierceBattleSupportDataMgr.FIERCE_STATUS;

namespace Veltrane.Client;

/// <summary>
/// The season's bosses, and how the player stands against each. From the overview one gets ready for the boss that is shown; when the bosses
/// have left, the final ranking takes its place.
/// </summary>
[ScreenLayout("ab_ui_zvm_ui_fierce_battle", "ZVM_UI_FIERCE_BATTLE", ZVCUIManager.eUIBaseRect.UIFrontCommon)]
public sealed partial class ZVCUIFierceBattleSupport : SingleScreen<ZVCUIFierceBattleSupport>
{
    readonly FrameTimer everySecond = new();
    readonly List<ZVCUIFierceBattleBossListSlot> m_lstBossSlot = [];

    public SceneObject m_FIERCE_BATTLE_BOSS_SLOT_LIST = null!;
    public ZVCUIFierceBattleBossListSlot m_pfbBossSlot = null!;
    public Label m_FIERCE_BATTLE_TIME_TEXT = null!;
    public Label m_FIERCE_BATTLE_TOTAL_SCORE_TEXT_1 = null!;
    public Label m_FIERCE_BATTLE_TOTAL_SCORE_TEXT_2 = null!;
    public SceneObject m_FIERCE_BATTLE_BUTTON_EnterLimit = null!;
    public Label m_EnterLimit_TEXT = null!;

    public override string MenuName => ZVCStringTable.GetString("SI_PF_FIERCE");

    public override string GuideTempletID => "ARTICLE_FIERCE_INFO";

    /// <summary>Another object after each sign-in.</summary>
    static ZVCFierceBattleSupportDataMgr Season => ZVCScenManager.GetScenManager()!.GetZVCFierceBattleSupportDataMgr();

    static ZVMFierceTemplet? SeasonRow => Season.FierceTemplet;

    /// <param name="BossGroupID">0: the season's first.</param>
    public void Open(int BossGroupID)
    {
        // A refused player gets the message with Leave as its callback, and the return comes
        // before UIOpened, so the screen is not opened.
        if (!Season.IsCanAccessFierce())
        {
            Prompts.TellText(Season.GetAccessDeniedMessage(), ZVC_SCEN_FIERCE_BATTLE_SUPPORT.Leave);
            return;
        }

        // Asked for on each opening outside the active phase, for as long as the player has points
        // and SetReceivedRankReward has not been called.
        if (Season.GetStatus() != FS_ACTIVATE && Season.IsPossibleRankReward())
        {
            ZVCPacketSender.Send_ZVMPacket_FIERCE_COMPLETE_RANK_REWARD_REQ();
        }

        AskForRankings();
        // SelectBoss does nothing in the ready state, so a status left from an earlier visit would
        // keep the boss asked for here from being chosen.
        m_curUIStatus = UI_STATUS.US_NONE;
        UpdateBossListSlot();
        ResetUI(BossGroupID);
        UIOpened();
    }

    /// <summary>Other bosses have taken the place of those that are shown.</summary>
    public void OnNewSeason()
    {
        AskForRankings();
        ResetUI();
    }

    public void ResetUI(int BossGroupID = 0)
    {
        // Without a season, or with one that has no boss groups, nothing is touched; otherwise the
        // first group serves as the fallback. With groups 11 and 12, a request for 12 selects 12,
        // while 0 selects 11.
        if (SeasonRow?.FierceBossGroupIdList is not [var first, ..] groups)
        {
            return;
        }

        SelectBoss(groups.Contains(BossGroupID) ? BossGroupID : first);
        // Comes after SelectBoss because the slots are marked from CurBossGroupID; drawn earlier,
        // they would still show the boss chosen before.
        UpdateUI();
        UpdateUIAni(Season.GetStatus() == FS_ACTIVATE ? UI_STATUS.US_INTRO : UI_STATUS.US_RESULT);
        HideBestDeck();
    }

    public void UpdateUI()
    {
        UpdateBossListSlot();
        UpdateMainUI();
        UpdateSideUI();
    }

    public override void CloseInternal()
    {
        base.CloseInternal();
        m_FIERCE_BATTLE_BOSS_IllustView.CleanUp();
        m_FierceBattleRankingSideUI.Object.Hide();
    }

    public override void UnHide()
    {
        base.UnHide();
        if (ZVCTutorialManager.TutorialRequired(TutorialStep.FierceLobby))
        {
            ResetUI();
        }

        UpdateUIAni(Idle(m_curUIStatus), bForce: true);
    }

    public override void OnPeriodChange() => UpdateMainUI();

    public override void OnBackButton()
    {
        if (m_FierceBattleRankingSideUI.Object.ActiveSelf)
        {
            m_FierceBattleRankingSideUI.Object.Hide();
        }
        else if (m_curUIStatus == UI_STATUS.US_READY)
        {
            UpdateUIAni(UI_STATUS.US_BACK);
        }
        else
        {
            ZVC_SCEN_FIERCE_BATTLE_SUPPORT.Leave();
        }
    }

    protected override void InitUI()
    {
        m_FIERCE_BATTLE_BOSS_IllustView.Init();
        InitRanking();
        InitButtons();
    }

    protected override void OnFrame()
    {
        if (IsOpen && everySecond.IsDue())
        {
            ShowTime();
        }
    }

    static void AskForRankings() =>
        SeasonRow?.FierceBossGroupIdList.ForEach(static group =>
            ZVCPacketSender.Send_ZVMPacket_LEADERBOARD_FIERCE_BOSSGROUP_LIST_REQ(group, bIsAll: false)
        );

    void ShowTime()
    {
        if (SeasonRow is not { } season)
        {
            return;
        }

        // FierceGameEnd is local time and is turned into UTC before the comparison. In the result
        // state the end-of-season text is passed over, and the manager's own time string is shown.
        var isOver = m_curUIStatus != UI_STATUS.US_RESULT && ZVCSynchronizedTime.IsFinished(ZVMTime.LocalToUTC(season.FierceGameEnd));
        m_FIERCE_BATTLE_TIME_TEXT.Text = isOver ? ZVCStringTable.GetString("SI_PF_FIERCE_ACTIVATE_SEASON_END") : Season.GetLeftTimeString();
        // Missing user data counts as no entries used. With a limit of 3 and 1 used, the text
        // receives 2 and 3.
        var used = ZVCScenManager.CurrentUserData()?.GetStatePlayCnt(ZVMFierceConst.StageId, IsServiceTime: true) ?? 0;
        m_EnterLimit_TEXT.Text = ZVCStringTable.GetString(
            "SI_PF_FIERCE_ENTER_LIMIT",
            season.DailyEnterLimit - used,
            season.DailyEnterLimit
        );
    }

    void UpdateBossListSlot()
    {
        var groups = SeasonRow?.FierceBossGroupIdList ?? [];
        foreach (var (slot, group) in m_lstBossSlot.ShowCopies(groups, m_pfbBossSlot, m_FIERCE_BATTLE_BOSS_SLOT_LIST))
        {
            slot.SetData(Season.GetStatus() == FS_ACTIVATE, group, Season.GetPlayableLevel(group));
            slot.OnClicked(group == Season.CurBossGroupID);
            // Bound again at each redraw, since a reused slot may stand for another group and the
            // handler captures the group itself.
            ZVCUtil.SetBindFunction(slot.m_csbtnBtn, () => SelectBoss(group));
        }
    }

    void UpdateMainUI()
    {
        m_FIERCE_BATTLE_BUTTON_RANK_SHORTCUT_REDDOT.SetActive(ZVCAlarmManager.CheckFierceDailyRewardNotify());
        m_FIERCE_BATTLE_TOTAL_SCORE_TEXT_1.Text = $"{Season.GetTotalPoint():N0}";
        m_FIERCE_BATTLE_TOTAL_SCORE_TEXT_2.Text = Season.GetRankingTotalDesc();
        ShowTime();
    }

    /// <summary>Whoever is getting ready stays with the boss that he has chosen.</summary>
    void SelectBoss(int group)
    {
        if (m_curUIStatus == UI_STATUS.US_READY)
        {
            return;
        }

        m_lstBossSlot.ForEach(slot => slot.OnClicked(slot.m_fierceBossGroupID == group));
        Season.SetBossGroupID(group);
        HideBestDeck();
        UpdateSideUI();
    }
}
