namespace ClientPacket.Service;

[PacketId(ClientPacketId.kZVMPacket_SURVEY_RESET_NOT)]
public sealed partial class ZVMPacket_SURVEY_RESET_NOT : ISerializable;
