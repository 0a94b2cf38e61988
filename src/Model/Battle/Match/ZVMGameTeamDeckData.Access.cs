namespace Veltrane.Model;

/// <summary>Callers see true ids and indexes; the seed stays in here.</summary>
public sealed partial class ZVMGameTeamDeckData
{
    public void Init() => throw new NotImplementedException();

    public void AddListUnitDeck(long unitUID) => throw new NotImplementedException();

    public void SetListUnitDeck(int index, long unitUID) => throw new NotImplementedException();

    public long GetListUnitDeck(int index) => throw new NotImplementedException();

    public int GetListUnitDeckCount() => m_listUnitDeck.Count;

    public void AddListUnitDeckUsed(long unitUID) => throw new NotImplementedException();

    public void SetListUnitDeckUsed(int index, long unitUID) => throw new NotImplementedException();

    public long GetListUnitDeckUsed(int index) => throw new NotImplementedException();

    public void RemoveAtListUnitDeckUsed(int index) => throw new NotImplementedException();

    public void ClearListUnitDeckUsed() => throw new NotImplementedException();

    public int GetListUnitDeckUsedCount() => m_listUnitDeckUsed.Count;

    public void AddListUnitDeckTomb(long unitUID) => throw new NotImplementedException();

    public int GetListUnitDeckTombCount() => m_listUnitDeckTomb.Count;

    public void SetNextDeck(long nextDeck) => throw new NotImplementedException();

    public long GetNextDeck() => throw new NotImplementedException();

    public void SetAutoRespawnIndex(int autoRespawnIndex) => throw new NotImplementedException();

    public int GetAutoRespawnIndex() => throw new NotImplementedException();

    public void SetAutoRespawnIndexAssist(int autoRespawnIndexAssist) => throw new NotImplementedException();

    public int GetAutoRespawnIndexAssist() => throw new NotImplementedException();
}
