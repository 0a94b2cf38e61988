namespace Veltrane.Model;

/// <summary>The deck of one team in battle: deployable slots, next unit, waiting line and graveyard.</summary>
public sealed partial class ZVMGameTeamDeckData : ISerializable
{
    /// <summary>Added to every id and index below, in memory and on the wire.</summary>
    public byte m_DataEncryptSeed;

    public List<long> m_listUnitDeck = [];
    public long m_NextDeck;

    /// <summary>The waiting line, front first.</summary>
    public List<long> m_listUnitDeckUsed = [];

    public List<long> m_listUnitDeckTomb = [];
    public int m_AutoRespawnIndex;
    public int m_AutoRespawnIndexAssist;
}
