namespace ClientPacket.Item;

[PacketId(ClientPacketId.kZVMPacket_CRAFT_UNLOCK_SLOT_REQ)]
public sealed partial class ZVMPacket_CRAFT_UNLOCK_SLOT_REQ : ISerializable;
