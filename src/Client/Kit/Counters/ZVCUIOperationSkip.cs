namespace Veltrane.Client;

/// <summary>How many battles count as won without being fought.</summary>
public sealed class ZVCUIOperationSkip() : OperationCounter(guidePage: 2);
