/*
 * Holds the cocktails of the bar event, one per row, found by the item id of the cocktail.
 * LoadFromLua reads a row, Join ties it to the tab of its event, and Validate checks the technique
 * and the four item ids. Join needs the tab table loaded, and Validate the item tables.
 * BarMissionGroupList does not use the rows: it starts from the fixed mission tabs and asks the
 * mission manager.
 */
namespace Veltrane.Model;

/// <summary>A cocktail of the bar event: what it is mixed of, and what its delivery earns.</summary>
public sealed class ZVMEventBarTemplet : IZVMTemplet
{
    public int EventID;
    public string openTag = "";
    public int MaterialItemId01;
    public int MaterialItemValue01;
    public int MaterialItemId02;
    public int MaterialItemValue02;
    public ManufacturingTechnique Technique;

    /// <summary>The cocktail itself.</summary>
    public int RewardItemId;

    public int DeliveryLimitValue;

    /// <summary>Cocktails for one delivery.</summary>
    public int DeliveryValue;

    public int DeliveryRewardItemId;
    public int DeliveryRewardValue;

    /// <summary>
    /// The mission tabs of the bar. BarMissionGroupList goes through all values, so a member added
    /// here adds that tab's missions to it.
    /// </summary>
    public enum BarMissionTabId
    {
        TabId_9994 = 9994,
        TabId_9995 = 9995,
    }

    public static IReadOnlyCollection<ZVMEventBarTemplet> Values => ZVMTempletContainer<ZVMEventBarTemplet>.Values;

    /// <summary>
    /// Copies the container at each read. Keep the result in a local when using it in a loop.
    /// </summary>
    public static IReadOnlyList<ZVMEventBarTemplet> List => [.. Values];

    /// <summary>
    /// Goes from the tabs to their missions and keeps each group id once: three missions in groups
    /// 1, 1 and 2 give two entries. It is built anew at each read.
    /// </summary>
    public static IReadOnlyList<int> BarMissionGroupList =>
        [
            .. Enum.GetValues<BarMissionTabId>()
                .SelectMany(static tab => ZVMMissionManager.GetMissionTempletListByTabID((int)tab))
                .Select(static mission => mission.m_GroupId)
                .Distinct(),
        ];

    /// <summary>
    /// The cocktail's item id and not the event id, since one event can have many cocktails. The
    /// same cocktail in two rows would share one key.
    /// </summary>
    public int Key => RewardItemId;

    /// <summary>
    /// Null until Join has run, and still null afterwards when the event has no tab.
    /// </summary>
    public ZVMEventTabTemplet? EventTabTemplet { get; private set; }

    public static ZVMEventBarTemplet? Find(int cocktailItemId) => ZVMTempletContainer<ZVMEventBarTemplet>.Find(cocktailItemId);

    public static ZVMEventBarTemplet? LoadFromLua(ZVMLua lua)
    {
        if (!ZVMContentsVersionManager.CheckContentsVersion(lua))
        {
            return null;
        }

        // The open tag is read apart from the columns below, and its absence does not make the row
        // incomplete.
        var row = new ZVMEventBarTemplet { openTag = lua.GetText("m_OpenTag") };
        // The single & reads on after a failed column, where && would skip the rest. One missing
        // column is enough to reject the row.
        var isComplete =
            lua.GetData("m_EventID", ref row.EventID)
            & lua.GetData("MaterialID_1", ref row.MaterialItemId01)
            & lua.GetData("MaterialValue_1", ref row.MaterialItemValue01)
            & lua.GetData("MaterialID_2", ref row.MaterialItemId02)
            & lua.GetData("MaterialValue_2", ref row.MaterialItemValue02)
            & lua.GetData("ManufacturingTechnique", out row.Technique)
            & lua.GetData("RewardItemID", ref row.RewardItemId)
            & lua.GetData("DeliveryLimitValue", ref row.DeliveryLimitValue)
            & lua.GetData("DeliveryValue", ref row.DeliveryValue)
            & lua.GetData("DeliveryRewardItemID", ref row.DeliveryRewardItemId)
            & lua.GetData("DeliveryRewardValue", ref row.DeliveryRewardValue);
        return isComplete ? row : null;
    }

    public void Join()
    {
        EventTabTemplet = ZVMEventTabTemplet.Find(EventID);
        ZVMTempletError.Require(
            EventTabTemplet is not null,
            $"[ZVMEventBarTemplet] eventId로 event tab templet을 찾을 수 없음. EventId:{EventID}"
        );
    }

    public void Validate()
    {
        // ManufacturingTechnique.none is a defined member and passes.
        ZVMTempletError.Require(
            Enum.IsDefined(Technique),
            $"[ZVMEventBarTemplet] 제조기술 설정값이 올바르지 않음. EventId:{EventID} ManufacturingTechnique: {Technique}"
        );
        RequireItem("칵테일 제조", nameof(MaterialItemId01), MaterialItemId01);
        RequireItem("칵테일 제조", nameof(MaterialItemId02), MaterialItemId02);
        RequireItem("칵테일", "rewardItemId", RewardItemId);
        RequireItem("칵테일 보상", "deliveryRewardItemId", DeliveryRewardItemId);
    }

    /// <summary>
    /// Checks the id as a misc item, whatever its use. The use and the name serve only the message,
    /// so that the wrong column can be found.
    /// </summary>
    void RequireItem(string use, string name, int itemId) =>
        ZVMTempletError.Require(
            ZVMRewardTemplet.IsValidReward(ZVM_REWARD_TYPE.RT_MISC, itemId),
            $"[ZVMEventBarTemplet] {use} 아이템 정보가 템플릿 정보에 없음. EventId:{EventID} {name}: {itemId} "
        );
}
