namespace Veltrane.Client;

/// <summary>A unit, and its chance in one try.</summary>
public sealed record ContractUnitSlotData(ZVMUnitTempletBase Unit, float Percent, bool RatioUp, bool Pickup);
