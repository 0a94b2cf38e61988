namespace Veltrane.Client;

/// <summary>How an object turns while it walks a path: not at all, with its x axis ahead, or with its z axis ahead.</summary>
public enum ForwardMode
{
    Off,
    Forward2D,
    Forward3D,
}
