namespace Veltrane.Client;

/// <summary>Keeps its object filling the main camera's view.</summary>
public sealed class ZVCUIFitToCamera : Component
{
    protected override void OnFrame() => ZVCCamera.FitRectToCamera(Object);
}
