namespace Veltrane.Model;

public static partial class ZVMWorldMapCityDataEx
{
    public static bool HasMission(this ZVMWorldMapCityData cityData) => cityData.worldMapMission is { currentMissionID: not 0 };
}
