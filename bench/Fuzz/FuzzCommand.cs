using System.Diagnostics;
using System.Globalization;

namespace Veltrane.Bench;

/// <summary>
/// Damaged frames against the receiving side: <c>fuzz COUNT [SEED]</c>. Each has to be refused with a line in the log, or to give a
/// message that can be sent on, or to wait for more bytes; nothing may throw and no memory may stay.
/// </summary>
sealed class FuzzCommand : IMessageReceiver
{
    const int UsualCount = 100_000;
    const int FramesPerConnection = 1_000;
    const double MostMemoryKept = 4;
    const double BytesPerMegabyte = 1 << 20;

    readonly List<ISerializable> received = [];
    int logged;
    int refused;
    int decoded;
    int waiting;
    int wrong;
    long mostForOne;

    public static bool Run(string[] arguments)
    {
        var count = WrongArgument.Number(arguments, 0, UsualCount);
        var seed = WrongArgument.Number(arguments, 1, 1);
        PacketController.Instance.Initialize();
        return new FuzzCommand().Run(count, seed);
    }

    public void Enqueue(ISerializable message, ushort packetId) => received.Add(message);

    bool Run(int count, int seed)
    {
        ModelCallbacks.Log = (_, _, _) => Interlocked.Increment(ref logged);
        var frames = new FrameMutator(seed);
        var watch = Stopwatch.StartNew();
        Try(frames, count / 10);
        ConnectionFuzz.CountWrong(frames, count / FramesPerConnection / 10);
        var before = GC.GetTotalMemory(forceFullCollection: true);
        Try(frames, count - count / 10);
        var wrongConnections = ConnectionFuzz.CountWrong(frames, count / FramesPerConnection);
        received.Clear();
        var kept = GC.GetTotalMemory(forceFullCollection: true) - before;

        Figures.Say("frames", string.Create(CultureInfo.InvariantCulture, $"{count} from seed {seed} in {watch.Elapsed.TotalSeconds:0} s"));
        Figures.Say("refused / decoded / waiting", $"{refused} / {decoded} / {waiting}");
        var figures = new Figures();
        figures.AtMost("exceptions and refusals without a log line", wrong, "frames", 0);
        figures.AtMost($"connections of {count / FramesPerConnection} that did not end exactly once", wrongConnections, "connections", 0);
        figures.AtMost("memory kept", kept / BytesPerMegabyte, "MB", MostMemoryKept);
        figures.AtMost("memory for one frame", mostForOne / BytesPerMegabyte, "MB", MostMemoryKept);
        return figures.AllMet;
    }

    void Try(FrameMutator frames, int count)
    {
        for (var i = 0; i < count; i++)
        {
            var frame = frames.Next();
            try
            {
                Try(frame);
            }
            catch (Exception exception)
            {
                wrong++;
                Console.WriteLine($"{exception.GetType().Name}: {exception.Message} by {Convert.ToHexString(frame)}");
            }
        }
    }

    void Try(byte[] frame)
    {
        received.Clear();
        logged = 0;
        var allocated = GC.GetAllocatedBytesForCurrentThread();
        using var pipe = new MemoryPipe();
        pipe.Write(frame, 0, frame.Length);
        var isGood = Packet.ProcessRecv(pipe, this);
        mostForOne = Math.Max(mostForOne, GC.GetAllocatedBytesForCurrentThread() - allocated);

        if (!isGood)
        {
            refused++;
        }
        else if (received.Count == 0)
        {
            waiting++;
        }
        else
        {
            decoded++;
        }

        if (!isGood && logged == 0)
        {
            wrong++;
        }

        foreach (var message in received)
        {
            PacketWriter.ToBufferWithoutNullBit(message).Hold().Dispose();
        }
    }
}
