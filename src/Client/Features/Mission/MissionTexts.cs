/*
 * Adds text lookups to mission tabs, missions and the mission manager as extension members. Plain
 * lookups go through Optional, which turns an empty key into an empty text without asking the
 * string table. GetGrowthTypeName walks back along the required missions, and
 * GetMissionTabUnlockCondition picks a message by user, date and unlock rule.
 */
using static Veltrane.Client.ZVCStringTable;

namespace Veltrane.Client;

public static class MissionTexts
{
    extension(ZVMMissionTabTemplet tab)
    {
        public string GetDesc() => Optional(tab.m_MissionTabDesc);

        public string GetLobbyIconDesc() => Optional(tab.m_LobbyIconDesc);
    }

    extension(ZVMMissionTemplet mission)
    {
        public string GetTitle() => Optional(mission.m_MissionTitle);

        public string GetDesc() => Optional(mission.m_MissionDesc);

        /// <summary>A tip may stand in the table as plain text.</summary>
        public string GetTip() => CheckExistString(mission.m_MissionTip) ? GetString(mission.m_MissionTip) : mission.m_MissionTip;

        /// <summary>A mission that closes a chain bears the name of that chain.</summary>
        public string GetGrowthTypeName()
        {
            var step = mission;
            // Bounded by the number of missions, so requirements that form a circle still end.
            for (
                var left = ZVMMissionManager.DicMissionId.Count;
                left > 0 && step?.m_TabTemplet.m_MissionType == ZVM_MISSION_TYPE.GROWTH_COMPLETE;
                left--
            )
            {
                step = ZVMMissionManager.GetMissionTemplet(step.m_MissionRequire);
            }

            // Only a chain or a guide tab lends its name; anything else, or a missing step, gives
            // an empty text.
            return step?.m_TabTemplet is { m_MissionType: ZVM_MISSION_TYPE.GROWTH } or { IsGuide: true } ? step.m_TabTemplet.GetDesc() : "";
        }
    }

    extension(ZVMMissionManager)
    {
        /// <summary>Why a tab is closed.</summary>
        public static string GetMissionTabUnlockCondition(int tabID, ZVMUserData user)
        {
            if (ZVMMissionManager.GetMissionTabTemplet(tabID) is not { } tab)
            {
                return "";
            }

            // Checked before the opening time: a user who no longer qualifies is told the tab is
            // over, not when it opens.
            var isTooLate =
                (tab.IsNewbieMission && !user.IsNewbieUser(tab.m_NewbieDate))
                || (tab.IsReturningMission && !user.IsReturnUser(tab.m_ReturningUserType));
            if (!isTooLate && tab.HasDateLimit && ServerClock.TimeLeft(tab.m_startTimeUtc) is { Ticks: > 0 } left)
            {
                // The largest unit decides: 1 day 5 hours gives the day text with 1 and 5, while
                // 40 seconds gives the minute text with 0.
                return left.Days >= 1 ? GetString("SI_DP_MISSION_OPEN_UNTIL_DAY", left.Days, left.Hours)
                    : left.Hours >= 1 ? GetString("SI_DP_MISSION_OPEN_UNTIL_HOUR", left.Hours, left.Minutes)
                    : GetString("SI_DP_MISSION_OPEN_UNTIL_MINUTE", left.Minutes);
            }

            return isTooLate || (ZVMMissionManager.TryGetMissionTabExpireUtcTime(tab, user, out var end) && ServerClock.HasPassed(end))
                ? GetString("SI_DP_MISSION_TAB_FINISHED")
                : ZVCUtilString.GetUnlockConditionRequireDesc(tab.m_UnlockInfo, bLockedOnly: true);
        }
    }

    static string Optional(string key) => key.Length == 0 ? "" : GetString(key);
}
