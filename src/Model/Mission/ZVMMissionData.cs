namespace Veltrane.Model;

/// <summary>How far the player is in one counter group; the record moves on from mission to mission within the group.</summary>
public sealed partial class ZVMMissionData : ISerializable
{
    public int tabId;
    public int mission_id;
    public int group_id;

    /// <summary>Progress of cumulative conditions.</summary>
    public long times;

    /// <summary>UTC ticks.</summary>
    public long last_update_date;

    /// <summary>Done, and no further mission of the group follows.</summary>
    public bool isComplete;

    [NotWired]
    public bool isEnable = true;

    [NotWired]
    public DateTime endDate;

    public DateTime LastUpdateDate => new(last_update_date, DateTimeKind.Utc);

    /// <summary>A fresh record on that mission.</summary>
    public static ZVMMissionData Begin(ZVMMissionTemplet mission, long times = 0) =>
        new()
        {
            tabId = mission.m_MissionTabId,
            mission_id = mission.m_MissionID,
            group_id = mission.m_GroupId,
            times = times,
            last_update_date = ServerClock.UtcNow.Ticks,
        };

    /// <summary>Whether that mission of its group is behind it. Within a group, ids rise.</summary>
    public bool IsPast(int missionId) => isComplete || mission_id > missionId;
}
