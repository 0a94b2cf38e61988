/*
 * Holds both teams' points for one race index; the winner is not stored.
 */
namespace ClientPacket.Event;

public sealed partial class ZVMRaceResult : ISerializable
{
    public int RaceIndex;
    public long TeamAPoint;
    public long TeamBPoint;
}
