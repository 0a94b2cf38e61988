/*
 * Gathers the rows of the custom package table into groups whose elements are ordered by index.
 * LoadFromLua builds the groups and fills the container that Find reads, so it has to run first.
 * Validate confirms that each index equals its position, and Get relies on that.
 */
namespace Veltrane.Model;

/// <summary>Things of which a custom package holds one.</summary>
public sealed class ZVMCustomPackageGroupTemplet(int groupId, IEnumerable<ZVMCustomPackageElement> group) : IZVMTemplet
{
    public const int MaxElementCount = 10;

    readonly ZVMCustomPackageElement[] elements = [.. group.OrderBy(element => element.Index)];

    public int Key => groupId;

    public IReadOnlyList<ZVMCustomPackageElement> Elements => elements;

    /// <summary>
    /// Filters anew on each enumeration, so the result follows the tags as they stand then.
    /// </summary>
    public IEnumerable<ZVMCustomPackageElement> OpenedElements => elements.Where(static element => element.EnableByTag);

    public static ZVMCustomPackageGroupTemplet? Find(int groupId) => ZVMTempletContainer<ZVMCustomPackageGroupTemplet>.Find(groupId);

    public static void LoadFromLua()
    {
        var rows = ZVMTempletLoader.LoadCommonPath(
            TableFiles.Scripts,
            "LUA_CUSTOM_PACKAGE_ITEM_BOX",
            "CUSTOM_PACKAGE_ITEM_BOX",
            ZVMCustomPackageElement.LoadFromLUA
        );
        ZVMTempletContainer<ZVMCustomPackageGroupTemplet>.Load(
            rows.GroupBy(static row => row.GroupId).Select(static group => new ZVMCustomPackageGroupTemplet(group.Key, group)),
            null
        );
    }

    /// <summary>
    /// Counts closed elements too, so a closed tag does not shift the places after it. Null outside
    /// the array.
    /// </summary>
    public ZVMCustomPackageElement? Get(int index) => elements.ElementAtOrDefault(index);

    public void Validate()
    {
        foreach (var (place, element) in elements.Index())
        {
            // Indexes 0, 1, 3 fail at position 2, and so does a duplicate, as it pushes what
            // follows off its place.
            element.Validate();
            ZVMTempletError.Require(
                element.Index == place,
                $"[CustomPackageGroup] index 값이 올바르지 않음. groupId:{groupId} index(value):{element.Index} index(position):{place}"
            );
        }

        ZVMTempletError.Require(OpenedElements.Any(), $"[CustomPackageGroup] 유효한 element가 없음. groupId:{groupId}");
    }
}
