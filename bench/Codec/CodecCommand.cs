using System.Diagnostics;

namespace Veltrane.Bench;

/// <summary>The codec beside MessagePack on the same records, and what one connection carries.</summary>
static class CodecCommand
{
    // The best of many short rounds: a busy machine leaves some of them alone.
    const int Rounds = 400;
    const int MostRunsUnclocked = 64;
    const double WantedFramesPerSecond = 100_000;
    static readonly TimeSpan roundTime = TimeSpan.FromMilliseconds(1);
    static readonly TimeSpan warmUpTime = TimeSpan.FromMilliseconds(700);

    // One for all: their classes are found by name.
    static readonly MessagePackTwins twins = new();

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

        Compare(figures, "small request", Fill<ZVMPacket_JOIN_LOBBY_REQ>());
        Compare(figures, "battle sync pack", Fill<ZVMPacket_NPT_GAME_SYNC_DATA_PACK_NOT>());
        Compare(figures, "player's record", Fill<ZVMPacket_JOIN_LOBBY_ACK>());
        var allocated = SyncPackReceiver.Allocated(Fill<ZVMPacket_NPT_GAME_SYNC_DATA_PACK_NOT>());
        figures.AtMost("battle sync pack, memory from the socket to the pool", allocated, "bytes", 0);
        figures.AtLeast("one connection over the loopback", LoopbackTraffic.FramesPerSecond(), "frames a second", WantedFramesPerSecond);
        return figures.AllMet;
    }

    static T Fill<T>()
        where T : ISerializable => new RecordFiller(1, accountSizes).Fill<T>();

    static void Compare<T>(Figures figures, string what, T record)
        where T : class, ISerializable, new()
    {
        var own = new OwnContender<T>(record);
        var twin = twins.Copy(record);
        var other = (IContender)Activator.CreateInstance(typeof(MessagePackContender<>).MakeGenericType(twin.GetType()), twin)!;

        figures.AtMost($"{what}, size", own.Size, "bytes", other.Size);
        Race(figures, $"{what}, encode", own.Encode, other.Encode);
        Race(figures, $"{what}, decode", own.Decode, other.Decode);
    }

    static void Race(Figures figures, string what, Action own, Action other)
    {
        Nanoseconds(own, warmUpTime);
        Nanoseconds(other, warmUpTime);
        double ownBest = double.MaxValue,
            otherBest = double.MaxValue;
        for (var round = 0; round < Rounds; round++)
        {
            ownBest = Math.Min(ownBest, Nanoseconds(own, roundTime));
            otherBest = Math.Min(otherBest, Nanoseconds(other, roundTime));
        }

        figures.AtMost(what, ownBest, "ns", otherBest);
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
