/*
 * Gives the minimal guild identity, name and badge, that profiles embed.
 */
namespace ClientPacket.Common;

public sealed partial class ZVMGuildSimpleData : ISerializable
{
    public long guildUid;
    public string? guildName;
    public long badgeId;
}
