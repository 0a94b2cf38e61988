/*
 * Wraps the shadow palace rows that the shadow palace list reply carries.
 */
namespace ClientPacket.LeaderBoard;

public sealed partial class ZVMLeaderBoardShadowPalaceData : ISerializable
{
    public List<ZVMShadowPalaceData> shadowPalaceData = [];
}
