namespace Veltrane.Model;

/// <summary>The dungeons of a phase run, in the order in which they are fought.</summary>
public sealed partial class ZVMPhaseTemplet
{
    public int Id;

    /// <summary>Covers the way from one dungeon to the next, where the dungeons have nothing of their own.</summary>
    public string m_Intro = "";

    /// <inheritdoc cref="m_Intro"/>
    public string m_Outro = "";

    public List<ZVMDungeonTempletBase> Dungeons { get; } = [];

    public ZVMDungeonEventDeckTemplet? EventDeckTemplet { get; set; }

    public bool HasDungeon(int dungeonID) => Dungeons.Exists(dungeon => dungeon.m_DungeonID == dungeonID);
}
