/*
 * Tells how a battle ended; PvpState.Count changes neither score nor win streak on a DRAW.
 */
namespace Veltrane.Model;

public enum PVP_RESULT
{
    WIN,
    LOSE,
    DRAW,
}
