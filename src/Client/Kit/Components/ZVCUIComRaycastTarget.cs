namespace Veltrane.Client;

/// <summary>Invisible, and only there to be hit.</summary>
public sealed class ZVCUIComRaycastTarget : HitArea;
