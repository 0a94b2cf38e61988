namespace ClientPacket.Negotiation;

[PacketId(ClientPacketId.kZVMPacket_NEGOTIATE_NOT_USED_03)]
public sealed partial class ZVMPacket_NEGOTIATE_NOT_USED_03 : ISerializable;
