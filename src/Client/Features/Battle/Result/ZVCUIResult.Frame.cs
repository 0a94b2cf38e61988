using static Veltrane.Client.ZVCASUIUnitIllust;
using static Veltrane.Model.ZVM_GAME_TYPE;

namespace Veltrane.Client;

// What stands around the pages.
public sealed partial class ZVCUIResult
{
    /// <summary>Of the result that the screen is filled with.</summary>
    int number;

    static ZVMStageTemplet? StageOfBattle() =>
        BattleStage.Game?.GetGameData() switch
        {
            { m_ZVM_GAME_TYPE: NGT_DUNGEON } game => ZVMDungeonManager.GetDungeonTempletBase(game.m_DungeonID)?.StageTemplet,
            { m_ZVM_GAME_TYPE: NGT_WARFARE } game => ZVMWarfareTemplet.Find(game.m_WarfareID)?.StageTemplet,
            { m_ZVM_GAME_TYPE: NGT_PHASE } => ZVCPhaseManager.GetStageTemplet(),
            _ => null,
        };

    static bool IsDisplayMultiplyUI() =>
        BattleStage.Game?.GetGameData()?.m_ZVM_GAME_TYPE switch
        {
            NGT_DUNGEON or NGT_WARFARE => StageOfBattle() is { EpisodeCategory: not EPISODE_CATEGORY.EC_VELTRANECASE },
            NGT_SHADOW_PALACE => ZVMOpenTagManager.IsSystemOpened(SystemOpenTagType.SHADOW_PALACE_MULTIPLY),
            _ => false,
        };

    /// <summary>A frame with nothing in it: a page that the caller does not fill stays off.</summary>
    void Prepare(Action? onClose, eTitleType title, string subtitle = "")
    {
        // An offer between the pages of one result may be bought: whoever waits for that result goes on first.
        Close();
        if (Object.ActiveSelf)
        {
            // One that still waits for its scene is not open yet.
            CloseInternal();
        }

        StopAllRoutines();
        number++;
        (dOnClose, dOnTouchGameRecord) = (onClose, null);
        UnHide();
        Object.Show();
        CloseAllSubUI();
        SelectTitle(title);
        HideCommonObjects();
        m_Squad.Leave();
        m_amtorDoubleToken.Object.Hide();
        m_objUserBuff.SetActive(ZVCScenManager.CurrentUserData()?.m_companyBuffDataList is { Count: > 0 });
        SetOperationMultiply(1, bShow: false);
        SetContractPoint(0);
        m_lbGetTitle.Text = subtitle;
        m_objTitle.SetActive(subtitle.Length > 0 && subtitle != ZVCUtilString.GET_STRING_RESULT_MISSION);
    }

    void CloseAllSubUI()
    {
        foreach (var page in GetSubUIEnumerator())
        {
            page.Close();
            page.ProcessRequired = false;
        }
    }

    void HideCommonObjects()
    {
        m_objBottomButton.Hide();
        m_csbtnTrimRetry.Object.Hide();
        HideSharing();
        m_RepeatBadge.Object.Hide();
        m_btnBattleStatistics.Object.Hide();
        m_btnReplayBattleStatistics.Object.Hide();
        m_RESULT_WIN_Bonus_Type.Hide();
        m_ASSIST.Hide();
    }

    void OfferStatistics(ZVCUIBattleStatistics.BattleData? battleData, ZVCUIComStateButton button)
    {
        button.Object.SetActive(battleData is not null);
        dOnTouchGameRecord = battleData is null ? null : () => OnClickBattleStatistics(battleData);
    }

    /// <summary>Who has hit a guild's boss has helped, and who has felled it has won.</summary>
    void ShowHeading(ZVM_GAME_TYPE type, BATTLE_RESULT_TYPE result)
    {
        var (isReport, isAssist) = (type == NGT_FIERCE, type == NGT_GUILD_DUNGEON_BOSS && result != BATTLE_RESULT_TYPE.BRT_WIN);
        m_WIN.SetActive(!isReport && !isAssist);
        m_LOSE.SetActive(!isReport && !isAssist);
        m_WIN_BATTLE_REPORT.SetActive(isReport);
        m_LOSE_BATTLE_REPORT.SetActive(isReport);
        m_ASSIST.SetActive(isAssist);
    }

