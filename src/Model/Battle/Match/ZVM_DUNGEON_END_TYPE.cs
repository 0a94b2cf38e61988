/*
 * Names the ways a dungeon ends; GetDungeonEndType returns all but DISCONNECT.
 */
namespace Veltrane.Model;

public enum ZVM_DUNGEON_END_TYPE
{
    NORMAL,
    GIVE_UP,
    TIME_OUT,
    DISCONNECT,
}
