namespace ClientPacket.Unit;

[PacketId(ClientPacketId.kZVMPacket_SHIP_SLOT_OPTION_CANCEL_REQ)]
public sealed partial class ZVMPacket_SHIP_SLOT_OPTION_CANCEL_REQ : ISerializable;
