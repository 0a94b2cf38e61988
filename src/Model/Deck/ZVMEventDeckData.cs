namespace Veltrane.Model;

/// <summary>A deck put together for one battle, without taking one of the numbered decks.</summary>
public sealed partial class ZVMEventDeckData : ISerializable
{
    public long m_ShipUID;

    /// <summary>Unit uid by slot; a slot may be missing or hold 0.</summary>
    public Dictionary<int, long> m_dicUnit = [];

    public long m_OperatorUID;
    public int m_LeaderIndex;

    [NotWired]
    public int m_OperationPower;

    public ZVMEventDeckData() { }

    public ZVMEventDeckData(Dictionary<int, long> dicUnit, long shipUID, long operatorUID, int leaderIndex)
    {
        m_dicUnit = dicUnit;
        m_ShipUID = shipUID;
        m_OperatorUID = operatorUID;
        m_LeaderIndex = leaderIndex;
    }

    public long GetUnitUID(int index) => m_dicUnit.GetValueOrDefault(index);

    /// <summary>In the order in which the slots were filled.</summary>
    public long GetFirstUnitUID() => m_dicUnit.Values.FirstOrDefault();

    public void DeepCopy(ZVMEventDeckData src)
    {
        m_ShipUID = src.m_ShipUID;
        m_OperatorUID = src.m_OperatorUID;
        m_LeaderIndex = src.m_LeaderIndex;
        m_dicUnit = new(src.m_dicUnit);
    }

    /// <summary>
    /// 0: the same deck. -1: another ship, operator or leader. 1: other units. Slots that only this deck has don't count.
    /// </summary>
    public long CompareTo(ZVMEventDeckData other)
    {
        if (m_ShipUID != other.m_ShipUID || m_OperatorUID != other.m_OperatorUID || m_LeaderIndex != other.m_LeaderIndex)
        {
            return -1;
        }

        return other.m_dicUnit.All(slot => m_dicUnit.TryGetValue(slot.Key, out var uid) && uid == slot.Value) ? 0 : 1;
    }

    /// <inheritdoc cref="ZVMDeckData.GetUnits"/>
    public IEnumerable<ZVMUnitData?> GetUnits(ZVMArmyData armyData) =>
        m_dicUnit.Values.Where(uid => uid != 0).Select(armyData.GetUnitFromUID);
}
