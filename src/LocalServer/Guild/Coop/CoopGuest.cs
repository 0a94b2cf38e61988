namespace Veltrane.LocalServer;

/// <summary>A made-up member in the middle of a fight.</summary>
/// <param name="Arena">0 for the boss.</param>
/// <param name="End">Service time.</param>
public sealed record CoopGuest(long Uid, int Arena, DateTime End);