    /// <summary>The leader of the player's side stands beside the result, and the others below it. They take it as it is.</summary>
    /// <param name="result">None for a fight that was not to be decided yet.</param>
    void ShowFighters(ZVCUIBattleStatistics.BattleData? battleData, BATTLE_RESULT_TYPE? result)
    {
        var (mood, hasWon) = result switch
        {
            BATTLE_RESULT_TYPE.BRT_WIN => (eAnimation.UNIT_IDLE, true),
            BATTLE_RESULT_TYPE.BRT_LOSE => (eAnimation.UNIT_DESPAIR, false),
            _ => (eAnimation.UNIT_SERIOUS, (bool?)null),
        };
        ShowSquad(battleData?.Fighters ?? [], hasWon);
        m_LeaderView.SetDefaultAnimation(mood);
    }

    /// <param name="squad">The leader first.</param>
    void ShowSquad(IEnumerable<ZVMUnitData> squad, bool? hasWon)
    {
        if (squad.FirstOrDefault() is { } leader)
        {
            m_LeaderView.SetCharacterIllust(leader, leader.m_SkinID);
        }
        else
        {
            ShowHost([]);
        }

        m_Squad.Show(squad.Skip(1), hasWon);
    }

    void LeaveRoomForSquad()
    {
        float? room = null;
        foreach (var page in GetSubUIEnumerator())
        {
            if (page.Object.IsActive)
            {
                var left = page.Object.Parent!.Size.Y + page.Object.AnchoredPosition.Y - page.FilledHeight;
                room = Math.Min(room ?? left, left);
            }
        }

        // Between two pages all stays as it is.
        if (room is { } free)
        {
            m_Squad.StandIn(free);
        }
    }

    /// <summary>The best of the new people stands beside what has come; where nobody is new, the player's companion from home does.</summary>
    void ShowHost(List<ZVMRewardData?> rewards)
    {
        var newcomers = rewards
            .OfType<ZVMRewardData>()
            .SelectMany(static reward =>
                reward.unitDataList.Select(static unit => unit.m_UnitID).Concat(reward.operatorList.Select(static one => one.id))
            )
            .Select(static id => ZVMUnitManager.GetUnitTempletBase(id))
            .OfType<ZVMUnitTempletBase>();
        if (newcomers.MaxBy(static unit => (unit.m_bAwaken, unit.m_ZVM_UNIT_GRADE)) is { } best)
        {
            m_LeaderView.SetCharacterIllust(best, bAsync: true);
        }
        else if (ZVCScenManager.CurrentUserData() is { } user)
        {
            m_LeaderView.SetCharacterIllust(user.m_ArmyData.GetUnitFromUID(user.GetBackgroundUnitInfo(0)?.unitUid ?? 0), bAsync: true);
        }
    }

    void ShowBonusType()
    {
        var bonus = StageOfBattle()?.m_BuffType ?? RewardTuningType.None;
        m_RESULT_WIN_Bonus_Type.SetActive(bonus != RewardTuningType.None);
        if (bonus != RewardTuningType.None)
        {
            m_RESULT_WIN_Bonus_Type_icon.Sprite = ZVCUtil.GetBounsTypeIcon(bonus);
        }
    }

    void SetOperationMultiply(int multiply, bool bShow)
    {
        m_objOperationMultiply.SetActive(bShow && multiply > 1);
        m_txtOperationMultiply.Text = ZVCStringTable.GetString("SI_DP_MULTIPLY_OPERATION_VALUE_2", multiply);
    }

    void SetContractPoint(long iCnt)
    {
        m_objContractPoint.SetActive(iCnt != 0);
        m_lbContractPoint.Text = ZVCStringTable.GetString("SI_PF_RESULT_CONTRACT_POINT", iCnt);
    }
}
