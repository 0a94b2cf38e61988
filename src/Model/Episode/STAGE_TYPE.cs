/*
 * Tells which kind of battle a stage holds; an unset value is ST_INVALID.
 */
namespace Veltrane.Model;

public enum STAGE_TYPE
{
    ST_INVALID,
    ST_WARFARE,
    ST_DUNGEON,
    ST_PHASE,
}
