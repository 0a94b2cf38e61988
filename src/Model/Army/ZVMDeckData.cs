namespace Veltrane.Model;

/// <summary>One squad: a ship, an operator, a row of unit slots and a leader among them.</summary>
public sealed partial class ZVMDeckData : ISerializable
{
    /// <summary>No slot, no leader.</summary>
    public const int InvalidIndex = -1;

    public string m_DeckName = "";

    /// <summary>0 for none, like every uid here.</summary>
    public long m_ShipUID;

    public long m_OperatorUID;

    /// <summary>One entry for each slot.</summary>
    public List<long> m_listDeckUnitUID = [];

    public sbyte m_LeaderIndex = InvalidIndex;
    public ZVM_DECK_STATE m_DeckState;
    [NotWired] public int power;
}
