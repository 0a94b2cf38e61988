namespace Veltrane.LocalServer;

sealed class GuildPlans
{
    /// <summary>The next first.</summary>
    public List<GuildPlan> All { get; set; } = [];
}
