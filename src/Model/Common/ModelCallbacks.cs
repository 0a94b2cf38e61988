namespace Veltrane.Model;

/// <summary>
/// The few calls that the model makes upward. The client fills them at start; a server leaves them empty.
/// </summary>
public static class ModelCallbacks
{
    /// <summary>
    /// Takes every log line: level, text, and the object it is about, if any. Called from any thread.
    /// While it is empty, warnings and errors go to the standard error stream.
    /// </summary>
    public static Action<LogLevel, string, object?>? Log { get; set; }

    /// <summary>The player's level rose from the first value to the second.</summary>
    public static Action<int, int>? UserLevelChanged { get; set; }
}
