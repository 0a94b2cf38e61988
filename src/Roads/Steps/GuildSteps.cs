namespace Veltrane.Roads;

public static class GuildSteps
{
    /// <summary>The guild's own record changes with what its members do, and comes with every visit to the hall.</summary>
    [Record]
    static object OwnGuildData() => ZVCGuildManager.MyData;
}
