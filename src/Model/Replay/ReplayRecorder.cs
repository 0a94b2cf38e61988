namespace Veltrane.Model;

/// <summary>
/// Collects one battle and writes it as a compressed file: the format's version, then the record. It serves one battle; after
/// finishing, its sync messages belong to the pool again.
/// </summary>
public sealed class ReplayRecorder
{
    public const string Version = ZVMCommonConst.ReplayFormatVersion;
    public const string FileExtension = ".replay";

    readonly ReplayData replayData;

    public ReplayRecorder(string name, ZVMGameData gameData, ZVMGameRuntimeData runtimeData)
    {
        replayData = new ReplayData
        {
            replayName = name,
            replayVersion = Version,
            gameData = gameData.DeepCopy(),
            gameRuntimeData = runtimeData.DeepCopy(),
        };
        var copiedType = replayData.gameData.m_ZVM_GAME_TYPE;
        Log.Debug($"[Replay] GameType Debug  ReplayGameData[{copiedType}] OrgGameData[{gameData.m_ZVM_GAME_TYPE}]");
    }

    /// <summary>Set once at start. Below it lies one folder for each player.</summary>
    public static string ReplaySavePath { get; set; } = "Replay";

    /// <param name="data">A copy that the recorder may keep.</param>
    public void AddSyncData(ZVMPacket_NPT_GAME_SYNC_DATA_PACK_NOT data) => replayData.syncList.Add(data);

    public void AddEmoticonData(ReplayData.EmoticonData data)
    {
        replayData.emoticonList.Add(data);
        Log.Debug($"[Replay] record emoticon data... count:{replayData.emoticonList.Count}");
    }

    /// <param name="gameEndTime">Seconds of game time.</param>
    public void SetGameResult(PVP_RESULT pvpResult, float gameEndTime, ZVMGameRecord gameRecord) =>
        (replayData.pvpResult, replayData.gameEndTime, replayData.gameRecord) = (pvpResult, gameEndTime, gameRecord);

    /// <summary>A file that cannot be written is reported in the log.</summary>
    public void Finish(string userUIDString)
    {
        try
        {
            var buffer = Pack();
            using var held = buffer.Hold();
            buffer.WriteToFile(Folder(userUIDString), FileName);
        }
        finally
        {
            CloseSyncNotPackets();
        }
    }

    /// <inheritdoc cref="Finish"/>
    public Task FinishAsync(string userUIDString) =>
        Task.Run(async () =>
        {
            try
            {
                var buffer = Pack();
                using var held = buffer.Hold();
                await buffer.WriteToFileAsync(Folder(userUIDString), FileName);
            }
            finally
            {
                CloseSyncNotPackets();
            }
        });

    public void CloseSyncNotPackets()
    {
        foreach (var message in replayData.syncList)
        {
            ZVCPacketObjectPool.CloseObject(message);
        }
    }

    string FileName => replayData.replayName + FileExtension;

    static string Folder(string userUIDString) => Path.Combine(ReplaySavePath, userUIDString);

    ZeroCopyBuffer Pack()
    {
        var buffer = new ZeroCopyBuffer();
        using (var writer = new PacketWriter(buffer.GetWriter()))
        {
            writer.PutString(Version);
            writer.PutWithoutNullBit(replayData);
        }

        var totalSize = buffer.CalcTotalSize().ToByteFormat();
        buffer.Lz4Compress();
        var compressedSize = buffer.CalcTotalSize().ToByteFormat();
        Log.Debug($"[ReplayRecoder] totalSize:{totalSize} compressedSize:{compressedSize} #syncData:{replayData.syncList.Count}");
        return buffer;
    }
}
