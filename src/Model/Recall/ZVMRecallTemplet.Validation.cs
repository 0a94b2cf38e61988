/*
 * Checks a recall entry: its unit id must be known and belong to a ship or a normal unit, and each
 * of the two then has a rule of its own. A ship must be in the build table in its first form, and
 * a unit must name an exchange group that has rows. The exchange rows have to be loaded by then,
 * since the group is searched among them.
 */
namespace Veltrane.Model;

public sealed partial class ZVMRecallTemplet
{
    public void Validate()
    {
        // The battle definition comes from a file of its own, too large to read for a check of the id.
        switch (ZVMUnitTempletBase.Find(unitId)?.m_ZVM_UNIT_TYPE)
        {
            // An unknown id makes the lookup yield null and lands here, apart from a known unit of
            // the wrong type.
            case null:
                Log.ErrorAndExit($"[ZVMRecallTemplet] unit id가 유효하지 않습니다. unit id: {unitId}, index: {index}");
                break;
            case ZVM_UNIT_TYPE.NUT_SHIP:
                ValidateShip();
                break;
            case ZVM_UNIT_TYPE.NUT_NORMAL:
                ValidateUnit();
                break;
            default:
                Log.ErrorAndExit(
                    $"[ZVMRecallTemplet] 리콜할 수 있는 유닛은 일반 유닛과 함선만 가능합니다. unit id: {unitId}, index: {index}"
                );
                break;
        }
    }

    void ValidateShip()
    {
        var build = ZVMShipManager.GetShipBuildTemplet(unitId);
        if (build is null)
        {
            Log.ErrorAndExit($"[ZVMRecallTemplet] 함선의 아이디가 ShipBuildTemplet에 존재하지 않습니다. unit id: {unitId}, index: {index}");
        }
        else if (build.UpgradeMaterialList.Count > 0)
        {
            // A build entry that asks for upgrade materials belongs to a later form of the ship.
            Log.ErrorAndExit($"[ZVMRecallTemplet] 함선인 경우 개장 전 최초 아이디만 입력 가능합니다. unit id: {unitId}, index: {index}");
        }
    }

    void ValidateUnit()
    {
        // Loading leaves 0 when the column is missing, so this case is reported apart from a group
        // id without rows.
        if (UnitExchangeGroupId == 0)
        {
            Log.ErrorAndExit($"[ZVMRecallTemplet] UnitExchangeGroupId가 0일 수 없습니다. index: {index}");
        }
        else if (ZVMRecallUnitExchangeTemplet.GetUnitGroupTemplet(UnitExchangeGroupId) is null)
        {
            Log.ErrorAndExit(
                "[ZVMRecallTemplet] UnitExchangeGrupId가 올바르지 않습니다. 해당 아이디가 ZVMRecallUnitExchangeTemplet에 존재하지 않습니다. "
                    + $"index: {index}, unitExchangeGroupId: {UnitExchangeGroupId}"
            );
        }
    }
}
