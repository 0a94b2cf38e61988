namespace Veltrane.LocalServer;

/// <summary>By guild: when the next of its made-up members begins or ends a fight. Only where a player could see it.</summary>
sealed class CoopPlans : DueDates;
