namespace ClientPacket.Game;

[PacketId(ClientPacketId.kZVMPacket_GAME_CHECK_DIE_UNIT_REQ)]
public sealed partial class ZVMPacket_GAME_CHECK_DIE_UNIT_REQ : ISerializable;
