/*
 * Names the kinds of dungeon; the default is NDT_INVALID, not a playable kind.
 */
namespace Veltrane.Model;

public enum ZVM_DUNGEON_TYPE
{
    NDT_INVALID,
    NDT_BOSS_KILL,
    NDT_CUTSCENE,
    NDT_WAVE,
    NDT_DAMAGE_ACCRUE,
    NDT_RAID,
    NDT_SOLO_RAID,
    NDT_FIERCE,
    NDT_TRIM,
}
