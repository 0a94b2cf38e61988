namespace Veltrane.Model;

/// <summary>How often a spawn or event may happen.</summary>
public enum ZVM_DUNGEON_EVENT_TYPE
{
    NDET_INVALID,
    NDET_DECK,
    NDET_ONE_TIME,
    NDET_DIE,
    NDET_TIME,
    NDET_DIE_AFTER_TIME,
}
