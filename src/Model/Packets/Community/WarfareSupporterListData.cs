/*
 * Describes a warfare supporter: profile, guild, message, and the dates of last login and last
 * use.
 */
namespace ClientPacket.Community;

public sealed partial class WarfareSupporterListData : ISerializable
{
    public ZVMCommonProfile commonProfile = new();
    /// <summary>
    /// Null when the supporter has no deck to show.
    /// </summary>
    public ZVMDummyDeckData? deckData;
    public DateTime lastLoginDate;
    public DateTime lastUsedDate;
    public string? message;
    public ZVMGuildSimpleData guildData = new();
}
