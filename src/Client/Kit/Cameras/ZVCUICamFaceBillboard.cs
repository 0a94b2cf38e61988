namespace Veltrane.Client;

/// <summary>Keeps its object turned as the main camera is.</summary>
public sealed class ZVCUICamFaceBillboard : Component
{
    protected override void OnFrame()
    {
        if (ZVCCamera.GetCamera() is { } camera)
        {
            Object.Rotation = camera.Object.Rotation;
        }
    }
}
