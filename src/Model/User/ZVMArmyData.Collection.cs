namespace Veltrane.Model;

public sealed partial class ZVMArmyData
{
    /// <summary>False when the id was collected before. A rearmed unit brings its base form along.</summary>
    public bool TryCollectUnit(int unitID)
    {
        if (IsCollectedUnit(unitID))
        {
            return false;
        }

        if (ZVMUnitTempletBase.Find(unitID) is { IsRearmUnit: true } templet)
        {
            m_illustrateUnit.Add(templet.m_BaseUnitID);
        }

        return m_illustrateUnit.Add(unitID);
    }

    public bool IsCollectedUnit(int unitID) => m_illustrateUnit.Contains(unitID);

    public bool IsFirstGetUnit(int unitID) => !IsCollectedUnit(unitID);

    public int GetUnitCollectCount(IEnumerable<int> unitIDList) => unitIDList.Count(IsCollectedUnit);

    /// <summary>A team that is held already keeps its record.</summary>
    public void AddTeamCollectionData(ZVMTeamCollectionData data) => m_dicTeamCollectionData.TryAdd(data.TeamID, data);

    public ZVMTeamCollectionData? GetTeamCollectionData(int teamID) => m_dicTeamCollectionData.GetValueOrDefault(teamID);
}
