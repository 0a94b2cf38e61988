namespace Veltrane.Bench;

/// <summary>Milliseconds of frames on one road: the longest of each opening, and those in which the screen only stood there.</summary>
sealed record ScreenTimes(string Screen, List<double> First, List<double> Later, List<double> Rest);
