/*
 * Holds the player's own side of a race: the team chosen and the play count.
 */
namespace ClientPacket.Event;

public sealed partial class ZVMRacePrivate : ISerializable
{
    public int RaceId;
    public int RaceIndex;
    public RaceTeam SelectTeam;
    public int racePlayCount;
}
