namespace Veltrane.Model;

public sealed partial class ZVMUserData
{
    /// <summary>Whether the unit can be dismissed. Nothing can that is shown, worn, leads or fights.</summary>
    public bool CanDelete(ZVMUnitData unitData)
    {
        var uid = unitData.m_UnitUID;
        if (m_ArmyData.IsHaveShipFromUID(uid))
        {
            return !m_ArmyData.IsShipInAnyDeck(uid);
        }

        return m_ArmyData.GetUnitOrTrophyFromUID(uid) is { } unit
            && GetBackgroundUnitIndex(uid) < 0
            && !m_ArmyData.IsUnitInAnyDeck(uid)
            && unit.EquipItemUids.All(equipUid => equipUid == 0)
            && m_WorldmapData.worldMapCityDataMap.Values.All(city => city.leaderUnitUID != uid);
    }

    public void ClearDiveGameData()
    {
        m_DiveGameData = null;
        m_ArmyData.ResetDeckStateOf(ZVM_DECK_STATE.DECK_STATE_DIVE);
    }

    /// <summary>Whether the dive in progress was opened by an event in one of the player's cities.</summary>
    public bool IsCurrentDiveGameIsWorldmapEventDive() =>
        m_DiveGameData is { } dive
        && ZVMWorldMapDataEx.GetCityIDByEventData(m_WorldmapData, ZVM_WORLDMAP_EVENT_TYPE.WET_DIVE, dive.DiveUid) >= 0;
}
