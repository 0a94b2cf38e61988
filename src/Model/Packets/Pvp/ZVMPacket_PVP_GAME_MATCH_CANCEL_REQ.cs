namespace ClientPacket.Pvp;

[PacketId(ClientPacketId.kZVMPacket_PVP_GAME_MATCH_CANCEL_REQ)]
public sealed partial class ZVMPacket_PVP_GAME_MATCH_CANCEL_REQ : ISerializable;
