using static Veltrane.Model.ZVM_MISSION_COND;

namespace Veltrane.Model;

public sealed partial class ZVMMissionTemplet
{
    const int HoursOfDay = 24;

    public void Validate()
    {
        ZVMTempletError.Require(m_Times >= 0, $"[ZVMMissionManager] Invalid m_Times value. m_Times:{m_Times} < 0");
        ZVMTempletError.Require(m_MissionCond.mission_cond != NONE, $"Invalid Mission CondData. MissionId:{m_MissionID}");
        Require(m_MissionRequire != m_MissionID, $"requires itself. CounterGroupId: {m_GroupId} MissionTabID: {m_MissionTabId}");
        Require(
            m_MissionRequire <= 0 || ZVMMissionManager.GetMissionTemplet(m_MissionRequire) is not null,
            $"requires an unknown mission. m_MissionRequire : {m_MissionRequire}"
        );
        ValidateRewards();
        ValidateDates();
        if (FaultOfValues() is { } fault)
        {
            Require(false, $"{m_MissionCond.mission_cond} {fault}. m_Times:{m_Times} values:{string.Join(',', m_MissionCond.value1)}");
        }
    }

    void ValidateRewards()
    {
        foreach (var (type, id, count) in m_MissionRewardOpened.Where(static reward => reward is { reward_type: not 0, reward_id: >= 1 }))
        {
            Require(
                ZVMRewardTemplet.IsValidReward(type, id) && count >= 1,
                $"invalid reward. reward_type : {type}, reward_id : {id}, reward_value : {count}"
            );
            Require(
                m_TabTemplet.m_MissionType != ZVM_MISSION_TYPE.BINGO || type == ZVM_REWARD_TYPE.RT_BINGO_TILE,
                $"a bingo mission can only give tiles. reward_type : {type}"
            );
        }
    }

    void ValidateDates()
    {
        Require(
            !ZVMMissionManager.ContainsCounterGroupResetData(m_GroupId)
                || (m_ResetCounterGroupId && !string.IsNullOrWhiteSpace(m_TabTemplet.intervalId)),
            $"its count is reset with a tab, and it is not. CounterGroupId: {m_GroupId} MissionTabID: {m_MissionTabId}"
        );
        Require(
            m_DateStrID.Length == 0 || m_TabTemplet.m_MissionType is < ZVM_MISSION_TYPE.TUTORIAL or > ZVM_MISSION_TYPE.REPEAT_WEEKLY,
            $"cannot have a period. MissionType:{m_TabTemplet.m_MissionType} MissionTabID: {m_MissionTabId}"
        );
    }

    string? FaultOfValues()
    {
        var (values, endHour) = (m_MissionCond.value1, m_MissionCond.value2);
        return m_MissionCond.mission_cond switch
        {
            USE_RESOURCE or COLLECT_RESOURCE when values.Count == 0 => "needs an item",
            USE_ZERODUZE or DONATE_MISSION_ITEM when m_Times <= 0 => "needs a count",
            USE_ZERODUZE when values.Count > 0 => "takes no values",
            COLLECT_EQUIP_ENCHANT_LEVEL or DONATE_MISSION_ITEM when values.Count != 1 => "needs exactly one value",
            DONATE_MISSION_ITEM when ZVMItemManager.GetItemMiscTempletByID(values[0]) is null => "names an unknown item",
            ACHIEVEMENT_CLEARED when values.Count > 0 && values.Count < m_Times => "names too few missions",
            LOGIN_TIMES when values.Count == 0 || endHour == 0 || m_Times != 1 || m_ResetInterval != ZVM_MISSION_RESET_INTERVAL.DAILY =>
                "needs a first and a last hour, once a day",
            LOGIN_TIMES when values[0] > endHour => $"begins after its last hour {endHour}",
            LOGIN_TIMES when values[0] is < 0 or > HoursOfDay => "begins at no hour of the day",
            PVP_NPC_CLEAR or PVP_NPC_PLAY when values.Count > 1 => "takes one value at most",
            _ => null,
        };
    }

    void Require(bool holds, string fault) => ZVMTempletError.Require(holds, $"[MissionTemplet: {m_MissionID}] {fault}");
}
