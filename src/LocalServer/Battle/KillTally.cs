namespace Veltrane.LocalServer;

/// <summary>A player's kills in each event.</summary>
sealed class KillTally
{
    public List<ZVMKillCountData> Events { get; set; } = [];

    public ZVMKillCountData Of(int eventId)
    {
        if (!Events.Exists(count => count.killCountId == eventId))
        {
            Events.Add(new() { killCountId = eventId });
        }

        return Events.Find(count => count.killCountId == eventId)!;
    }
}
