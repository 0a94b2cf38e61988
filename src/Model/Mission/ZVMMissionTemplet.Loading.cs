using System.Globalization;

namespace Veltrane.Model;

public sealed partial class ZVMMissionTemplet
{
    /// <summary>The tabs have to be loaded.</summary>
    public static ZVMMissionTemplet? LoadFromLUA(ZVMLua lua)
    {
        if (!ZVMContentsVersionManager.CheckContentsVersion(lua))
        {
            return null;
        }

        var mission = ReadOptionalColumns(lua);
        var complete =
            lua.GetData("m_MissionCounterGroupID", ref mission.m_GroupId)
            & lua.GetData("m_MissionID", ref mission.m_MissionID)
            & lua.GetData("m_MissionTabId", ref mission.m_MissionTabId)
            & lua.GetData("m_ResetInterval", out mission.m_ResetInterval)
            & lua.GetData("m_Times", ref mission.m_Times)
            & mission.ReadValues(lua.GetText("m_MissionValue"));
        if (!complete)
        {
            Log.Error($"ZVMMissionTemplet Load failed. groupId:{mission.m_GroupId} missionId:{mission.m_MissionID} filename:{lua.Place}");
            return null;
        }

        if (ZVMMissionManager.GetMissionTabTemplet(mission.m_MissionTabId) is not { } tab)
        {
            Log.Error(
                $"ZVMMissioNTemplet Load failed, tabTemplet is null, tab id: {mission.m_MissionTabId} missionId:{mission.m_MissionID}"
                    + $" filename:{lua.Place}"
            );
            return null;
        }

        mission.m_TabTemplet = tab;
        for (var n = 1; lua.GetDataEnum($"m_RewardType_{n}", out ZVM_REWARD_TYPE type); n++)
        {
            mission.m_MissionRewardOriginal.Add(new(type, lua.GetInt32($"m_RewardID_{n}", 0), lua.GetInt32($"m_RewardValue_{n}", 0)));
        }

        return mission;
    }

    static ZVMMissionTemplet ReadOptionalColumns(ZVMLua lua) =>
        new()
        {
            m_OpenTag = lua.GetText("m_OpenTag"),
            m_ResetCounterGroupId = lua.GetBoolean("m_ResetCounterGroupId", true),
            m_MissionIcon = lua.GetText("m_MissionIcon"),
            m_MissionTitle = lua.GetText("m_MissionTitle"),
            m_MissionDesc = lua.GetText("m_MissionDesc"),
            m_MissionTip = lua.GetText("m_MissionTip"),
            m_MissionRequire = lua.GetInt32("m_MissionRequire", 0),
            m_ShortCutType = lua.GetEnum("m_ShortCutType", ZVM_SHORTCUT_TYPE.SHORTCUT_NONE),
            m_ShortCut = lua.GetText("m_ShortCut"),
            m_MissionCond =
            {
                mission_cond = lua.GetEnum("m_MissionCond", ZVM_MISSION_COND.NONE),
                value2 = lua.GetInt32("m_MissionValue2", 0),
                value3 = lua.GetInt32("m_MissionValue3", 0),
            },
            m_MissionPoolID = lua.GetInt32("m_MissionPoolID", 0),
            m_ForceClearStage = lua.GetInt32("m_ForceClearStage", 0),
            m_bResetCounterGroup = lua.GetBoolean("m_bResetCounterGroup", false),
            m_TrackingEvent = lua.GetText("m_TrackingEvent"),
            m_AdjustEvent = lua.GetText("m_AdjustEvent"),
            m_DateStrID = lua.GetText("m_DateStrID"),
        };

    bool ReadValues(string list)
    {
        foreach (var piece in list.Split(',', StringSplitOptions.RemoveEmptyEntries))
        {
            if (!int.TryParse(piece, CultureInfo.InvariantCulture, out var value))
            {
                return false;
            }

            m_MissionCond.value1.Add(value);
        }

        return true;
    }
}
