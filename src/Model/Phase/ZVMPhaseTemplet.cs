namespace Veltrane.Model;

/// <summary>The dungeons of a phase run, in the order in which they are fought.</summary>
public sealed partial class ZVMPhaseTemplet
{
    public int Id;

    public List<ZVMDungeonTempletBase> Dungeons { get; } = [];

    public ZVMDungeonEventDeckTemplet? EventDeckTemplet { get; set; }

    public bool HasDungeon(int dungeonID) => Dungeons.Exists(dungeon => dungeon.m_DungeonID == dungeonID);
}
