namespace Veltrane.Client;

/// <summary>Reads a deck where it is kept: in the army, or on the device.</summary>
readonly record struct ShownDeck(ZVMDeckIndex Index, bool IsLocal)
{
    /// <summary>As the cards of those who stand in it name the deck. A local one is numbered like a warfare squad, but is none.</summary>
    public ZVMDeckIndex OnCards => IsLocal && Index != ZVMDeckIndex.None ? new(ZVM_DECK_TYPE.NDT_TRIM, Index.m_iIndex) : Index;

    /// <summary>None for a local deck.</summary>
    public ZVMDeckData? Record => IsLocal ? null : Army?.GetDeckData(Index);

    /// <summary>One for each slot, 0 for an empty one.</summary>
    public List<long> UnitUids => IsLocal ? ZVCLocalDeckDataManager.GetLocalUnitDeckData(Index.m_iIndex) : Record?.m_listDeckUnitUID ?? [];

    public int LeaderIndex => IsLocal ? ZVCLocalDeckDataManager.GetLocalLeaderIndex(Index.m_iIndex) : Record?.m_LeaderIndex ?? -1;

    public long ShipUid => IsLocal ? ZVCLocalDeckDataManager.GetShipUId(Index.m_iIndex) : Record?.m_ShipUID ?? 0;

    public long OperatorUid => IsLocal ? ZVCLocalDeckDataManager.GetOperatorUId(Index.m_iIndex) : Record?.m_OperatorUID ?? 0;

    public ZVMUnitData? Ship => Army?.GetShipFromUID(ShipUid);

    public ZVMOperator? Operator => Army?.GetOperatorFromUId(OperatorUid);

    static ZVMArmyData? Army => ZVCUIDeckViewer.ZVMArmyData;

    public long UidAt(int slot) => UnitUids.ElementAtOrDefault(slot);

    public ZVMUnitData? UnitAt(int slot) => Army?.GetUnitFromUID(UidAt(slot));
}
