namespace Veltrane.LocalServer;

/// <param name="Start">The start of the event's interval, in service time.</param>
public sealed record EventRun<T>(DateTime Start, T Record);
