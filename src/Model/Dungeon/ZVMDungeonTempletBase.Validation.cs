/*
 * Checks a dungeon row in two rounds. CheckValidation runs during loading and sends missing
 * references to Log.ErrorAndExit; it looks up event decks and maps, so those tables must be filled
 * before dungeons are read. Validate tests reward numbers and gathers its findings in
 * ZVMTempletError, so one run can report several. Its phase checks depend on the references that
 * phase groups add through AddReference.
 */
namespace Veltrane.Model;

public sealed partial class ZVMDungeonTempletBase
{
    /// <summary>Runs while the row is read; the row stays whatever it finds.</summary>
    public void CheckValidation()
    {
        if (m_UseEventDeck > 0 && ZVMDungeonManager.GetEventDeckTemplet(m_UseEventDeck) is null)
        {
            Report($"이벤트 덱 정보가 존재하지 않음 m_DungeonID : {m_DungeonID}, useEventDeck : {m_UseEventDeck}");
        }

        if (m_DungeonType == ZVM_DUNGEON_TYPE.NDT_CUTSCENE && !HasCutscen())
        {
            Report($"컷씬 던전인데 컷씬 정보가 입력되어 있지 않음 m_DungeonID : {m_DungeonID}");
        }

        if (m_DungeonMapStrID.Length > 0 && ZVMMapManager.GetMapTempletByStrID(m_DungeonMapStrID) is null)
        {
            Report($"맵 정보가 존재하지 않음 m_DungeonID : {m_DungeonID}, m_DungeonMapStrID : {m_DungeonMapStrID}");
        }

        static void Report(string problem) => Log.ErrorAndExit($"[DungeonTempletBase] {problem}");
    }

    public void Validate()
    {
        ErrorIf(
            !IsRange(m_RewardCredit_Min, m_RewardCredit_Max),
            $"[DungeonTempletBase] invalid reward credit range. [{m_RewardCredit_Min},{m_RewardCredit_Max}]"
        );
        ErrorIf(
            !IsRange(m_RewardZeroduze_Min, m_RewardZeroduze_Max),
            $"[DungeonTempletBase] invalid reward eternium range. [{m_RewardZeroduze_Min}, {m_RewardZeroduze_Max}]"
        );
        ErrorIf(
            !IsRange(m_RewardInformation_Min, m_RewardInformation_Max),
            $"[DungeonTempletBase] invalid reward infomation range. [{m_RewardInformation_Min}, {m_RewardInformation_Max}"
        );
        ErrorIf(
            m_DungeonType == ZVM_DUNGEON_TYPE.NDT_CUTSCENE && m_bBonus_Resource,
            $"[DungeonTempletBase] bonusResult[{m_bBonus_Resource}] is invalid, CutScene dungeon must be bonusResult = false"
        );
        ErrorIf(
            m_RewardMultiplyMax < 1,
            $"[{m_DungeonID}] {m_DungeonStrID} 보상 배수의 맥스치가 0이하 입니다. value: {m_RewardMultiplyMax}"
        );
        // True only after a phase group has called AddReference; if Validate runs before that, the
        // phase checks are skipped without a message.
        if (IsPhaseDungeon())
        {
            CheckPhaseGivesNothing();
        }
    }

    /// <summary>
    /// Equal ends pass, so 0 to 0 stands for no reward; 5 to 3 and -1 to 3 fail. Decide relies on
    /// this order when it draws between the two ends.
    /// </summary>
    static bool IsRange(int min, int max) => min >= 0 && max >= min;

    /// <summary>
    /// The message is built before the call even when nothing is wrong, so its expressions must
    /// also work for a valid row.
    /// </summary>
    static void ErrorIf(bool wrong, string message)
    {
        if (wrong)
        {
            ZVMTempletError.Add(message);
        }
    }

    /// <summary>Reports rewards of a dungeon within a phase run, which pays for all its dungeons at once.</summary>
    void CheckPhaseGivesNothing()
    {
        CheckNoReward("크레딧", m_RewardCredit_Min, m_RewardCredit_Max);
        CheckNoReward("이터니움", m_RewardZeroduze_Min, m_RewardZeroduze_Max);
        CheckNoReward("정보", m_RewardInformation_Min, m_RewardInformation_Max);
        ErrorIf(m_bBonus_Resource, $"{DebugName} 페이즈 던전에 메달 보너스 비율이 설정되어 있음");
        ErrorIf(m_RewardUserEXP > 0, $"{DebugName} 페이즈 던전에 유저 경험치가 설정되어 있음:{m_RewardUserEXP}");
        ErrorIf(m_RewardUnitEXP > 0, $"{DebugName} 페이즈 던전에 유닛 경험치가 설정되어 있음:{m_RewardUnitEXP}");
        // Validate already rejects values below 1, which leaves exactly 1 for a phase dungeon.
        ErrorIf(m_RewardMultiplyMax > 1, $"{DebugName} 페이즈 던전에 중첩작전 배율이 설정되어 있음:{m_RewardMultiplyMax}");
        // The pairs are compared as a whole, so one mission type other than DGMT_NONE is enough
        // for a report.
        ErrorIf(
            (m_DGMissionType_1, m_DGMissionType_2) != (DUNGEON_GAME_MISSION_TYPE.DGMT_NONE, DUNGEON_GAME_MISSION_TYPE.DGMT_NONE),
            $"{DebugName} 페이즈 던전에 중첩작전 미션이 설정되어 있음:{m_DGMissionType_1} {m_DGMissionType_2}"
        );
    }

    /// <summary>
    /// A negative amount is not reported here, because IsRange in Validate has already caught it.
    /// </summary>
    void CheckNoReward(string name, int min, int max) =>
        ErrorIf(min > 0 || max > 0, $"{DebugName} 페이즈 던전에 {name} 보상이 설정되어 있음: {min} ~ {max}");
}
