using Veltrane.Tests;

namespace Veltrane.Bench;

/// <summary>The game's own tables. Battles that log errors are told once, for each would cost more than the battle.</summary>
static class BenchTables
{
    static readonly HashSet<string> told = [];

    public static void Load()
    {
        ZVCPacketObjectPool.Init();
        ModelCallbacks.LogFrom = LogLevel.Error;
        ModelCallbacks.Log = static (_, _, _) => { };
        OwnTables.Load(Path.Combine(ContentFolder.FindRepository(AppContext.BaseDirectory), "content"));
        ModelCallbacks.Log = static (level, text, _) =>
        {
            if (level >= LogLevel.Error && told.Add(text))
            {
                Console.Error.WriteLine(text);
            }
        };
    }
}
