namespace ClientPacket.Pvp;

[PacketId(ClientPacketId.kZVMPacket_LEAGUE_PVP_MATCH_CANCEL_REQ)]
public sealed partial class ZVMPacket_LEAGUE_PVP_MATCH_CANCEL_REQ : ISerializable;
