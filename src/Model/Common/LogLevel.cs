namespace Veltrane.Model;

public enum LogLevel
{
    Debug,
    Info,
    Warn,
    Error,
}
