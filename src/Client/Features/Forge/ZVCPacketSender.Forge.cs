namespace Veltrane.Client;

// Options are counted from 1.
public static partial class ZVCPacketSender
{
    public static void Send_ZVMPacket_EQUIP_ITEM_ENCHANT_REQ(long equipUID, List<long> materials) =>
        Send(new ZVMPacket_EQUIP_ITEM_ENCHANT_REQ { equipItemUID = equipUID, consumeEquipItemUIDList = [.. materials] });

    public static void Send_ZVMPacket_EQUIP_TUNING_REFINE_REQ(long equipUID, int option) =>
        Send(new ZVMPacket_EQUIP_TUNING_REFINE_REQ { equipUID = equipUID, equipOptionID = option });

    public static void Send_ZVMPacket_EQUIP_TUNING_STAT_CHANGE_REQ(long equipUID, int option) =>
        Send(new ZVMPacket_EQUIP_TUNING_STAT_CHANGE_REQ { equipUID = equipUID, equipOptionID = option });

    public static void Send_ZVMPacket_EQUIP_TUNING_STAT_CHANGE_CONFIRM_REQ(long equipUID, int option) =>
        Send(new ZVMPacket_EQUIP_TUNING_STAT_CHANGE_CONFIRM_REQ { equipUID = equipUID, equipOptionID = option });
}
