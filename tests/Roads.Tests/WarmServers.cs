using System.Collections.Concurrent;
using System.Diagnostics;
using System.Net;
using System.Net.Sockets;
using Veltrane.LocalServer;

namespace Veltrane.Roads.Tests;

/// <summary>
/// Servers that have served other roads before. Most of what a short-lived server does is to compile itself, so roads pass on theirs: each
/// is a process that serves one road at a time, with new tables and an empty state folder.
/// </summary>
static class WarmServers
{
    public const string Argument = "--serve-roads";
    const string Variable = "ROAD_SERVER";

    static readonly ConcurrentBag<(Process Process, string Port)> idle = [];

    /// <summary>
    /// Each road has its own, one after the other. While a server that it has killed starts again, another road's could otherwise draw one of
    /// those that it comes back to.
    /// </summary>
    static int lastPort = FreePort.Find();

    /// <summary>Has a road that is about to be started use one of them; it is free again when the road's process has ended.</summary>
    public static Loan Lend(ProcessStartInfo road)
    {
        while (idle.TryTake(out var warm))
        {
            // A road that cuts the power has killed its server.
            if (!warm.Process.HasExited)
            {
                return Lend(road, warm);
            }

            warm.Process.Dispose();
        }

        var start = new ProcessStartInfo("dotnet", [typeof(WarmServers).Assembly.Location, Argument])
        {
            RedirectStandardInput = true,
            RedirectStandardOutput = true,
        };
        OwnProcess.SpareWork(start);
        var process = Process.Start(start)!;
        return Lend(road, (process, process.StandardOutput.ReadLine()!));
    }

    /// <summary>On the road's side: its first server is the one that it was lent.</summary>
    public static void Use()
    {
        if (Environment.GetEnvironmentVariable(Variable)?.Split(':') is [var process, var port, var game, var http])
        {
            ServerProcess.Lender = arguments =>
            {
                ServerProcess.Lender = null;
                return new Borrowed(int.Parse(process), int.Parse(port), [.. arguments, "--game-port", game, "--http-port", http]);
            };
        }
    }

    /// <summary>On the server's side: serves one road after the other until the tests end.</summary>
    public static int Serve()
    {
        using var listener = new TcpListener(IPAddress.Loopback, 0);
        listener.Start();
        Console.WriteLine(((IPEndPoint)listener.LocalEndpoint).Port);
        _ = Task.Run(static () =>
        {
            Console.In.ReadToEnd();
            Environment.Exit(0);
        });
        while (true)
        {
            using var road = listener.AcceptTcpClient();
            road.NoDelay = true;
            using var lines = new StreamReader(road.GetStream());
            using var answers = new StreamWriter(road.GetStream()) { AutoFlush = true };
            if (lines.ReadLine() is { } arguments)
            {
                GameTables.Drop();
                Service.Run(ServerOptions.Parse(arguments.Split('\t'))!, lines, answers);
            }
        }
    }

    static Loan Lend(ProcessStartInfo road, (Process Process, string Port) warm)
    {
        road.Environment[Variable] = $"{warm.Process.Id}:{warm.Port}:{NextPort()}:{NextPort()}";
        return new Loan(warm);
    }

    static int NextPort() => FreePort.Find(Interlocked.Increment(ref lastPort));

    public sealed class Loan((Process Process, string Port) warm) : IDisposable
    {
        /// <summary>For a road that was torn away: its server may fall with the connection, and so late that the next one is still sent there.</summary>
        public void End()
        {
            warm.Process.Kill();
            warm.Process.WaitForExit();
        }

        public void Dispose() => idle.Add(warm);
    }

    sealed class Borrowed : ILentServer
    {
        readonly int process;
        readonly TcpClient connection;

        public Borrowed(int process, int port, string[] arguments)
        {
            this.process = process;
            connection = new TcpClient { NoDelay = true };
            connection.Connect(IPAddress.Loopback, port);
            (Lines, Answers) = (new StreamWriter(connection.GetStream()) { AutoFlush = true }, new StreamReader(connection.GetStream()));
            Lines.WriteLine(string.Join('\t', arguments));
        }

        public TextWriter Lines { get; }

        public TextReader Answers { get; }

        public void Kill()
        {
            using var server = Process.GetProcessById(process);
            server.Kill();
            server.WaitForExit();
        }

        public void Dispose()
        {
            try
            {
                connection.Client.Shutdown(SocketShutdown.Send);
                Answers.ReadToEnd();
            }
            catch (Exception fault) when (fault is IOException or SocketException)
            {
                // It was killed.
            }

            connection.Dispose();
        }
    }
}
