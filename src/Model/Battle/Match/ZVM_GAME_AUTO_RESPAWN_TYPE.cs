/*
 * Selects the automatic respawn mode in one byte; OFF is the default.
 */
namespace Veltrane.Model;

public enum ZVM_GAME_AUTO_RESPAWN_TYPE : byte
{
    OFF,
    ALL,
    STRATEGY,
}
