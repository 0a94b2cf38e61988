/*
 * Holds the rewards for season points and finds them by id or by group. LoadFromLUA reads a row
 * with up to three rewards, and MakeGroups then collects the loaded rows by group id.
 * ZVMFierceTemplet checks its PointRewardGroupID against Groups, so the groups must be built
 * before the seasons are validated.
 */
namespace Veltrane.Model;

/// <summary>What a player may take once the season's points reach a mark.</summary>
public sealed class ZVMFiercePointRewardTemplet : IZVMTemplet
{
    public int FiercePointRewardID;
    public int FiercePointRewardGroupID;
    public int Step;
    public string PointDescStrID = "";
    public int Point;

    public static IEnumerable<ZVMFiercePointRewardTemplet> Values => ZVMTempletContainer<ZVMFiercePointRewardTemplet>.Values;

    public static Dictionary<int, List<ZVMFiercePointRewardTemplet>> Groups { get; private set; } = [];

    public int Key => FiercePointRewardID;

    public List<ZVM_REWARD_DATA> Rewards { get; } = [];

    public static ZVMFiercePointRewardTemplet? Find(int key) => ZVMTempletContainer<ZVMFiercePointRewardTemplet>.Find(key);

    public static ZVMFiercePointRewardTemplet? LoadFromLUA(ZVMLua lua)
    {
        var row = new ZVMFiercePointRewardTemplet();
        // A row refused by the version check is never read, so its missing columns raise no
        // complaint.
        return
            ZVMContentsVersionManager.CheckContentsVersion(lua)
            && lua.Expect(row.Read(lua), $"[FiercePointRewardTemplet] data is invalid, fiercePointRewardId: {row.Key}")
            ? row
            : null;
    }

    /// <summary>
    /// Within a group the rows stay in the order of Values; nothing sorts them by Step or Point.
    /// </summary>
    public static void MakeGroups() => Groups = Values.ToGroups(static row => row.FiercePointRewardGroupID);

    [DropsTables]
    public static void Drop() => Groups = [];

    bool Read(ZVMLua lua) =>
        lua.GetData("FiercePointRewardID", ref FiercePointRewardID)
        & lua.GetData("FiercePointRewardGroupID", ref FiercePointRewardGroupID)
        & lua.GetData("Step", ref Step)
        & lua.GetData("PointDescStrID", ref PointDescStrID)
        & lua.GetData("Point", ref Point)
        & FierceTables.ReadRewards(lua, "PointReward", lines: 3, Rewards);
}
