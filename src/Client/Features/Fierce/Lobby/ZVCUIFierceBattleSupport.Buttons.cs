/*
 * Binds the screen's buttons and holds what they do. Going into battle takes two steps: the ready
 * button only turns the screen to its ready state, and the start button checks again, sends the
 * penalty, hands the dungeon to the preparation scene and changes to it. UpdatePenaltyUI also
 * serves the other parts of the class and is handed to the penalty popup as its callback.
 */
using static Veltrane.Client.ZVCFierceBattleSupportDataMgr.FIERCE_STATUS;

namespace Veltrane.Client;

public sealed partial class ZVCUIFierceBattleSupport
{
    internal const string ShopTab = "TAB_SEASON_FIERCE_POINT";

    public ZVCUIComStateButton m_FIERCE_BATTLE_BUTTON_READY = null!;
    public ZVCUIComStateButton m_FIERCE_BATTLE_BUTTON_START = null!;
    public Label m_lbStartCost = null!;
    public Label m_lbAdvisedPower = null!;
    public ZVCUIComStateButton m_FIERCE_BATTLE_NOW_BOSS_SCORE_BUTTON_RESET = null!;
    public ZVCUIComStateButton m_FIERCE_BATTLE_BUTTON_SCORE_REWARD = null!;
    public SceneObject m_FIERCE_BATTLE_BUTTON_SCORE_REWARD_REDDOT = null!;
    public ZVCUIComStateButton m_FIERCE_BATTLE_BUTTON_RANK_INFO = null!;
    public ZVCUIComStateButton m_FIERCE_BATTLE_BUTTON_RANK_SHORTCUT = null!;
    public SceneObject m_FIERCE_BATTLE_BUTTON_RANK_SHORTCUT_REDDOT = null!;
    public ZVCUIComStateButton m_FIERCE_BATTLE_BUTTON_BOSS_PERSONAL_RANK = null!;
    public ZVCUIComStateButton m_csbtnShop = null!;
    public ZVCUIComStateButton m_csbtnSelfPenalty = null!;
    public SceneObject m_objSelfPenaltyDesc = null!;
    public Label m_lbSelfPenaltyDesc = null!;

    public void UpdatePointRewardRedDot() => m_FIERCE_BATTLE_BUTTON_SCORE_REWARD_REDDOT.SetActive(Season.IsCanReceivePointReward());

    public void UpdatePenaltyUI()
    {
        m_csbtnSelfPenalty.SetLock(!IsNightmare);
        // Outside the nightmare form the text is empty, and an empty text hides the description
        // below.
        var bonus = IsNightmare ? Season.GetStringCurBossSelfPenalty() : "";
        m_objSelfPenaltyDesc.SetActive(bonus.Length > 0);
        m_lbSelfPenaltyDesc.Text = bonus;
        m_lbAdvisedPower.Text = $"{Season.GetRecommandOperationPower():N0}";
        // With no current boss the count is null, which is written as an empty text, so the cost
        // stays blank.
        m_lbStartCost.Text = $"{Season.GetBossGroupTemplet()?.StageReqItemCount}";
    }

    void InitButtons()
    {
        ZVCUtil.SetToggleValueChangedDelegate(m_MY_BEST_DECK_Toggle, OnClickBestLineUp);
        ZVCUtil.SetBindFunction(m_FIERCE_BATTLE_NOW_BOSS_SCORE_BUTTON_RESET, OnClickClearData);
        // After the season this button is locked, but a touch still has to reach OnClickReady,
        // which then says that the period is over.
        m_FIERCE_BATTLE_BUTTON_READY.m_bGetCallbackWhileLocked = true;
        ZVCUtil.SetBindFunction(m_FIERCE_BATTLE_BUTTON_READY, OnClickReady);
        ZVCUtil.SetBindFunction(m_FIERCE_BATTLE_BUTTON_START, OnClickPrepare);
        // The popup is fetched at the touch and not at binding; if there is none, nothing happens.
        ZVCUtil.SetBindFunction(m_FIERCE_BATTLE_BUTTON_SCORE_REWARD, static () => ZVCUIPopupFierceBattleScoreReward.Instance?.Open());
        ZVCUtil.SetBindFunction(m_FIERCE_BATTLE_BUTTON_RANK_INFO, static () => ZVCUIPopupFierceBattleRewardInfo.Instance?.Open());
        ZVCUtil.SetBindFunction(m_FIERCE_BATTLE_BUTTON_RANK_SHORTCUT, OnClickPopUpLeaderBoard);
        ZVCUtil.SetBindFunction(m_FIERCE_BATTLE_BUTTON_BOSS_PERSONAL_RANK, OnClickOpenRankingPopup);
        ZVCUtil.SetBindFunction(m_csbtnShop, static () => ZVCUIShop.ShopShortcut(ShopTab));
        // Locked outside the nightmare form; the touch has to come through so that
        // OnClickSelfPenalty can tell the player why.
        m_csbtnSelfPenalty.m_bGetCallbackWhileLocked = true;
        ZVCUtil.SetBindFunction(m_csbtnSelfPenalty, OnClickSelfPenalty);
    }

