/*
 * Gives a flat, lighter profile: identity fields sit here directly instead of in a
 * ZVMCommonProfile, with one PvP score and tier.
 */
namespace ClientPacket.Common;

public sealed partial class ZVMUserSimpleProfileData : ISerializable
{
    public long userUid;
    public long friendCode;
    public string? nickname;
    public int level;
    public DateTime lastLoginDate;
    public int pvpScore;
    public int pvpTier;
    public int mainUnitId;
    public int mainUnitSkinId;
    public int selfieFrameId;
    public ZVMGuildSimpleData guildData = new();
}
