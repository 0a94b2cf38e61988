namespace Veltrane.Model;

/// <summary>A unit that can enter the battle beyond the decks.</summary>
public sealed partial class ZVMDynamicRespawnUnitData : ISerializable
{
    public ZVMUnitData m_ZVMUnitData = new();

    /// <summary>The unit that brings this one in.</summary>
    public short m_MasterGameUnitUID;

    public bool m_bLoadedServer;
    public bool m_bLoadedClient;
}
