namespace Veltrane.LocalServer;

/// <param name="Matter">The key of a text that names the season or event.</param>
public sealed record Leftover(string Matter, IReadOnlyList<ZVMRewardInfo> Rewards);
