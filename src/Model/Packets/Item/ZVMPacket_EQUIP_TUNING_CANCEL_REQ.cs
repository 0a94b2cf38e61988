namespace ClientPacket.Item;

[PacketId(ClientPacketId.kZVMPacket_EQUIP_TUNING_CANCEL_REQ)]
public sealed partial class ZVMPacket_EQUIP_TUNING_CANCEL_REQ : ISerializable;
