namespace Veltrane.Model;

/// <summary>What a deck is busy with.</summary>
public enum ZVM_DECK_STATE
{
    DECK_STATE_NORMAL,
    DECK_STATE_WORLDMAP_MISSION,
    DECK_STATE_WARFARE,
    DECK_STATE_DIVE,
}
