/*
 * Holds one event's bingo board; tileValueList holds tile values, while markTileIndexList refers
 * to tiles by index.
 */
namespace ClientPacket.Event;

public sealed partial class BingoInfo : ISerializable
{
    public int eventId;
    public List<int> tileValueList = [];
    public List<int> markTileIndexList = [];
    public List<int> rewardList = [];
    public int mileage;
}
