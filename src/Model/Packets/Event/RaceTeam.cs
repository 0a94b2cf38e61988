/*
 * Names the two race sides; TeamA is 0, so an unset field reads as TeamA.
 */
namespace ClientPacket.Event;

public enum RaceTeam
{
    TeamA,
    TeamB,
}
