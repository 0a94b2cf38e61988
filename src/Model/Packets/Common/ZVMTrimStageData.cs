/*
 * Records the result of one trim stage, placed by its index.
 */
namespace ClientPacket.Common;

public sealed partial class ZVMTrimStageData : ISerializable
{
    public int index;
    public int dungeonId;
    public int score;
    public bool isWin;
}
