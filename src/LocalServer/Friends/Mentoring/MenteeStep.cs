namespace Veltrane.LocalServer;

/// <summary>A made-up company answers a mentor's invitation or, later, has finished its missions.</summary>
/// <param name="Due">In UTC.</param>
sealed record MenteeStep(DateTime Due, long Mentor, long Company, bool Graduates);
