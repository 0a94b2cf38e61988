namespace ClientPacket.Pvp;

[PacketId(ClientPacketId.kZVMPacket_LEAGUE_PVP_WEEKLY_RANKER_REQ)]
public sealed partial class ZVMPacket_LEAGUE_PVP_WEEKLY_RANKER_REQ : ISerializable;
