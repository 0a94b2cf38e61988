namespace Veltrane.Model;

/// <summary>
/// The few calls that the model makes upward. The client fills them at start; a server leaves them empty.
/// </summary>
public static class ModelCallbacks
{
    /// <summary>Log lines of the model: level, message, source file, line.</summary>
    public static Action<LogLevel, string, string, int>? Log { get; set; }

    /// <summary>The player's level rose from the first value to the second.</summary>
    public static Action<int, int>? UserLevelChanged { get; set; }
}
