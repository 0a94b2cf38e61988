namespace Veltrane.Model;

/// <summary>One squad: a ship, an operator, a row of unit slots and a leader among them.</summary>
public sealed partial class ZVMDeckData : ISerializable
{
    /// <summary>Stands for no slot, and for a deck without a leader.</summary>
    public const int InvalidIndex = -1;

    public string m_DeckName = "";

    /// <summary>0 for none, like every uid here.</summary>
    public long m_ShipUID;

    public long m_OperatorUID;

    /// <summary>One entry for each slot.</summary>
    public List<long> m_listDeckUnitUID = [];

    public sbyte m_LeaderIndex = InvalidIndex;
    public ZVM_DECK_STATE m_DeckState;

    [NotWired]
    public int power;

    public ZVMDeckData() { }

    public ZVMDeckData(ZVM_DECK_TYPE deckType)
    {
        var slotCount = deckType == ZVM_DECK_TYPE.NDT_RAID ? ZVMMain.RAID_DECK_UNIT_COUNT : ZVMMain.DECK_UNIT_COUNT;
        m_listDeckUnitUID.AddRange(Enumerable.Repeat(0L, slotCount));
    }

    public bool IsValidSlotIndex(byte slotIndex) => slotIndex < m_listDeckUnitUID.Count;

    public long GetLeaderUnitUID() => m_LeaderIndex >= 0 && IsValidSlotIndex((byte)m_LeaderIndex) ? m_listDeckUnitUID[m_LeaderIndex] : 0;

    public bool IsLeaderUnit(long unitUID) => unitUID == GetLeaderUnitUID();

    /// <summary>A unit already in the deck moves over from its old slot. Uid 0 empties the slot.</summary>
    public bool SetUnitUID(byte slotIndex, long unitUID)
    {
        if (!IsValidSlotIndex(slotIndex))
        {
            return false;
        }

        if (HasUnitUid(unitUID, out var oldIndex))
        {
            m_listDeckUnitUID[oldIndex] = 0;
        }

        m_listDeckUnitUID[slotIndex] = unitUID;
        return true;
    }

    public bool SetOperatorUID(long operatorUID)
    {
        m_OperatorUID = operatorUID;
        return true;
    }

    /// <summary>Uid 0 finds the first empty slot.</summary>
    public bool HasUnitUid(long unitUid, out int index)
    {
        index = m_listDeckUnitUID.IndexOf(unitUid);
        return index >= 0;
    }

    public bool CheckAllSlotFilled() => m_ShipUID != 0 && !m_listDeckUnitUID.Contains(0);

    /// <summary>One entry for each filled slot; null where the army does not hold the unit.</summary>
    public IEnumerable<ZVMUnitData?> GetUnits(ZVMArmyData armyData) =>
        m_listDeckUnitUID.Where(uid => uid != 0).Select(armyData.GetUnitFromUID);

    /// <summary>Two forms of one base unit count as duplicates too.</summary>
    public bool CheckHasDuplicateUnit(ZVMArmyData armyData)
    {
        var seen = new HashSet<int>();
        foreach (var unit in GetUnits(armyData))
        {
            if (unit is null)
            {
                continue;
            }

            if (seen.Contains(unit.m_UnitID) || ZVMUnitManager.CheckContainsBaseUnit(seen, unit.m_UnitID))
            {
                return true;
            }

            seen.Add(unit.m_UnitID);
        }

        return false;
    }

    /// <summary>Takes everything out; name, state and slots stay.</summary>
    public void Clear()
    {
        m_ShipUID = 0;
        m_OperatorUID = 0;
        m_LeaderIndex = InvalidIndex;
        for (var slot = 0; slot < m_listDeckUnitUID.Count; slot++)
        {
            m_listDeckUnitUID[slot] = 0;
        }
    }
}
