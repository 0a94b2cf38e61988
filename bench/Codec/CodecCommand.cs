using System.Diagnostics;

namespace Veltrane.Bench;

/// <summary>How large records are on the wire, how long the codec takes for them, and what one connection carries.</summary>
static class CodecCommand
{
    // The best of many short rounds: a busy machine leaves some of them alone.
    const int Rounds = 400;
    const int MostRunsUnclocked = 64;
    const double WantedFramesPerSecond = 100_000;
    static readonly TimeSpan roundTime = TimeSpan.FromMilliseconds(1);
    static readonly TimeSpan warmUpTime = TimeSpan.FromMilliseconds(700);

    // What a long-playing account owns.
    static readonly Dictionary<string, int> accountSizes = new()
    {
        ["m_dicMyUnit"] = 400,
        ["m_dicMyShip"] = 30,
        ["m_dicMyOperator"] = 60,
        ["m_ItemEquipData"] = 600,
        ["m_ItemMiscData"] = 300,
        ["m_illustrateUnit"] = 500,
        ["m_dicZVMDungeonClearData"] = 800,
        ["m_dicEpisodeCompleteData"] = 60,
        ["stagePlayDataList"] = 300,
        ["unlockedStageIds"] = 300,
    };

    public static bool Run(string[] arguments)
    {
        var figures = new Figures();
        ZVCPacketObjectPool.Init();
        PacketController.Instance.Initialize();

        Measure("small request", Fill<ZVMPacket_JOIN_LOBBY_REQ>());
        Measure("battle sync pack", Fill<ZVMPacket_NPT_GAME_SYNC_DATA_PACK_NOT>());
        Measure("player's record", Fill<ZVMPacket_JOIN_LOBBY_ACK>());
        var allocated = SyncPackReceiver.Allocated(Fill<ZVMPacket_NPT_GAME_SYNC_DATA_PACK_NOT>());
        figures.AtMost("battle sync pack, memory from the socket to the pool", allocated, "bytes", 0);
        figures.AtLeast("one connection over the loopback", LoopbackTraffic.FramesPerSecond(), "frames a second", WantedFramesPerSecond);
        return figures.AllMet;
    }

    static T Fill<T>()
        where T : ISerializable => new RecordFiller(1, accountSizes).Fill<T>();

    static void Measure<T>(string what, T record)
        where T : class, ISerializable, new()
    {
        var codec = new RecordCodec<T>(record);
        Figures.Say($"{what}, size", $"{codec.Size} bytes");
        Figures.Say($"{what}, encode", $"{Best(codec.Encode):0} ns");
        Figures.Say($"{what}, decode", $"{Best(codec.Decode):0} ns");
    }

    static double Best(Action action)
    {
        Nanoseconds(action, warmUpTime);
        return Enumerable.Range(0, Rounds).Min(_ => Nanoseconds(action, roundTime));
    }

    static double Nanoseconds(Action action, TimeSpan time)
    {
        var watch = Stopwatch.StartNew();
        var runs = 0;
        // Reading the clock after every run would cost more than a small record.
        for (var batch = 1; watch.Elapsed < time; runs += batch, batch = Math.Min(batch * 2, MostRunsUnclocked))
        {
            for (var i = 0; i < batch; i++)
            {
                action();
            }
        }

        return watch.Elapsed.TotalNanoseconds / runs;
    }
}
