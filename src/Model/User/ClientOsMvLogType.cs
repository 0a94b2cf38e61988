namespace Veltrane.Model;

/// <summary>The operating-system codes of a publisher's log service.</summary>
public enum ClientOsMvLogType
{
    Unknown,
    iOS,
    Android,
    Windows,
    XBox,
    PlayStation,
    Nintendo,
    MacOs,
    Linux,
}
