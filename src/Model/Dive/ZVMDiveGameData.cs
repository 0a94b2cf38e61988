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
    public void UpdateData(bool isWin, ZVMDiveSyncData? syncData)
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
            var before = player.PlayerBase;
            if (isWin)
            {
                floor.Rebuild(before.Distance, before.SlotSetIndex, before.SlotIndex, syncData.AddedSlotSets);
            }

            before.DeepCopyFromSource(updated);
        }

        foreach (var squad in syncData.UpdatedSquads.OfType<ZVMDiveSquad>())
        {
            player.GetSquad(squad.DeckIndex)?.DeepCopyFromSource(squad);
        }
    }
}
