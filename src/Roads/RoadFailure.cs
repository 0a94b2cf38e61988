namespace Veltrane.Roads;

/// <summary>A step could not be taken, or a check has found something. The message is for people.</summary>
public sealed class RoadFailure(string message) : PlainFailure(message);
