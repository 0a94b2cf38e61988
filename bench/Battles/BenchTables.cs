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
        // Whoever is called into a battle would otherwise read his file there, and battles are fought side by side.
        ZVMUnitManager.LoadFromLUA_LUA_UNIT_TEMPLET(bFullLoad: true, bReload: false);
        ModelCallbacks.Log = static (level, text, _) =>
        {
            lock (told)
            {
                if (level >= LogLevel.Error && told.Add(text))
                {
                    Console.Error.WriteLine(text);
                }
            }
        };
    }
}
