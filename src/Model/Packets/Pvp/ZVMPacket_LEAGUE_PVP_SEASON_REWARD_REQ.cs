namespace ClientPacket.Pvp;

[PacketId(ClientPacketId.kZVMPacket_LEAGUE_PVP_SEASON_REWARD_REQ)]
public sealed partial class ZVMPacket_LEAGUE_PVP_SEASON_REWARD_REQ : ISerializable;
