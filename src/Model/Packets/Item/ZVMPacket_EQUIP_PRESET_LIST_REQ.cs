namespace ClientPacket.Item;

[PacketId(ClientPacketId.kZVMPacket_EQUIP_PRESET_LIST_REQ)]
public sealed partial class ZVMPacket_EQUIP_PRESET_LIST_REQ : ISerializable;
