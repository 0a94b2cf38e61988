/*
 * Describes one received office post, with its sender's profile and guild and an expiry date.
 */
namespace ClientPacket.Office;

public sealed partial class ZVMOfficePost : ISerializable
{
    public long postUid;
    public ZVMCommonProfile senderProfile = new();
    public ZVMGuildSimpleData senderGuildData = new();
    public DateTime expirationDate;
}
