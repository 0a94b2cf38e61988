/*
 * Keeps the attendance rewards in one shared instance, split into basic rewards and those tied to
 * a count of members. LoadFromLua replaces the instance, reads the rows into the two lists and
 * sorts the second; Validate and GetRewards then work on them. GetRewards needs that sort to find
 * the highest step reached.
 */
namespace Veltrane.Model;

/// <summary>What a member gets for looking in: something always, and more when many did so the day before.</summary>
public sealed class GuildAttendanceTemplet
{
    const string FileName = "LUA_GUILD_ATTENDANCE_TEMPLET";
    const string TableName = "GUILD_ATTENDANCE_TEMPLET";

    readonly List<RewardUnit> basicRewards = [];
    readonly List<AdditionalReward> additionalRewards = [];

    public enum RewardConditionType
    {
        ATEENDANCE_GUILD_MEMBER_CNT,
        ATTENDANCE_GUILD_GENERAL,
    }

    public static GuildAttendanceTemplet Instance { get; private set; } = new();

    public IReadOnlyList<RewardUnit> BasicRewards => basicRewards;

    /// <summary>The lowest count first.</summary>
    public IReadOnlyList<AdditionalReward> AdditionalRewards => additionalRewards;

    public static void LoadFromLua()
    {
        // A fresh instance comes first: without it a second load would add the rows again, and
        // Instance.Read below would fill the old lists.
        Drop();
        if (!TableFiles.ForEachRow(FileName, TableName, Instance.Read))
        {
            Log.ErrorAndExit($"loading lua file failed. fileName:{FileName}");
        }

        // GetRewards takes the last step within the count, so ascending order is needed. With
        // steps at 10, 20 and 30 and 25 members yesterday, 20 pays.
        Instance.additionalRewards.Sort(static (left, right) => left.AttendanceCount.CompareTo(right.AttendanceCount));
    }

    public static void Validate()
    {
        Instance.basicRewards.ForEach(static reward => reward.Validate());
        foreach (var (count, item) in Instance.additionalRewards)
        {
            ZVMTempletError.Require(count >= 1, $"[GuildAttendance] invalid AttendanceCount:{count}");
            item.Validate();
        }
    }

    /// <summary>
    /// Swaps the instance rather than clearing its lists, so a list already handed out keeps its
    /// rows.
    /// </summary>
    [DropsTables]
    public static void Drop() => Instance = new();

    /// <summary>Of the additional rewards only the highest that was reached pays.</summary>
    public IEnumerable<RewardUnit> GetRewards(int yesterdayCount) =>
        basicRewards.Concat(
            additionalRewards.Where(more => more.AttendanceCount <= yesterdayCount).TakeLast(1).Select(static more => more.Item)
        );

    void Read(ZVMLua lua)
    {
        var condition = lua.GetEnum<RewardConditionType>("m_RewardCond");
        var reward = new RewardUnit(
            lua.GetEnum<ZVM_REWARD_TYPE>("m_RewardType"),
            lua.GetInt32("m_RewardID"),
            lua.GetInt32("m_RewardValue")
        );
        // Rows with another condition add nothing; m_RewardCondValue is read just for the count
        // rows.
        if (condition == RewardConditionType.ATEENDANCE_GUILD_MEMBER_CNT)
        {
            additionalRewards.Add(new(lua.GetInt32("m_RewardCondValue"), reward));
        }
        else if (condition == RewardConditionType.ATTENDANCE_GUILD_GENERAL)
        {
            basicRewards.Add(reward);
        }
    }

    public readonly record struct AdditionalReward(int AttendanceCount, RewardUnit Item)
    {
        public override string ToString() => $"attendanceCount:{AttendanceCount} reward:{Item}";
    }
}
