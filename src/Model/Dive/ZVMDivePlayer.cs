namespace Veltrane.Model;

public sealed partial class ZVMDivePlayer : ISerializable
{
    public const int MaxArtifactCount = 50;

    ZVMDivePlayerBase playerBase = new();
    Dictionary<int, ZVMDiveSquad> squads = [];

    public ZVMDivePlayerBase PlayerBase => playerBase;

    /// <summary>By the number of the normal deck that each squad is made of.</summary>
    public Dictionary<int, ZVMDiveSquad> Squads => squads;

    public int GetNextSlotSetIndex() => playerBase.Distance == 0 ? 0 : playerBase.SlotSetIndex + 1;

    /// <summary>From the start any sector, then straight on or one aside, at last only the boss. Empty for a column that is not there.</summary>
    public void GetMovableSlotRange(ZVMDiveFloor floor, int slotSetIndex, out int lowest, out int highest)
    {
        var last = (floor.SlotSets.ElementAtOrDefault(slotSetIndex)?.Slots.Count ?? 0) - 1;
        (lowest, highest) =
            playerBase.Distance == 0 ? (0, last)
            : playerBase.Distance == floor.RandomSetCount ? (0, Math.Min(0, last))
            : (Math.Max(0, playerBase.SlotIndex - 1), Math.Min(playerBase.SlotIndex + 1, last));
    }

    public bool CanMove(ZVMDiveFloor floor, int slotSetIndex, int slotIndex)
    {
        GetMovableSlotRange(floor, slotSetIndex, out var lowest, out var highest);
        return playerBase.Distance != floor.RandomSetCount + 1 && slotIndex >= lowest && slotIndex <= highest;
    }

    public bool IsInBattle() => playerBase.State is ZVMDivePlayerState.BattleLoad or ZVMDivePlayerState.Battle;

    public bool CanGetMoreArtifact() => playerBase.Artifacts.Count < MaxArtifactCount;

    public ZVMDiveSquad? GetSquad(int deckIndex) => squads.GetValueOrDefault(deckIndex);

    /// <summary>Of those with HP left, the one with the most supply. One without HP where none has any.</summary>
    public ZVMDiveSquad? GetSquadForBattleByAuto() => squads.Values.MaxBy(static squad => (squad.CurHp > 0, squad.Supply));

    public bool CheckExistPossibleSquadForBattle() => squads.Values.Any(static squad => squad is { CurHp: > 0, Supply: > 0 });
}
