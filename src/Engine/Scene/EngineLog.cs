using System.Diagnostics;

namespace Veltrane.Engine;

public enum EngineLogType
{
    Error,
    Assert,
    Warning,
    Log,
    Exception,
}

/// <summary>Everything the engine and the game report passes here. Handlers run on the thread that logs.</summary>
public static class EngineLog
{
    [ThreadStatic]
    static bool handling;

    /// <summary>Message, stack (empty for ordinary lines) and kind.</summary>
    public static event Action<string, string, EngineLogType>? Logged;

    /// <summary>Also writes each line to standard error.</summary>
    public static bool ToConsole { get; set; } = true;

    /// <summary>Off: only exceptions are reported.</summary>
    public static bool IsEnabled { get; set; } = true;

    public static void Info(string message) => Write(message, "", EngineLogType.Log);

    public static void Warning(string message) => Write(message, "", EngineLogType.Warning);

    public static void Error(string message) => Write(message, new StackTrace(1, false).ToString(), EngineLogType.Error);

    public static void Exception(Exception fault, string where = "") =>
        Write(
            where.Length > 0 ? $"{where}: {fault.GetType().Name}: {fault.Message}" : $"{fault.GetType().Name}: {fault.Message}",
            fault.StackTrace ?? "",
            EngineLogType.Exception
        );

    static void Write(string message, string stack, EngineLogType type)
    {
        if (!IsEnabled && type != EngineLogType.Exception)
        {
            return;
        }

        if (ToConsole)
        {
            Console.Error.WriteLine(type == EngineLogType.Exception ? $"{message}\n{stack}" : message);
        }

        // A failing handler that logged again would never end.
        if (handling)
        {
            return;
        }

        handling = true;
        try
        {
            Logged?.Invoke(message, stack, type);
        }
        catch (Exception fault)
        {
            Console.Error.WriteLine($"A log handler failed: {fault}");
        }
        finally
        {
            handling = false;
        }
    }
}
