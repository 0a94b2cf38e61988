using System.Globalization;
using System.Runtime.CompilerServices;

namespace Veltrane.Model;

/// <summary>
/// The one way to report anything. Each line ends in the source file and line that reported it.
/// It may be called from any thread and never fails.
/// </summary>
public static class Log
{
    public static void Info(string? message, [CallerFilePath] string file = "", [CallerLineNumber] int line = 0) =>
        Write(LogLevel.Info, Line(message, file, line), null);

    public static void Info(string? message, object? context, [CallerFilePath] string file = "", [CallerLineNumber] int line = 0) =>
        Write(LogLevel.Info, Line(message, file, line), context);

    public static void Debug(string? message, [CallerFilePath] string file = "", [CallerLineNumber] int line = 0) =>
        Write(LogLevel.Info, Line(message, file, line), null);

    public static void Debug(ref DebugText message, [CallerFilePath] string file = "", [CallerLineNumber] int line = 0)
    {
        if (message.IsRead)
        {
            Write(LogLevel.Info, Line(message.Text, file, line), null);
            message.Clear();
        }
    }

    public static void Debug(string? message, object? context, [CallerFilePath] string file = "", [CallerLineNumber] int line = 0) =>
        Write(LogLevel.Info, Line(message, file, line), context);

    public static void DebugBold(string? message, [CallerFilePath] string file = "", [CallerLineNumber] int line = 0) =>
        Debug(message, file, line);

    public static void Warn(string? message, [CallerFilePath] string file = "", [CallerLineNumber] int line = 0) =>
        Write(LogLevel.Warn, Line(message, file, line), null);

    public static void Warn(string? message, object? context, [CallerFilePath] string file = "", [CallerLineNumber] int line = 0) =>
        Write(LogLevel.Warn, Line(message, file, line), context);

    public static void Error(string? message, [CallerFilePath] string file = "", [CallerLineNumber] int line = 0) =>
        Error(message, context: null, file, line);

    public static void Error(string? message, object? context, [CallerFilePath] string file = "", [CallerLineNumber] int line = 0)
    {
        var (level, text) = RowReport.OfError(message);
        Write(level, Line(text, file, line), context);
    }

    /// <summary>An error line without the source position.</summary>
    public static void ErrorFormat(string? format, params object?[] arguments) =>
        Write(LogLevel.Error, Format(format ?? "", arguments), null);

    /// <summary>
    /// Marks a fatal data or set-up error, with the row that a pass over the tables is at. The program goes on: the
    /// caller finds its own way out.
    /// </summary>
    public static void ErrorAndExit(string? message, [CallerFilePath] string file = "", [CallerLineNumber] int line = 0) =>
        Error(ZVMTempletError.WithRow(message), file, line);

    // Not Path.GetFileName: paths recorded on another system keep that system's separator.
    static string Line(ReadOnlySpan<char> message, string? file, int line)
    {
        var path = file ?? "";
        return string.Create(CultureInfo.InvariantCulture, $"{message} ({path.AsSpan(path.LastIndexOfAny(['/', '\\']) + 1)}:{line})");
    }

    static string Format(string format, object?[] arguments)
    {
        try
        {
            return string.Format(CultureInfo.InvariantCulture, format, arguments);
        }
        catch (FormatException)
        {
            return $"{format} [{string.Join(", ", arguments)}]";
        }
    }

    static void Write(LogLevel level, string text, object? context)
    {
        if (ModelCallbacks.Log is { } log)
        {
            log(level, text, context);
        }
        else if (level >= LogLevel.Warn)
        {
            Console.Error.WriteLine(text);
        }
    }
}
