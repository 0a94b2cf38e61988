/*
 * Holds one row of the mission table: what a mission asks of the leader, how long it takes and
 * what it yields. LoadFromLUA fills the optional reward columns itself and leaves the required
 * ones to Read, whose result goes to lua.Whole along with the row. Validate looks up the
 * completion reward among the reward templets, so these must be loaded before it runs.
 */
namespace Veltrane.Model;

/// <summary>An errand that keeps a city's leader, and mostly a squad, away for a while.</summary>
public sealed class ZVMWorldMapMissionTemplet : IZVMTemplet
{
    /// <summary>
    /// Stays -1 until Read has found the id.
    /// </summary>
    public int m_ID = -1;
    public string m_MissionName = "";
    public int m_MissionLevel;
    public int m_WorldmapMissionPoolID;
    public int m_WorldmapMissionRatio;
    public WorldMapMissionRank m_eMissionRank;
    /// <summary>
    /// Used twice: CanStartMission refuses a leader below it, and GetMissionSuccessRate adds one
    /// per cent for each level above it.
    /// </summary>
    public int m_ReqManagerLevel;
    public int m_MissionTimeInMinutes = 1;
    public int m_RewardCityEXP;
    public int m_RewardUnitExp;
    public int m_RewardCredit;
    public int m_RewardZeroduze;
    public int m_RewardInformation;
    /// <summary>
    /// RT_NONE means that there is no completion reward, and Validate then ignores the id and the
    /// quantity.
    /// </summary>
    public ZVM_REWARD_TYPE m_CompleteRewardType;
    public int m_CompleteRewardID;
    public string m_CompleteRewardStrID = "";
    public int m_CompleteRewardQuantity;
    public WorldMapMissionType m_eMissionType;
    public string m_WorldMapMissionThumbnailFile = "";
    public int m_WorldmapEventRatio;
    public int m_WorldmapEventGroup;
    public bool m_bEnableMission;

    public enum WorldMapMissionType
    {
        /// <summary>
        /// The value of a field that was never set, which is why Validate can refuse it as a
        /// missing type.
        /// </summary>
        WMT_INVALID,
        WMT_EXPLORE,
        WMT_DEFENCE,
        WMT_MINING,
        WMT_OFFICE,
    }

    public enum WorldMapMissionRank
    {
        /// <summary>
        /// Being 0, this is also what m_eMissionRank holds before it is read.
        /// </summary>
        WMMR_S,
        WMMR_A,
        WMMR_B,
        WMMR_C,
    }

    public int Key => m_ID;

    public static ZVMWorldMapMissionTemplet? LoadFromLUA(ZVMLua lua)
    {
        // These columns may be absent: each has a default or is read as text, and none of them
        // counts towards whether the row is whole.
        var row = new ZVMWorldMapMissionTemplet
        {
            m_CompleteRewardType = lua.GetEnum("m_CompleteReward_Type", ZVM_REWARD_TYPE.RT_NONE),
            m_CompleteRewardID = lua.GetInt32("m_CompleteReward_ID", 0),
            m_CompleteRewardStrID = lua.GetText("m_CompleteReward_StrID"),
            m_CompleteRewardQuantity = lua.GetInt32("m_CompleteRewardQuantity", 0),
            m_WorldMapMissionThumbnailFile = lua.GetText("m_WorldMapMissionThumbnailFile"),
        };
        // Read only runs for a row that passes the version check, so the required columns of a
        // refused row are not even looked at.
        return ZVMContentsVersionManager.CheckContentsVersion(lua) ? lua.Whole(row.Read(lua), row) : null;
    }

    public void Validate()
    {
        ZVMTempletError.Require(
            m_eMissionType != WorldMapMissionType.WMT_INVALID,
            $"[WorldMapMissionTemplet] 월드맵 미션 타입이 존재하지 않음 m_ID : {m_ID}, m_eMissionType : {m_eMissionType}"
        );
        // Passes without a reward type, with an id below 1, or with a known reward in a quantity
        // above 0. A known reward with quantity 0 is therefore reported, while id 0 with quantity
        // 0 is not.
        ZVMTempletError.Require(
            m_CompleteRewardType == ZVM_REWARD_TYPE.RT_NONE
                || m_CompleteRewardID < 1
                || (ZVMRewardTemplet.IsValidReward(m_CompleteRewardType, m_CompleteRewardID) && m_CompleteRewardQuantity > 0),
            $"[WorldMapMissionTemplet] 월드맵 미션 완료 보상 정보가 존재하지 않음 m_ID : {m_ID}, m_CompleteRewardType : {m_CompleteRewardType}, "
                + $"m_CompleteRewardID : {m_CompleteRewardID}, m_CompleteRewardQuantity : {m_CompleteRewardQuantity}"
        );
    }

    /// <summary>
    /// Writes straight into the fields, so a failed read can leave the row half filled. The single
    /// &amp; goes on after a failure, so that every column is tried.
    /// </summary>
    bool Read(ZVMLua lua) =>
        lua.GetData("m_WorldmapMissionID", ref m_ID)
        & lua.GetData("m_WorldmapMissionName", ref m_MissionName)
        & lua.GetData("m_WorldmapMissionPoolID", ref m_WorldmapMissionPoolID)
        & lua.GetData("m_WorldMapMissionLevel", ref m_MissionLevel)
        & lua.GetData("m_WorldmapMissionRatio", ref m_WorldmapMissionRatio)
        & lua.GetDataEnum("m_WorldMapMissionRank", out m_eMissionRank)
        & lua.GetData("m_ReqManagerLevel", ref m_ReqManagerLevel)
        & lua.GetData("m_MissionTime", ref m_MissionTimeInMinutes)
        & lua.GetData("m_RewardCityEXP", ref m_RewardCityEXP)
        & lua.GetData("m_RewardUnitEXP", ref m_RewardUnitExp)
        & lua.GetData("m_RewardZeroduze", ref m_RewardZeroduze)
        & lua.GetData("m_RewardCredit", ref m_RewardCredit)
        & lua.GetData("m_RewardInformation", ref m_RewardInformation)
        & lua.GetDataEnum("m_WorldmapMission_Type", out m_eMissionType)
        & lua.GetData("m_WorldmapEventRatio", ref m_WorldmapEventRatio)
        & lua.GetData("m_WorldmapEventGroup", ref m_WorldmapEventGroup)
        & lua.GetData("m_bEnableMission", ref m_bEnableMission);
}
