namespace ClientPacket.Service;

[PacketId(ClientPacketId.kZVMPacket_INQUIRY_RESPONDED_NOT)]
public sealed partial class ZVMPacket_INQUIRY_RESPONDED_NOT : ISerializable;
