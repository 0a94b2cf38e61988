/*
 * Swaps its own callback into the static ModelCallbacks.Log on construction and puts the previous
 * one back on Dispose, so a test must dispose it even when it fails.
 */
namespace Veltrane.Model.Tests;

/// <summary>Collects the log lines of a test, without their source position.</summary>
sealed class LogLines : IDisposable
{
    readonly Action<LogLevel, string, object?>? _before = ModelCallbacks.Log;

    public LogLines() => ModelCallbacks.Log = (level, text, _) => (level == LogLevel.Error ? Errors : Others).Add(Message(text));

    public List<string> Errors { get; } = [];

    public List<string> Others { get; } = [];

    public void Dispose() => ModelCallbacks.Log = _before;

    /// <summary>
    /// Both checks guard the cut: a message that merely ends in ')', such as "max(1)", keeps its
    /// full text.
    /// </summary>
    static string Message(string text) =>
        text.EndsWith(')') && text.Contains(".cs:") ? text[..text.LastIndexOf(" (", StringComparison.Ordinal)] : text;
}
