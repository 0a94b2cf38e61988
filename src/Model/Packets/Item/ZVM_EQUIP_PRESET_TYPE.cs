/*
 * Classifies equipment presets.
 */
namespace ClientPacket.Item;

/// <summary>
/// Values are implicit and run from 0 to 4, so a default value is NEPT_INVLID, not NEPT_NONE;
/// inserting a member shifts those after it.
/// </summary>
public enum ZVM_EQUIP_PRESET_TYPE
{
    NEPT_INVLID,
    NEPT_NONE,
    NEPT_COUNTER,
    NEPT_SOLDIER,
    NEPT_MECHANIC,
}
