namespace Veltrane.Roads;

public static class EventPassSteps
{
    /// <summary>A new season is asked for only when something shows it.</summary>
    [Record]
    static object? SeasonPass() =>
        ZVCScenManager.GetScenManager()?.GetEventPassDataManager() is { EventPassDataReceived: true } pass ? pass : RecordCheck.Outdated;
}
