namespace Veltrane.Model;

/// <summary>One change of a team's deck; -1 where nothing changed. Ids travel plain here, unlike in <see cref="ZVMGameTeamDeckData"/>.</summary>
public sealed partial class ZVMGameSyncData_Deck : ISerializable
{
    public ZVM_TEAM_TYPE m_ZVM_TEAM_TYPE;
    public sbyte m_UnitDeckIndex = -1;
    public long m_UnitDeckUID = -1;
    public long m_DeckUsedAddUnitUID = -1;
    public sbyte m_DeckUsedRemoveIndex = -1;
    public long m_DeckTombAddUnitUID = -1;
    public sbyte m_AutoRespawnIndex = -1;
    public long m_NextDeckUnitUID = -1;
}
