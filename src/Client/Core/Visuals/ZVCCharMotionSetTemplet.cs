namespace Veltrane.Client;

/// <summary>A row of the characters' sets of motions. It has no columns yet, and no table is read into it.</summary>
public sealed class ZVCCharMotionSetTemplet;
