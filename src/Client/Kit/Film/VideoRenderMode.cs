namespace Veltrane.Client;

public enum VideoRenderMode
{
    /// <summary>Behind what the camera sees.</summary>
    CameraFarPlane,
    CameraNearPlane,
}
