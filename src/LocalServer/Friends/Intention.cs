namespace Veltrane.LocalServer;

/// <summary>A made-up company is going to answer a player's request or, with no company named, somebody is going to ask the player.</summary>
/// <param name="Due">In UTC.</param>
sealed record Intention(DateTime Due, long Player, long Company = 0);
