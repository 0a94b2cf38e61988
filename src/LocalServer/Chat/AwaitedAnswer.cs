namespace Veltrane.LocalServer;

/// <param name="Due">In UTC.</param>
sealed record AwaitedAnswer(DateTime Due, long Player, long Company);
