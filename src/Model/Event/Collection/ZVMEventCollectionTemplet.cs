/*
 * Gathers the unit rows of the collection table into one object per group id, so that units can be
 * listed, searched by grade group or collected by merge id. LoadFromLua empties the container and
 * passes the rows to AddRow, which finds or creates the group and appends the unit. The open tag
 * and the merge id are kept once for the group. Validate checks the merge id and then the units,
 * so it needs the recipes and the unit tables loaded first.
 */
namespace Veltrane.Model;

/// <summary>The units that one event is about.</summary>
public sealed class ZVMEventCollectionTemplet(int eventCollectionGroupId, string? openTag, int collectionMergeId) : IZVMTemplet
{
    const string File = "LUA_EVENT_COLLECTION_TEMPLET";

    readonly List<ZVMEventCollectionDetailTemplet> detailTemplets = [];

    public static IReadOnlyCollection<ZVMEventCollectionTemplet> Values => ZVMTempletContainer<ZVMEventCollectionTemplet>.Values;

    public int Key => eventCollectionGroupId;
    public bool IsOpen => ZVMOpenTagManager.IsOpened(openTag ?? "");
    /// <summary>
    /// Links the group to its recipes. Several groups may carry the same id, and DetailsOf then
    /// joins their units.
    /// </summary>
    public int CollectionMergeId => collectionMergeId;
    public IReadOnlyList<ZVMEventCollectionDetailTemplet> Details => detailTemplets;

    public static ZVMEventCollectionTemplet? Find(int groupId) => ZVMTempletContainer<ZVMEventCollectionTemplet>.Find(groupId);

    public static void LoadFromLua()
    {
        // Groups that stayed from an earlier load would be found by AddRow and get their units a
        // second time.
        ZVMTempletContainer<ZVMEventCollectionTemplet>.Drop();
        if (!TableFiles.ForEachRow(File, "EVENT_COLLECTION_TEMPLET", AddRow))
        {
            Log.ErrorAndExit($"loading lua file failed. fileName:{File}");
        }
    }

    /// <summary>All that one set of recipes can merge.</summary>
    public static IEnumerable<ZVMEventCollectionDetailTemplet> DetailsOf(int mergeId) =>
        Values.Where(group => group.CollectionMergeId == mergeId).SelectMany(static group => group.Details);

    /// <summary>
    /// One unit of the grade group is enough. ZVMEventCollectionIndexTemplet asks this for both
    /// ends of a recipe.
    /// </summary>
    public bool HasGradeGroup(int gradeGroupId) => detailTemplets.Exists(detail => detail.CollectionGradeGroupId == gradeGroupId);

    public void Validate()
    {
        var name = $"[ZVMEventCollectionTemplet:{Key}]";
        ZVMTempletError.Require(collectionMergeId >= 1, $"{name} collectionMergeId가 비정상 CollectionMergeID:{collectionMergeId}");
        ZVMTempletError.Require(
            ZVMEventCollectionMergeTemplet.Find(collectionMergeId) is not null,
            $"{name} collectionMergeId를 키로 가진 ZVMEventCollectionMergeTemplet가 없음 CollectionMergeID:{collectionMergeId}"
        );
        detailTemplets.ForEach(static detail => detail.Validate());
    }

    // The first row of a group says what holds for all of it.
    static void AddRow(ZVMLua lua)
    {
        var groupId = lua.GetInt32("EventCollectionGroupID");
        // The tag and merge id are read only when the group is created. If the first row says
        // merge id 3 and the second 4, the group keeps 3 and holds both units.
        if (Find(groupId) is not { } group)
        {
            group = new(groupId, lua.GetString("OpenTag"), lua.GetInt32("CollectionMergeID"));
            ZVMTempletContainer<ZVMEventCollectionTemplet>.Add(group);
        }

        group.detailTemplets.Add(new(lua));
    }
}
