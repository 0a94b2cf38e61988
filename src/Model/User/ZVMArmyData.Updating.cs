/*
 * Swaps held records for newer ones with the same uid and raises an Update notice. UpdateData
 * chooses the roster from the templet, and units, trophies and ships all end in Replace; operators
 * follow the same steps on their own record type. Nothing is added here: a uid that is not held is
 * logged and dropped.
 */
namespace Veltrane.Model;

public sealed partial class ZVMArmyData
{
    /// <summary>Replaces a unit, trophy or ship. Operators have records of another type and are left alone.</summary>
    public void UpdateData(ZVMUnitData UnitData)
    {
        switch (ZVMUnitManager.GetUnitTempletBase(UnitData))
        {
            // A record whose templet is unknown is dropped here without a log entry.
            case null or { m_ZVM_UNIT_TYPE: ZVM_UNIT_TYPE.NUT_OPERATOR }:
                break;
            // Tested before the style, so a ship reaches the ship roster whatever its style is.
            case { m_ZVM_UNIT_TYPE: ZVM_UNIT_TYPE.NUT_SHIP }:
                UpdateShipData(UnitData);
                break;
            case { m_ZVM_UNIT_STYLE_TYPE: ZVM_UNIT_STYLE_TYPE.NUST_TRAINER }:
                UpdateTrophyData(UnitData);
                break;
            default:
                UpdateUnitData(UnitData);
                break;
        }
    }

    public void UpdateUnitData(ZVMUnitData? UnitData)
    {
        // A null record or unknown templet selects the unit roster; Replace then ignores the null.
        var isTrophy = ZVMUnitManager.GetUnitTempletBase(UnitData)?.IsTrophy() ?? false;
        Replace(isTrophy ? m_dicMyTrophy : m_dicMyUnit, UnitData, ZVM_UNIT_TYPE.NUT_NORMAL, "unit");
    }

    public void UpdateUnitData(List<ZVMUnitData> lstUnitData) => lstUnitData.ForEach(UpdateUnitData);

    public void UpdateTrophyData(ZVMUnitData? trophyData) => Replace(m_dicMyTrophy, trophyData, ZVM_UNIT_TYPE.NUT_NORMAL, "trophy");

    public void UpdateShipData(ZVMUnitData? ShipData) => Replace(m_dicMyShip, ShipData, ZVM_UNIT_TYPE.NUT_SHIP, "ship");

    public void UpdateOperatorData(ZVMOperator? OperatorData)
    {
        if (OperatorData is null)
        {
            return;
        }

        // The indexer below would add a missing key, so the uid is checked first.
        if (!m_dicMyOperator.ContainsKey(OperatorData.uid))
        {
            Log.Error("Tried to update nonexist operator");
            return;
        }

        m_dicMyOperator[OperatorData.uid] = OperatorData;
        dOnOperatorUpdate?.Invoke(ZVMUserData.eChangeNotifyType.Update, OperatorData.uid, OperatorData);
    }

    void Replace(Dictionary<long, ZVMUnitData> roster, ZVMUnitData? unit, ZVM_UNIT_TYPE type, string kind)
    {
        if (unit is null)
        {
            return;
        }

        if (!roster.ContainsKey(unit.m_UnitUID))
        {
            Log.Error($"Tried to update nonexist {kind}");
            return;
        }

        // The object is swapped, not merged, so references to the old record go stale. The notice
        // follows the swap so that listeners who look up the uid find the new record.
        roster[unit.m_UnitUID] = unit;
        dOnUnitUpdate?.Invoke(ZVMUserData.eChangeNotifyType.Update, type, unit.m_UnitUID, unit);
    }
}
