namespace Veltrane.Roads;

public static class EventPassSteps
{
    [Record]
    static object? SeasonPass() => ZVCScenManager.GetScenManager()?.GetEventPassDataManager();
}
