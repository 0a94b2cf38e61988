namespace Veltrane.Model;

/// <summary>The expedition in progress, as the server last reported it.</summary>
public sealed partial class ZVMDiveGameData : ISerializable
{
    long diveUid;
    ZVMDiveFloor? floor;
    ZVMDivePlayer? player;

    public long DiveUid
    {
        get => diveUid;
        set => diveUid = value;
    }

    public ZVMDiveFloor? Floor
    {
        get => floor;
        set => floor = value;
    }

    public ZVMDivePlayer? Player
    {
        get => player;
        set => player = value;
    }

    /// <param name="isWin">Only a battle that was won moves the squads on to the sector that they fought for.</param>
    public void UpdateData(bool isWin, ZVMDiveSyncData? syncData) =>
        Update(syncData, isWin ? static (before, _) => (before.PlayerBase.SlotSetIndex, before.PlayerBase.SlotIndex) : null);

    /// <summary>For the answer to a move. Where it has led to a battle, the squads still stand where they were.</summary>
    public void UpdateDataByMove(ZVMDiveSyncData? syncData) =>
        Update(
            syncData,
            syncData?.UpdatedPlayer?.State is ZVMDivePlayerState.Exploring or ZVMDivePlayerState.SelectArtifact
                ? static (before, updated) => (before.GetNextSlotSetIndex(), updated.SlotIndex)
                : null
        );

    /// <param name="arrival">The sector that the squads now stand on, as it was numbered before; null where they have not moved.</param>
    void Update(ZVMDiveSyncData? syncData, Func<ZVMDivePlayer, ZVMDivePlayerBase, (int SlotSetIndex, int SlotIndex)>? arrival)
    {
        if (syncData is null || floor is null || player is null)
        {
            return;
        }

        foreach (var changed in syncData.UpdatedSlots.Where(static each => each?.Slot is not null))
        {
            floor.GetSlot(changed.SlotSetIndex, changed.SlotIndex)?.DeepCopyFrom(changed.Slot);
        }

        if (syncData.UpdatedPlayer is { } updated)
        {
            if (arrival?.Invoke(player, updated) is var (slotSetIndex, slotIndex))
            {
                floor.Rebuild(player.PlayerBase.Distance, slotSetIndex, slotIndex, syncData.AddedSlotSets);
            }

            player.PlayerBase.DeepCopyFromSource(updated);
        }

        foreach (var squad in syncData.UpdatedSquads.OfType<ZVMDiveSquad>())
        {
            player.GetSquad(squad.DeckIndex)?.DeepCopyFromSource(squad);
        }
    }
}
