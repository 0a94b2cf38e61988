namespace Veltrane.LocalServer;

/// <summary>When the running warfares expire, by player.</summary>
sealed class WarfareEnds : DueDates;
