/*
 * Unnumbered members count from 0: Invalid is 0, Adjust is 4.
 */
namespace ClientPacket.Guild;

public enum GuildDungeonState
{
    Invalid,
    PlayableGuildDungeon,
    SeasonOut,
    SessionOut,
    Adjust,
}
