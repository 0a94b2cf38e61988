using static Veltrane.Model.ZVMTempletError;

namespace Veltrane.Model;

public static partial class ZVMMissionManager
{
    public static void CheckValidation()
    {
        var groups = new MissionGroupIdValidator();
        Visit(files.Missions, DicMissionId, static mission => mission.Validate());
        Visit(files.Missions, DicMissionId, groups.Add);
        Visit(files.Missions, groups.Validate);
        Visit(files.Tabs, DicMissionTab, ValidateTab);
    }

    static void ValidateTab(ZVMMissionTabTemplet tab)
    {
        tab.m_UnlockInfo.ForEach(condition => ValidateCondition(tab, condition));
        Require(tab.m_tabID != 0, "[MissionTabTemplet] Tab Templet Id must not be 0");
        Require(
            tab.m_endTime >= tab.m_startTime,
            $"[MissionTabTemplet] ends before it starts. m_MissionTab : {tab.m_MissionType}, m_startTime : {tab.m_startTime:s}, m_endTime : {tab.m_endTime:s}"
        );
        Require(
            tab.m_MissionType != ZVM_MISSION_TYPE.GUILD || tab.m_tabID == GuildTabId,
            "[ZVMMissionManager] there can be only one guild tab"
        );
        if (tab.m_MissionPoolID >= 1)
        {
            var pool = DicPoolList.GetValueOrDefault(tab.m_MissionPoolID);
            Require(pool is not null, $"MissionPool is not exist - m_MissionPoolID : {tab.m_MissionPoolID}");
            Require(
                !(pool?.Count < tab.m_MissionDisplayCount),
                $"MissionPoolSize is less than DisplayCount - m_MissionPoolID : {tab.m_MissionPoolID}"
            );
        }
    }

    static void ValidateCondition(ZVMMissionTabTemplet tab, UnlockInfo condition)
    {
        var (type, value, text, date) = condition;
        // A client learns the periods only when it signs in.
        var isUnknownYet = ZVMEpisodeMgr.IsIntervalType(type) && !ZVMTempletContainer<ZVMIntervalTemplet>.HasValue;
        Require(
            isUnknownYet || ZVMContentUnlockManager.IsValidMissionUnlockType(condition),
            $"[MissionTabTemplet] invalid condition. m_MissionTab : {tab.m_MissionType}, reqType : {type}, reqValue : {value},"
                + $" reqStr : {text}, reqDateTime : {date:s}"
        );
        Require(
            type != STAGE_UNLOCK_REQ_TYPE.SURT_REGISTER_DATE || date > DateTime.MinValue,
            "[ZVMMissionManager] Invalid Data. m_UnlockReqType must have m_UnlockReqValueStr value."
                + $" m_tabId:{tab.m_tabID} m_UnlockInfo.eReqType:{type}, m_UnlockReqValueStr:{text}"
        );
    }
}
