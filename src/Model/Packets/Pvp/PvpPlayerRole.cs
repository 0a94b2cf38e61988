/*
 * Separates room players from observers; Player is zero, so it is the default.
 */
namespace ClientPacket.Pvp;

public enum PvpPlayerRole
{
    Player,
    Observer,
}
