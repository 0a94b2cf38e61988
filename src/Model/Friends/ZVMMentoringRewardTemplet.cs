/*
 * Holds the rewards for mentors and finds them by group and number of successful invitations.
 * LoadFromLua fills the rows, and the two lookups search the container afresh on each call, so
 * there are no groups to build or drop. Validate looks reward ids up in the item and company buff
 * tables, which must be loaded before it runs.
 */
using static Veltrane.Model.ZVM_REWARD_TYPE;

namespace Veltrane.Model;

/// <summary>What a mentor gets for so many mentees who have finished the season's missions.</summary>
public sealed class ZVMMentoringRewardTemplet : IZVMTemplet
{
    /// <summary>
    /// Counts the rows constructed, not those kept: LoadFromLua makes the object before the version
    /// check, so a refused row uses up a number and leaves a gap in the keys.
    /// </summary>
    static int rowsRead;

    public int RewardGroupId;
    public ZVM_REWARD_TYPE RewardType;
    public int RewardId;
    public int RewardCount;
    public int InviteSuccessRequireCnt;

    /// <summary>A running number without a meaning: rows are found by their group.</summary>
    public int Key { get; } = ++rowsRead;

    /// <summary>
    /// An unknown group gives null, never an empty list, and ZVMMentoringTemplet relies on this to
    /// detect a wrong group id.
    /// </summary>
    public static List<ZVMMentoringRewardTemplet>? GetRewardGroupList(int groupId) =>
        ZVMTempletContainer<ZVMMentoringRewardTemplet>.Values.Where(row => row.RewardGroupId == groupId).ToList() is [_, ..] rows
            ? rows
            : null;

    /// <summary>
    /// The count must match exactly. With rows for 1, 3 and 5 mentees, a count of 4 gives null, not
    /// the row for 3.
    /// </summary>
    public static ZVMMentoringRewardTemplet? GetRewardTempletBy(int groupId, int inviteCount) =>
        GetRewardGroupList(groupId)?.Find(row => row.InviteSuccessRequireCnt == inviteCount);

    public static ZVMMentoringRewardTemplet? LoadFromLua(ZVMLua lua)
    {
        var row = new ZVMMentoringRewardTemplet();
        return ZVMContentsVersionManager.CheckContentsVersion(lua) ? lua.Whole(row.Read(lua), row) : null;
    }

    public void Validate()
    {
        // A count below 1 ends the check, so a wrong id in the same row is reported only after the
        // count is corrected.
        if (RewardCount < 1)
        {
            ZVMTempletError.Add(
                $"해당 reward count가 유효하지 않습니다. reward group id: {RewardGroupId}, id: {RewardId}, count: {RewardCount}"
            );
            return;
        }

        // An arm matches only if its type fits and the lookup fails, and it then names the table
        // that lacks the id. A known id, or a type not listed here, falls to the last arm and
        // passes.
        var lackingIn = RewardType switch
        {
            RT_MISC when ZVMItemManager.GetItemMiscTempletByID(RewardId) is null => "MiscTemplet",
            RT_EQUIP when ZVMItemManager.GetEquipTemplet(RewardId) is null => "EquipTemplet",
            RT_MOLD when ZVMItemManager.GetItemMoldTempletByID(RewardId) is null => "MoldTemplet",
            RT_BUFF when ZVMCompanyBuffTemplet.Find(RewardId) is null => "CompanyBuffTemplet",
            _ => null,
        };
        ZVMTempletError.Require(
            lackingIn is null,
            $"해당 reward id을 {lackingIn}에서 찾을 수 없습니다. reward type: {RewardType}, reward id: {RewardId}"
        );
    }

    bool Read(ZVMLua lua) =>
        lua.GetData("m_RewardGroupID", ref RewardGroupId)
        & lua.GetDataEnum("m_RewardType", out RewardType)
        & lua.GetData("m_RewardID", ref RewardId)
        & lua.GetData("m_RewardValue", ref RewardCount)
        & lua.GetData("m_InviteSuccessRequireCnt", ref InviteSuccessRequireCnt);
}
