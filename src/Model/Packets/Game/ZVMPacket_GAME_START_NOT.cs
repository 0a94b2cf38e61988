namespace ClientPacket.Game;

[PacketId(ClientPacketId.kZVMPacket_GAME_START_NOT)]
public sealed partial class ZVMPacket_GAME_START_NOT : ISerializable;
