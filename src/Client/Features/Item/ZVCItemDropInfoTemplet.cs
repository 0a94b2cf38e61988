/*
 * Turns the groups of the item drop table into one templet per item ID and puts them in the
 * container that Find reads, so LoadFromLua has to run before lookups.
 */
namespace Veltrane.Client;

/// <summary>All places where one item can be had.</summary>
public sealed class ZVCItemDropInfoTemplet(int itemId, IReadOnlyList<ItemDropInfo> dropInfoList) : IZVMTemplet
{
    public int Key => itemId;

    public IReadOnlyList<ItemDropInfo> ItemDropInfoList { get; } = dropInfoList;

    public static ZVCItemDropInfoTemplet? Find(int itemID) => ZVMTempletContainer<ZVCItemDropInfoTemplet>.Find(itemID);

    public static void LoadFromLua()
    {
        var groups = ZVMTempletLoader<ItemDropInfo>.LoadGroup("AB_SCRIPT", "LUA_ITEM_DROP_LIST", "ItemDropList", ItemDropInfo.LoadFromLUA);
        // If the loader gives null, an empty sequence is registered instead.
        ZVMTempletContainer<ZVCItemDropInfoTemplet>.Load(
            (groups ?? []).Select(static group => new ZVCItemDropInfoTemplet(group.Key, group.Value)),
            null
        );
    }
}
