/*
 * Opens profile windows over the present screen by calling the client's own opening methods
 * instead of clicking the way there, then lets a frame pass.
 */
namespace Veltrane.Roads;

public static class CollectionSteps
{
    [Step("opens the profile of a unit, ship or operator over the present screen: ZVM_UNIT_MIRA")]
    public static void OpenProfile(this Road road, string unit)
    {
        ZVCUICollection.OpenProfile(ZVMUnitManager.GetUnitTempletBase(unit) ?? throw new RoadFailure($"there is no unit {unit}"));
        road.Frame();
    }

    [Step("opens the profile of a unit of the first squad as match records do, with what the squad wears")]
    public static void OpenMatchProfile(this Road road)
    {
        var army = road.User.m_ArmyData;
        // OfType drops the empty places, for which no unit is found. At least one unit must
        // remain, because the profile opens on squad[0].
        var squad = army.GetDeckData(ZVM_DECK_TYPE.NDT_NORMAL, 0)!
            .m_listDeckUnitUID.Select(army.GetUnitFromUID)
            .OfType<ZVMUnitData>()
            .ToList();
        // The equipment handed over is whatever in the inventory is worn, not only what this squad
        // wears.
        ZVCUICollectionUnitInfo.CheckInstanceAndOpen(
            squad[0],
            new(squad),
            [.. road.User.m_InventoryData.EquipItems.Values.Where(static item => item.IsWorn)],
            ZVCUICollectionUnitInfo.eCollectionState.CS_STATUS,
            isGauntlet: true
        );
        road.Frame();
    }
}
