namespace Veltrane.Model;

/// <summary>A deck put together for one battle, without taking one of the numbered decks.</summary>
public sealed partial class ZVMEventDeckData : ISerializable
{
    public long m_ShipUID;

    /// <summary>Unit uid by slot; a slot may be missing or hold 0.</summary>
    public Dictionary<int, long> m_dicUnit = [];

    public long m_OperatorUID;
    public int m_LeaderIndex;
    [NotWired] public int m_OperationPower;
}
