namespace ClientPacket.Game;

[PacketId(ClientPacketId.kZVMPacket_MATCH_GAME_LOAD_REQ)]
public sealed partial class ZVMPacket_MATCH_GAME_LOAD_REQ : ISerializable;
