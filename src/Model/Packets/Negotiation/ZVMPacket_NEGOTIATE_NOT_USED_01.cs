namespace ClientPacket.Negotiation;

/// <summary>Holds its id, so that the messages after it keep theirs.</summary>
[PacketId(ClientPacketId.kZVMPacket_NEGOTIATE_NOT_USED_01)]
public sealed partial class ZVMPacket_NEGOTIATE_NOT_USED_01 : ISerializable;
