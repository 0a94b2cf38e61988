/*
 * Answers guild creation with the items spent, the new guild and the player's own guild data.
 */
namespace ClientPacket.Guild;

[PacketId(ClientPacketId.kZVMPacket_GUILD_CREATE_ACK)]
public sealed partial class ZVMPacket_GUILD_CREATE_ACK : ISerializable
{
    public ZVM_ERROR_CODE errorCode;
    public List<ZVMItemMiscData> costItemDataList = [];
    public ZVMGuildData guildData = new();
    public PrivateGuildData privateGuildData = new();
}
