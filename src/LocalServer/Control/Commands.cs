namespace Veltrane.LocalServer;

/// <summary>What every road needs of its server. A feature keeps its own commands in its own folder.</summary>
static class Commands
{
    /// <summary>From the first one on, battles move by these frames only.</summary>
    [Command]
    static bool Frame(GameServer server, float seconds) => false;

    [Command]
    static void Clock(GameServer server, double seconds) { }

    [Command]
    static void Sample(GameServer server, string name) { }
}
