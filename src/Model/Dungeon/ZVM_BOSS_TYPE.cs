/*
 * Tells dungeon bosses from warfare bosses, with NBT_NONE as the zero value.
 */
namespace Veltrane.Model;

public enum ZVM_BOSS_TYPE
{
    NBT_NONE,
    NBT_DUNGEON_BOSS,
    NBT_WARFARE_BOSS,
}
