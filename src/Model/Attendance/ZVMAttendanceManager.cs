namespace Veltrane.Model;

/// <summary>The calendars, and which of them wait for a check-in. The server does the checking in.</summary>
public static partial class ZVMAttendanceManager
{
    static readonly Dictionary<int, Dictionary<int, ZVMAttendanceRewardTemplet>> rewards = [];
    static Dictionary<int, ZVMAttendanceTabTemplet> templets = [];

    public static IReadOnlyCollection<ZVMAttendanceTabTemplet> Values => templets.Values;

    public static bool LoadFromLua()
    {
        Drop();
        var errors = ZVMTempletError.ErrorCount;
        var tabs = ZVMTempletLoader.LoadDictionary(
            TableFiles.Scripts,
            "LUA_ATTENDANCE_TAB_TEMPLET",
            "ATTENDANCE_TAB_TEMPLET",
            ZVMAttendanceTabTemplet.LoadFromLUA
        );
        ZVMTempletError.Require(tabs is not null, "AttendanceTemplet Load Failed.");
        templets = tabs ?? [];
        TableFiles.ForEachRow("LUA_ATTENDANCE_REWARD_TEMPLET", "ATTENDANCE_REWARD_TEMPLET", LoadReward);
        Visit(static tab => tab.Join());
        return ZVMTempletError.ErrorCount == errors;
    }

    public static void PostJoin() => Visit(static tab => tab.PostJoin());

    /// <summary>To be called once the intervals are loaded.</summary>
    public static void Validate()
    {
        foreach (var reward in rewards.Values.SelectMany(static group => group.Values))
        {
            reward.Validate();
        }

        Visit(static tab => tab.Validate());
    }

    public static ZVMAttendanceTabTemplet? GetAttendanceTabTamplet(int idx) => templets.GetValueOrDefault(idx);

    /// <summary>The rewards of a group, by the number of the check-in.</summary>
    public static IReadOnlyDictionary<int, ZVMAttendanceRewardTemplet>? GetAttendanceRewardTemplet(int rewardGroup) =>
        rewards.GetValueOrDefault(rewardGroup);

    static void LoadReward(ZVMLua lua)
    {
        var reward = new ZVMAttendanceRewardTemplet();
        if (lua.Whole(reward.LoadFromLUA(lua), reward) is null)
        {
            return;
        }

        rewards.TryAdd(reward.rewardGroup, []);
        rewards[reward.rewardGroup][reward.loginDate] = reward;
    }

    static void Visit(Action<ZVMAttendanceTabTemplet> visit) => ZVMTempletError.Visit("LUA_ATTENDANCE_TAB_TEMPLET", templets, visit);

    [DropsTables]
    static void Drop()
    {
        templets = [];
        rewards.Clear();
    }
}
