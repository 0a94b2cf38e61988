namespace ClientPacket.Event;

[PacketId(ClientPacketId.kZVMPacket_EVENT_PASS_PURCHASE_CORE_PASS_REQ)]
public sealed partial class ZVMPacket_EVENT_PASS_PURCHASE_CORE_PASS_REQ : ISerializable;
