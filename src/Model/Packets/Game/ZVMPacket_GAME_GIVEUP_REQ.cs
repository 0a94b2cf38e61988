namespace ClientPacket.Game;

[PacketId(ClientPacketId.kZVMPacket_GAME_GIVEUP_REQ)]
public sealed partial class ZVMPacket_GAME_GIVEUP_REQ : ISerializable;
