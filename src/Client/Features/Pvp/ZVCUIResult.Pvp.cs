using static Veltrane.Client.ZVCUIBattleStatistics;
using static Veltrane.Model.ZVM_GAME_TYPE;

namespace Veltrane.Client;

public sealed partial class ZVCUIResult
{
    public static BattleResultData? MakePvPResultData(
        BATTLE_RESULT_TYPE battleResultType,
        ZVMItemMiscData? cZVMItemMiscData,
        BattleData? battleData,
        ZVM_GAME_TYPE gameType
    )
    {
        var before = gameType == NGT_PVP_PRIVATE ? User.m_PvpData : ZVCPVPManager.GetState(User, gameType);
        if (before is null)
        {
            Log.Error($"[ZVCUIResult.MakePvPResultData] 모르는 게임타입이 들어옴 - {gameType}");
            return null;
        }

        var season = ZVCPVPManager.FindPvPSeasonID(gameType, ZVCSynchronizedTime.GetServerUTCTime());
        var score = ZVCUtil.GetFinalPVPScore(before, gameType);
        var tier = season == before.SeasonID ? before.LeagueTierID : ZVCPVPManager.TierOfScore(gameType, season, score)?.LeagueTier ?? 0;
        return new()
        {
            m_BATTLE_RESULT_TYPE = battleResultType,
            m_ZVM_GAME_TYPE = gameType,
            m_bShowMedal = true,
            m_lstMissionData = [new(DUNGEON_GAME_MISSION_TYPE.DGMT_CLEAR, 0, battleResultType == BATTLE_RESULT_TYPE.BRT_WIN)],
            m_OrgPVPScore = score,
            m_OrgPVPTier = tier,
            m_OrgDoubleToken = ZVCUIResultSubUIReward.DoubleTokenCount,
            m_RewardData = cZVMItemMiscData is null ? null : new() { miscItemDataList = [cZVMItemMiscData] },
            m_battleData = battleData,
        };
    }

    /// <summary>What a match has paid, beside the leader who fought for it. When that is nothing, the outcome stands above.</summary>
    public void OpenPvpResult(BattleResultData result, Action? onClose)
    {
        if (result.m_RewardData is null && !ZVCReplayMgr.IsPlayingReplay())
        {
            OpenUnpaidResult(result, onClose, result.m_battleData, isFriendly: false);
            return;
        }

        OpenComplexResult(
            result.m_RewardData,
            onClose,
            result.m_OrgDoubleToken,
            result.m_battleData,
            bIgnoreAutoClose: true,
            bAllowRewardDataNull: true
        );
        ShowFighters(result.m_battleData, result.m_BATTLE_RESULT_TYPE);
    }

    public void OpenPrivatePvpResult(BattleResultData battleResultData, Action? onClose, ZVCUIBattleStatistics.BattleData? battleData) =>
        OpenUnpaidResult(battleResultData, onClose, battleData, isFriendly: true);

    void OpenUnpaidResult(BattleResultData battleResultData, Action? onClose, ZVCUIBattleStatistics.BattleData? battleData, bool isFriendly)
    {
        var title = battleResultData.m_BATTLE_RESULT_TYPE switch
        {
            BATTLE_RESULT_TYPE.BRT_WIN => eTitleType.WinPrivate,
            BATTLE_RESULT_TYPE.BRT_LOSE => eTitleType.LosePrivate,
            _ => eTitleType.DrawPrivate,
        };
        Prepare(onClose, title, ZVCUtilString.GET_STRING_RESULT_MISSION);
        ShowFighters(battleData, battleResultData.m_BATTLE_RESULT_TYPE);
        SetReward(
            new()
            {
                rewardData = battleResultData.m_RewardData,
                bIgnoreAutoClose = true,
                bAllowRewardDataNull = true,
                isFriendly = isFriendly,
            }
        );
        EndReplay();
        OfferStatistics(battleData, m_btnReplayBattleStatistics);
        Begin();
    }
}
