namespace Veltrane.Roads;

public static class CollectionSteps
{
    [Step("opens the profile of a unit, ship or operator over the present screen: ZVM_UNIT_MIRA")]
    public static void OpenProfile(this Road road, string unit)
    {
        ZVCUICollection.OpenProfile(ZVMUnitManager.GetUnitTempletBase(unit) ?? throw new RoadFailure($"there is no unit {unit}"));
        road.Frame();
    }
}
