/*
 * Tells living squads from dead ones; a new squad starts as Alive.
 */
namespace Veltrane.Model;

public enum ZVMDiveSquadState
{
    Alive,
    Dead,
}
