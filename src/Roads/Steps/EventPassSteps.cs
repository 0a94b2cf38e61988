namespace Veltrane.Roads;

public static class EventPassSteps
{
    /// <summary>The client asks for a new season only when something shows it. Until then its copy is out of date.</summary>
    [Record]
    static object? SeasonPass() =>
        ZVCScenManager.GetScenManager()?.GetEventPassDataManager() is { EventPassDataReceived: true } pass ? pass : RecordCheck.Outdated;
}
