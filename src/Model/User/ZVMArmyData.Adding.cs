/*
 * Takes newly gained units, trophies, ships and operators into the army's rosters, which are keyed
 * by uid. Each public method logs and drops a null, marks the id as collected and then tries to
 * add. A uid that is already held is logged and keeps its first entry. The update event is raised
 * only after a successful add, so listeners already find the newcomer in its roster.
 */
namespace Veltrane.Model;

public sealed partial class ZVMArmyData
{
    /// <summary>The id counts as collected even where the unit is then refused.</summary>
    public void AddNewUnit(ZVMUnitData? newUnit)
    {
        if (newUnit is null)
        {
            Log.Error("Trying to add null unit");
            return;
        }

        // Unlock conditions are checked only on the first collection of an id, as TryCollectUnit
        // returns false for later copies.
        if (TryCollectUnit(newUnit.m_UnitID))
        {
            ModelCallbacks.ContentsMayUnlock?.Invoke(STAGE_UNLOCK_REQ_TYPE.SURT_UNIT_COLLECTION_RARITY_COUNT, -1);
            ModelCallbacks.ContentsMayUnlock?.Invoke(STAGE_UNLOCK_REQ_TYPE.SURT_UNIT_GET, newUnit.m_UnitID);
        }

        // The templet decides between the two rosters, so a unit without one enters neither.
        if (ZVMUnitManager.GetUnitTempletBase(newUnit) is not { } templet)
        {
            Log.Error($"unit has no templetbase! id : {newUnit.m_UnitID}");
        }
        else if (templet.IsTrophy())
        {
            // Trophies have their own roster but are announced as NUT_NORMAL, just like units.
            Add(m_dicMyTrophy, newUnit, ZVM_UNIT_TYPE.NUT_NORMAL, "trophy");
        }
        else
        {
            Add(m_dicMyUnit, newUnit, ZVM_UNIT_TYPE.NUT_NORMAL, "unit");
        }
    }

    public void AddNewShip(ZVMUnitData? newShip)
    {
        if (newShip is null)
        {
            Log.Error("Trying to add null ship");
            return;
        }

        TryCollectUnit(newShip.m_UnitID);
        Add(m_dicMyShip, newShip, ZVM_UNIT_TYPE.NUT_SHIP, "ship");
    }

    public void AddNewOperator(ZVMOperator? newOperator)
    {
        if (newOperator is null)
        {
            Log.Error("Trying to add null operator");
            return;
        }

        TryCollectUnit(newOperator.id);
        if (m_dicMyOperator.TryAdd(newOperator.uid, newOperator))
        {
            dOnOperatorUpdate?.Invoke(ZVMUserData.eChangeNotifyType.Add, newOperator.uid, newOperator);
        }
        else
        {
            Log.Error("Trying to add duplicated operator");
        }
    }

    void Add(Dictionary<long, ZVMUnitData> roster, ZVMUnitData unit, ZVM_UNIT_TYPE type, string kind)
    {
        if (roster.TryAdd(unit.m_UnitUID, unit))
        {
            dOnUnitUpdate?.Invoke(ZVMUserData.eChangeNotifyType.Add, type, unit.m_UnitUID, unit);
        }
        else
        {
            Log.Error($"Trying to add duplicated {kind}");
        }
    }
}
