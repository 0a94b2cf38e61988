/*
 * Tells Join whether stageID names a raid or a dive.
 */
namespace Veltrane.Model;

public enum ZVM_WORLDMAP_EVENT_TYPE
{
    /// <summary>
    /// An unset field holds 0, which is WET_RAID and not this.
    /// </summary>
    WET_NONE = -1,
    WET_RAID,
    WET_DIVE,
}
