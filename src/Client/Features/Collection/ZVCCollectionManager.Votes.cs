namespace Veltrane.Client;

// The tags that players pin on units, as far as the server has told of them.
public static partial class ZVCCollectionManager
{
    static readonly Dictionary<int, List<ZVCUnitTagData>> m_dic_UnitTagData = [];

    /// <summary>Keeps one entry for each tag of the table, in its order, whatever the server has sent.</summary>
    public static void SetUnitTagData(int unitID, List<ZVCUnitTagData> tags) =>
        m_dic_UnitTagData[unitID] = [
            .. GetTagData().Select(tag => tags.Find(sent => sent.TagType == tag.TagOrder) ?? new((short)tag.TagOrder, false, 0, false)),
        ];

    public static List<ZVCUnitTagData>? GetUnitTagData(int unitID) => m_dic_UnitTagData.GetValueOrDefault(unitID);

    public static void SetVote(int unitID, short tagType, int tagCount, bool voted)
    {
        if (FindTag(unitID, tagType, nameof(SetVote)) is { } tag)
        {
            (tag.VoteCount, tag.Voted) = (tagCount, voted);
        }
    }

    public static bool IsVoted(int unitID, short tagType) => FindTag(unitID, tagType, nameof(IsVoted))?.Voted ?? false;

    public static int GetUnitVoteCount(int unitID, short tagType) =>
        GetUnitTagData(unitID)?.Find(tag => tag.TagType == tagType)?.VoteCount ?? 0;

    [DropsPlayer]
    public static void DoAfterLogout() => m_dic_UnitTagData.Clear();

    static ZVCUnitTagData? FindTag(int unitID, short tagType, string asker)
    {
        var tags = GetUnitTagData(unitID);
        if (tags is null)
        {
            Log.Warn($"ZVCCollectionManager.{asker}() - invaild unit id {unitID}");
        }

        return tags?.Find(tag => tag.TagType == tagType);
    }
}
