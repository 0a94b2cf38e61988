namespace Veltrane.Client;

// How tiles look, by what can be done there.
public sealed partial class ZVCWarfareGame
{
    void SetTileDefaultWhenPlay()
    {
        // TODO(ZVCWarfareGame): the three layers of every tile, and its weather
    }

    void UpdateLabel(bool bPlaying)
    {
        // TODO(ZVCWarfareGame): turns still to hold, and until the next reinforcements
    }

    /// <summary>Marks where a ship of that style can sail.</summary>
    void SetTilePossibleArrival(int tileIndex, ZVM_UNIT_STYLE_TYPE style, bool bRetreat)
    {
        // TODO(ZVCWarfareGame): with whom it would fight, who would help, with whom it would swap
    }

    void UpdateSelectedSquadUI()
    {
        // TODO(ZVCWarfareGame): which services the selected squad can have where it stands
    }

    void UpdateRecoveryCount()
    {
        // TODO(ZVCWarfareGame): how many lost squads can come back
    }

    void InvalidSelectedUnit()
    {
        // TODO(ZVCWarfareGame): drops the selection and all marks that belong to it
    }
}
