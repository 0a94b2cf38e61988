using System.Collections.Concurrent;

namespace Veltrane.Engine;

/// <summary>For what goes wrong anew in every frame: each message is written once.</summary>
public static class LogOnce
{
    static readonly ConcurrentDictionary<string, bool> Written = new();

    public static void Warning(string message)
    {
        if (Written.TryAdd(message, true))
        {
            EngineLog.Warning(message);
        }
    }

    public static void Error(string message)
    {
        if (Written.TryAdd(message, true))
        {
            EngineLog.Error(message);
        }
    }
}
