/*
 * Checks equipment requests against the player's local data and sends those that pass. The methods
 * look up the item, and where needed its templet, its unit or the cost, and return without sending
 * if something is missing. Nothing is changed locally, so a caller sees a result only once the
 * server answers. The set option requests share HeldEquip and FindWithSetOptions for their
 * lookups.
 */
using static Veltrane.Client.ZVC_OPEN_WAIT_BOX_TYPE;

namespace Veltrane.Client;

public static partial class ZVCPacketSender
{
    public static void Send_ZVMPacket_REMOVE_EQUIP_ITEM_REQ(List<long>? listEquipSlot)
    {
        if (listEquipSlot is { Count: > 0 })
        {
            // Sends a copy, so a caller may clear or reuse its selection list afterwards.
            Send(new ZVMPacket_REMOVE_EQUIP_ITEM_REQ { removeEquipItemUIDList = [.. listEquipSlot] });
        }
    }

    /// <summary>
    /// The item must be in the inventory for taking off as well as for putting on, so an equipUID
    /// of 0 cannot stand for emptying a place. The first check that fails is logged and ends the
    /// call.
    /// </summary>
    public static void Send_ZVMPacket_EQUIP_ITEM_EQUIP_REQ(bool bEquip, long unitUID, long equipUID, ITEM_EQUIP_POSITION equipPosition)
    {
        if (Host.CurrentUserData is not { } userData)
        {
            Log.Error("유저 정보를 찾을 수 없습니다.");
        }
        else if (userData.m_InventoryData.GetItemEquip(equipUID) == null)
        {
            Log.Error($"해당 아이템 정보를 찾을 수 없습니다. : {equipUID}");
        }
        else if (userData.m_ArmyData.GetUnitOrShipFromUID(unitUID) == null)
        {
            Log.Error($"해당 유닛 정보를 찾을 수 없습니다. : {unitUID}");
        }
        else
        {
            Send(
                new ZVMPacket_EQUIP_ITEM_EQUIP_REQ
                {
                    isEquip = bEquip,
                    unitUID = unitUID,
                    equipItemUID = equipUID,
                    equipPosition = equipPosition,
                }
            );
        }
    }

    public static void Send_ZVMPacket_EQUIP_ITEM_FIRST_SET_OPTION_REQ(long equipUID)
    {
        // Only for an item that has no set option yet, with an id below 1, and whose templet
        // offers some; otherwise it returns silently.
        if (HeldEquip(equipUID) is { m_SetOptionId: < 1 } item && FindWithSetOptions(item) is not null)
        {
            Send(new ZVMPacket_EQUIP_ITEM_FIRST_SET_OPTION_REQ { equipUID = equipUID }, NOWBT_INVALID);
        }
    }

    public static void Send_ZVMPacket_EQUIP_ITEM_CHANGE_SET_OPTION_REQ(long equipUID)
    {
        if (HeldEquip(equipUID) is not { } item || FindWithSetOptions(item) is not { } templet)
        {
            return;
        }

        // Lack of means is logged here, while a missing item or templet above ends the call
        // without a trace.
        if (CanPaySetOption(templet))
        {
            Send(new ZVMPacket_EQUIP_ITEM_CHANGE_SET_OPTION_REQ { equipUID = equipUID });
        }
        else
        {
            Log.Error($"자원이 부족합니다 - Send_ZVMPacket_EQUIP_ITEM_CHANGE_SET_OPTION_REQ : id : {item.m_ItemEquipID}");
        }
    }

    public static void Send_ZVMPacket_EQUIP_ITEM_CONFIRM_SET_OPTION_REQ(long equipUID)
    {
        // Asks only that the templet exists, not that it lists set groups, and checks no cost.
        if (HeldEquip(equipUID) is { } item && ZVMItemManager.GetEquipTemplet(item.m_ItemEquipID) != null)
        {
            Send(new ZVMPacket_EQUIP_ITEM_CONFIRM_SET_OPTION_REQ { equipUID = equipUID });
        }
    }

    static ZVMEquipItemData? HeldEquip(long equipUID) => Host.CurrentUserData?.m_InventoryData.GetItemEquip(equipUID);

    /// <summary>
    /// Null covers three cases: no templet, no group list, or an empty one.
    /// </summary>
    static ZVMEquipTemplet? FindWithSetOptions(ZVMEquipItemData item) =>
        ZVMItemManager.GetEquipTemplet(item.m_ItemEquipID) is { SetGroupList.Count: > 0 } templet ? templet : null;

    static bool CanPaySetOption(ZVMEquipTemplet templet)
    {
        // Relies on the caller having found the item through HeldEquip, which succeeds only with a
        // current user.
        var userData = Host.CurrentUserData!;
        var inventory = userData.m_InventoryData;
        // Both the required item and the credits must suffice, and an exact amount is enough: 5
        // held for 5 needed passes. The credit price goes through Rules first, so it may differ
        // from the templet's figure.
        return inventory.GetCountMiscItem(templet.m_RandomSetReqItemID) >= templet.m_RandomSetReqItemValue
            && inventory.GetCountMiscItem(ZVMMain.IMI_CREDIT) >= Rules.GetTuningCredit(userData, templet.m_RandomSetReqResource);
    }
}
