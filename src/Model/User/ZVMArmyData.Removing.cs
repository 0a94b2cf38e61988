/*
 * Takes units, trophies, ships and operators out of their rosters by uid and reports it through
 * the update events. Units and trophies both go out as NUT_NORMAL, so a listener cannot tell them
 * apart by type. Removing an absent uid changes nothing in the dictionary, yet the single-uid
 * methods still send their notice.
 */
namespace Veltrane.Model;

public sealed partial class ZVMArmyData
{
    /// <summary>Screens hear of it even where the army did not hold the unit.</summary>
    public void RemoveUnit(long unitUID)
    {
        m_dicMyUnit.Remove(unitUID);
        // A uid stands in one roster at most, so the caller need not know whether it is a unit or
        // a trophy.
        m_dicMyTrophy.Remove(unitUID);
        NotifyRemoved(ZVM_UNIT_TYPE.NUT_NORMAL, unitUID);
    }

    public void RemoveTrophy(long unitUID)
    {
        m_dicMyTrophy.Remove(unitUID);
        NotifyRemoved(ZVM_UNIT_TYPE.NUT_NORMAL, unitUID);
    }

    /// <summary>
    /// Sends a notice for each uid held and skips unknown ones silently. A null list counts as
    /// empty.
    /// </summary>
    public void RemoveUnit(List<long>? lstUnitUID)
    {
        foreach (var uid in lstUnitUID ?? [])
        {
            if (m_dicMyUnit.ContainsKey(uid))
            {
                RemoveUnit(uid);
            }
            else if (m_dicMyTrophy.ContainsKey(uid))
            {
                RemoveTrophy(uid);
            }
        }
    }

    /// <summary>One notice for all of them.</summary>
    public void RemoveUnitList(List<long> lstUnitUID)
    {
        foreach (var uid in lstUnitUID)
        {
            m_dicMyUnit.Remove(uid);
            m_dicMyTrophy.Remove(uid);
        }

        // Uid 0 stands for the whole batch, and the notice goes out even when the list was empty.
        NotifyRemoved(ZVM_UNIT_TYPE.NUT_NORMAL, 0);
    }

    public void RemoveShip(long shipUID)
    {
        m_dicMyShip.Remove(shipUID);
        // Without an owner or a candidate the comparison is with null and fails. The candidate
        // itself stays in place; the callback only tells that its ship has left.
        if (owner?.m_ShipCmdModuleCandidate?.shipUid == shipUID)
        {
            ModelCallbacks.PlayerChanged?.Invoke(PlayerChange.ShipOfModuleChoiceRemoved);
        }

        NotifyRemoved(ZVM_UNIT_TYPE.NUT_SHIP, shipUID);
    }

    public void RemoveShip(List<long>? lstShipUID) => lstShipUID?.ForEach(RemoveShip);

    /// <summary>Silent; <see cref="RemoveOperatorEx"/> tells the screens.</summary>
    public void RemoveOperator(long operatorUid) => m_dicMyOperator.Remove(operatorUid);

    public void RemoveOperator(List<long>? lstOperatorUID) => lstOperatorUID?.ForEach(RemoveOperator);

    public void RemoveOperatorEx(long operatorUID)
    {
        RemoveOperator(operatorUID);
        dOnOperatorUpdate?.Invoke(ZVMUserData.eChangeNotifyType.Remove, operatorUID, null);
    }

    public void RemoveUnitOrShip(long unitUid)
    {
        // The rosters share no uid, so the order of these tests does not affect the result. An
        // operator's uid ends in the error branch.
        if (m_dicMyUnit.ContainsKey(unitUid))
        {
            RemoveUnit(unitUid);
        }
        else if (m_dicMyShip.ContainsKey(unitUid))
        {
            RemoveShip(unitUid);
        }
        else if (m_dicMyTrophy.ContainsKey(unitUid))
        {
            RemoveTrophy(unitUid);
        }
        else
        {
            Log.Error($"{unitUid} 에 해당하는 유닛/함선이 없음");
        }
    }

    void NotifyRemoved(ZVM_UNIT_TYPE type, long uid) => dOnUnitUpdate?.Invoke(ZVMUserData.eChangeNotifyType.Remove, type, uid, null);
}
