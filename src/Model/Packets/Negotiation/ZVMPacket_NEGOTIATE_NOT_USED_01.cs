namespace ClientPacket.Negotiation;

[PacketId(ClientPacketId.kZVMPacket_NEGOTIATE_NOT_USED_01)]
public sealed partial class ZVMPacket_NEGOTIATE_NOT_USED_01 : ISerializable;
