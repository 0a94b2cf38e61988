namespace ClientPacket.Guild;

[PacketId(ClientPacketId.kZVMPacket_GUILD_DUNGEON_TICKET_BUY_REQ)]
public sealed partial class ZVMPacket_GUILD_DUNGEON_TICKET_BUY_REQ : ISerializable;
