/*
 * Turns the end of a phase run's battle into the data of the result screen. The missions come from
 * the phase and its clear data, while the rewards join those of the run with those of its last
 * dungeon. First-time and medal rewards are split off last, once the sums are complete.
 */
using static Veltrane.Client.ZVCUIBattleStatistics;

namespace Veltrane.Client;

public sealed partial class ZVCUIResult
{
    public static BattleResultData MakePhaseResultData(
        int stageID,
        ZVMArmyData armyData,
        ZVMPacket_GAME_END_NOT sPacket,
        BattleData? battleData
    )
    {
        var stage = ZVMStageTemplet.Find(stageID);
        if (stage?.PhaseTemplet is not { } phase)
        {
            // Without a stage or phase the result is empty, and the log tells which was missing.
            Log.Error(stage is null ? "phase clear : StageTemplet Not Found!!" : "phase clear : PhaseTemplet  Not Found!!");
            return new();
        }

        var (clear, data) = (sPacket.phaseClearData, NewResult(sPacket.win, battleData));
        (data.m_stageID, data.m_ZVM_GAME_TYPE) = (stageID, ZVM_GAME_TYPE.NGT_PHASE);
        (data.m_bShowMedal, data.m_bShowBonus) = (true, sPacket.win && phase.BonusResult);
        if (HasMissions(stage, sPacket.deckIndex))
        {
            // The first medal is for winning; the other two need clear data and stay unearned
            // without it.
            data.m_lstMissionData =
            [
                new(DUNGEON_GAME_MISSION_TYPE.DGMT_CLEAR, 0, sPacket.win),
                new(phase.m_DGMissionType_1, phase.m_DGMissionValue_1, clear is { missionResult1: true }),
                new(phase.m_DGMissionType_2, phase.m_DGMissionValue_2, clear is { missionResult2: true }),
            ];
        }

        TakeRewards(data, clear is not null, clear?.rewardData, clear?.oneTimeRewards);
        // An event deck is not one of the army's decks, so no deck index is passed for it.
        TakeUnitExp(data, armyData, phase.IsUsingEventDeck() ? ZVMDeckIndex.None : sPacket.deckIndex, sPacket.updatedUnits);
        var lastBattle = sPacket.dungeonClearData;
        // The last dungeon reports its rewards separately, so they are added to the run's.
        data.m_RewardData = Sum(data.m_RewardData, lastBattle?.rewardData);
        data.m_OnetimeRewardData = Sum(data.m_OnetimeRewardData, lastBattle?.oneTimeRewards);
        var wasCleared = User.CheckStageCleared(stage);
        // True only for a stage cleared before, with either no clear data or every mission met and
        // no mission reward. If a reward did arrive, this is false and the reward is passed on
        // below.
        var hadAllMedals =
            wasCleared && clear is null or { missionResult1: true, missionResult2: true, missionRewardResult: true, missionReward: null };
        SplitFirstRewards(
            data,
            stage,
            sPacket.win && !wasCleared,
            hadAllMedals ? null : Sum(clear?.missionReward?.DeepCopy(), lastBattle?.missionReward)
        );
        return data;
    }
}