    void OnClickReady()
    {
        // The status is read at the touch, since the season may have ended after the button was
        // last drawn.
        if (Season.GetStatus() == FS_ACTIVATE)
        {
            UpdateUIAni(UI_STATUS.US_READY);
        }
        else
        {
            Prompts.Say(ZVM_ERROR_CODE.NEC_FAIL_FIERCE_GAME_PERIOD_OUT);
        }
    }

    void OnClickPrepare()
    {
        if (!Season.IsCanStart())
        {
            return;
        }

        // Looked up before anything is sent, so a missing dungeon leaves neither a penalty request
        // nor a change of scene behind.
        if (ZVMDungeonManager.GetDungeonTempletBase(Season.GetTargetDungeonID()) is not { } dungeon)
        {
            Log.Error("던전 정보를 확인 할 수 없습니다. ZVCUIFierceBattleSupport::OnClickPrepare()");
            return;
        }

        Season.SendPenaltyReq();
        var scenes = ZVCScenManager.GetScenManager()!;
        // The scene is given its dungeon and the kind of deck before the change begins, because it
        // has to know them when it comes up.
        scenes.Get_SCEN_DUNGEON_ATK_READY()?.SetDungeonInfo(dungeon, DeckContents.FIERCE_BATTLE_SUPPORT);
        scenes.ScenChangeFade(ZVM_SCEN_ID.NSI_DUNGEON_ATK_READY);
    }

    static void OnClickClearData()
    {
        // The period is tested first, then whether there are any points to lose; only then is the
        // player asked. The boss's id is read at the confirmation, so the current boss must not
        // change while the question is open.
        if (Season.GetStatus() != FS_ACTIVATE)
        {
            Prompts.Say(ZVM_ERROR_CODE.NEC_FAIL_FIERCE_GAME_PERIOD_OUT);
        }
        else if (Season.GetPoint() < 1)
        {
            Prompts.Tell("SI_PF_FIERCE_BATTLE_RESET_FAIL");
        }
        else
        {
            Prompts.AskText(
                ZVCStringTable.GetString("SI_PF_FIERCE_DATA_RESET_DESC_02", Season.GetCurBossName()),
                static () => ZVCPacketSender.Send_ZVMPacket_FIERCE_BOSS_RESET_REQ(Season.CurBossID)
            );
        }
    }

    static void OnClickPopUpLeaderBoard()
    {
        if (ZVMLeaderBoardTemplet.Find(LeaderBoardType.BT_FIERCE, 0) is { } board)
        {
            ZVCPopupLeaderBoardSingle.Instance?.OpenSingle(board);
        }
    }

    void OnClickOpenRankingPopup()
    {
        // Opens at once if the full ranking is already held. Otherwise only the request goes out,
        // and nothing opens from here.
        if (Season.IsHasFierceRankingData(All: true))
        {
            OpenFierceRankingSideUI();
        }
        else
        {
            ZVCPacketSender.Send_ZVMPacket_LEADERBOARD_FIERCE_BOSSGROUP_LIST_REQ(Season.CurBossGroupID, bIsAll: true);
        }
    }

    void OnClickSelfPenalty()
    {
        if (IsNightmare)
        {
            // The popup gets UpdatePenaltyUI as its callback, so that the bonus, advised power and
            // cost here can follow a new choice.
            ZVCPopupFierceBattleSelfPenalty.Instance?.Open(UpdatePenaltyUI);
        }
        else
        {
            Prompts.Say("SI_DP_FIERCE_NO_PENALTY_TEXT");
        }
    }
}
