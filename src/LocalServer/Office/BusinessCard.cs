namespace Veltrane.LocalServer;

/// <param name="Expires">In UTC.</param>
sealed record BusinessCard(long Uid, long Sender, DateTime Expires);
