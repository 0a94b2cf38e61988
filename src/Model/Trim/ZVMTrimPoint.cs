namespace Veltrane.Model;

/// <summary>The most that one stage of a trim can score.</summary>
public readonly record struct ZVMTrimPoint(int MaxDamagePoint, int MaxTimePoint, int StageClearPoint);
