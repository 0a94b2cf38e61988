using Veltrane.LocalServer;
using Veltrane.Packer;
using Veltrane.Tests;

namespace Veltrane.Bench;

/// <summary>A server in this process, with the content's tables and a folder that goes with it.</summary>
static class BenchServer
{
    /// <param name="state">The folder of another server, whose players this one knows too.</param>
    /// <param name="now">Where its clock stands until a command moves it; null for the machine's time.</param>
    public static bool Measure(Action<GameServer, Figures> measure, string? state = null, DateTime? now = null)
    {
        var folder = Directory.CreateTempSubdirectory("veltrane").FullName;
        if (state is not null)
        {
            var players = Directory.CreateDirectory(Path.Combine(folder, "players")).FullName;
            foreach (var file in Directory.EnumerateFiles(Path.Combine(state, "players")))
            {
                File.Copy(file, Path.Combine(players, Path.GetFileName(file)));
            }
        }

        ModelCallbacks.Log = static (_, _, _) => { };
        var figures = new Figures();
        var scripts = OwnTables.Read(Path.Combine(ContentFolder.FindRepository(AppContext.BaseDirectory), "content"));
        using (
            var server = new GameServer(
                new()
                {
                    PackedFolder = "",
                    StateFolder = folder,
                    GamePort = 0,
                    Now = now,
                    Scripts = scripts,
                }
            )
        )
        {
            measure(server, figures);
        }

        Directory.Delete(folder, recursive: true);
        return figures.AllMet;
    }
}
