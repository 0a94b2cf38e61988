/*
 * Holds the basic public identity of a user that friend, chat and profile data embed.
 */
namespace ClientPacket.Common;

public sealed partial class ZVMCommonProfile : ISerializable
{
    public long userUid;
    public long friendCode;
    public string? nickname;
    public int level;
    public int mainUnitId;
    public int mainUnitSkinId;
    public int frameId;
}
