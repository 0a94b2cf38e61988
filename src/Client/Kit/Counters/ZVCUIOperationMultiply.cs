namespace Veltrane.Client;

/// <summary>How many times one battle pays.</summary>
public sealed class ZVCUIOperationMultiply() : OperationCounter(guidePage: 1);
