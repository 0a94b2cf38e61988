/*
 * Holds one row per collection event and tells which event runs at a given time. LoadFromLua
 * checks the contents version and then builds the object, whose initializers read the columns. The
 * row keeps ids only: recipes, units, contract and dates live in other tables and are looked up by
 * these ids, which Validate checks. GetByTime asks the loaded rows one after another through
 * IsValidTime, which in turn depends on the interval found at that moment.
 */
namespace Veltrane.Model;

/// <summary>An event with a screen of its own: a contract, missions, units to collect and merge, and a shop.</summary>
public sealed partial class ZVMEventCollectionIndexTemplet(ZVMLua lua) : IZVMTemplet
{
    /// <summary>
    /// Only the tag is fixed at loading. IsOpen hands it to the tag manager at each read, with a
    /// missing tag passed as empty text.
    /// </summary>
    readonly string? openTag = lua.GetString("OpenTag");

    public static IReadOnlyCollection<ZVMEventCollectionIndexTemplet> Values => ZVMTempletContainer<ZVMEventCollectionIndexTemplet>.Values;

    /// <summary>
    /// This and the initializers below run while the reader stands on this row. The object does not
    /// keep the reader, so a new column has to be read here too and not later on demand.
    /// </summary>
    public int Key { get; } = lua.GetInt32("EventID");
    public string? DateStrId { get; } = lua.GetString("DateStrID");
    public string? EventBannerStrId { get; } = lua.GetString("EventBannerStrID");
    public string? EventBannerTitleStrId { get; } = lua.GetString("EventBannerTitleStrID");
    public string? EventPrefabId { get; } = lua.GetString("EventPrefabID");
    public string? BgmAssetId { get; } = lua.GetString("BgmAssetID");
    public int BgmVolume { get; } = lua.GetInt32("BgmVolume");
    public string? EventContractPrefabId { get; } = lua.GetString("EventContractPrefabID");
    public int EventContractId { get; } = lua.GetInt32("EventContractID");
    public string? EventMissionPrefabId { get; } = lua.GetString("EventMissionPrefabID");
    public string? EventMissionSlotPrefabId { get; } = lua.GetString("EventMissionSlotPrefabID");
    public string? EventMergePrefabID { get; } = lua.GetString("EventMergePrefabID");
    public string? EventMergeResultPrefabID { get; } = lua.GetString("EventMergeResultPrefabID");
    /// <summary>
    /// Key of the recipes in ZVMEventCollectionMergeTemplet. Validate demands at least 1 and an
    /// existing entry.
    /// </summary>
    public int CollectionMergeId { get; } = lua.GetInt32("CollectionMergeID");
    public string? EventCollectionPrefabId { get; } = lua.GetString("EventCollectionPrefabID");
    public string? EventCollectionSlotPrefabId { get; } = lua.GetString("EventCollectionSlotPrefabID");
    /// <summary>
    /// Key of the units in ZVMEventCollectionTemplet. Their grade groups must cover the input and
    /// output of each recipe under CollectionMergeId.
    /// </summary>
    public int EventCollectionGroupId { get; } = lua.GetInt32("EventCollectionGroupID");
    public string? EventShopPrefabId { get; } = lua.GetString("EventShopPrefabID");
    public string? ShopShortCutType { get; } = lua.GetString("ShopShortCutType");
    public string? ShopShortCut { get; } = lua.GetString("ShopShortCut");
    public int EventMissionAllClearTabId { get; } = lua.GetInt32("EventMissionAllClearTabID");
    public string? EventContractAnimationPrefabID { get; } = lua.GetString("EventContractAnimationPrefabID");
    public string? EventResultPrefabID { get; } = lua.GetString("EventResultPrefabID");
    /// <summary>
    /// A list that cannot be read becomes an empty one, so callers can loop over it without a null
    /// test.
    /// </summary>
    public IReadOnlyList<int> MissionTabIds { get; } = lua.GetDataList("EventMissionTabID", out List<int> tabs) ? tabs : [];

    public bool IsOpen => ZVMOpenTagManager.IsOpened(openTag ?? "");

    /// <summary>Looked up each time: a client has the intervals only from its sign-in on.</summary>
    public ZVMIntervalTemplet? Intervaltemplet => ZVMIntervalTemplet.Find(DateStrId ?? "");

    public static ZVMEventCollectionIndexTemplet? LoadFromLua(ZVMLua lua) =>
        ZVMContentsVersionManager.CheckContentsVersion(lua) ? new(lua) : null;

    public static ZVMEventCollectionIndexTemplet? Find(int eventId) => ZVMTempletContainer<ZVMEventCollectionIndexTemplet>.Find(eventId);

    /// <summary>
    /// Returns the first match in container order, or null. ValidateDates reports overlapping
    /// events, since with two matches the answer would depend on that order.
    /// </summary>
    public static ZVMEventCollectionIndexTemplet? GetByTime(DateTime current) => Values.FirstOrDefault(row => row.IsValidTime(current));

    /// <summary>
    /// The comparison with true turns the null of an unknown interval into false, so an event
    /// without dates is not found by GetByTime.
    /// </summary>
    public bool IsValidTime(DateTime current) => Intervaltemplet?.IsValidTime(current) == true;
}
