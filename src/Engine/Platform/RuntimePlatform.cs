namespace Veltrane.Engine;

/// <summary>The kind of machine that content is packed for.</summary>
public enum RuntimePlatform
{
    Windows,
    MacOS,
    Android,
    IPhone,
    WebGL,
    Other,
}
