/*
 * Names the client's operating systems, with Unknown as the default value.
 */
namespace Veltrane.Model;

public enum ClientOsType
{
    Unknown,
    Android,
    iOS,
    Windows,
}
