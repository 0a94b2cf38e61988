/*
 * Records battles into a temporary folder and reads them back with ReplayLoader. Each test gets a
 * folder of its own: the constructor points the recorder's static save path there, and Dispose
 * deletes it. PathOf repeats the recorder's layout, a folder for the player and in it the name
 * with .replay.
 */
namespace Veltrane.Model.Tests;

public sealed class ReplayTests : IDisposable
{
    readonly DirectoryInfo folder = Directory.CreateTempSubdirectory();

    public ReplayTests() => ReplayRecorder.ReplaySavePath = folder.FullName;

    public void Dispose() => folder.Delete(recursive: true);

    [Fact]
    public async Task A_recorded_battle_is_read_back()
    {
        var recorder = new ReplayRecorder("rp2_1", new ZVMGameData { m_GameUID = 7 }, new ZVMGameRuntimeData());
        recorder.AddSyncData(new ZVMPacket_NPT_GAME_SYNC_DATA_PACK_NOT { gameTime = 1.5f, gameSyncDataPack = new ZVMGameSyncDataPack() });
        recorder.SetGameResult(PVP_RESULT.LOSE, 30, new ZVMGameRecord());
        await recorder.FinishAsync("12");
        // A recorder without any sync data still writes a file, which must load with an empty
        // list.
        new ReplayRecorder("empty", new ZVMGameData(), new ZVMGameRuntimeData()).Finish("12");

        var replay = ReplayLoader.Load(PathOf("rp2_1"))!;
        Assert.Equal((7, 1.5f), (replay.gameData!.m_GameUID, replay.syncList[0].gameTime));
        Assert.Equal((PVP_RESULT.LOSE, 30), (replay.pvpResult, replay.gameEndTime));
        Assert.Empty(ReplayLoader.Load(PathOf("empty"))!.syncList);
        Assert.Equal(2, folder.GetFiles("*", SearchOption.AllDirectories).Length);
    }

    [Fact]
    public void A_file_that_is_missing_cut_or_old_gives_none()
    {
        // Has to come first: it also makes the folder "0", which WriteAllBytes would not create.
        new ReplayRecorder("whole", new ZVMGameData(), new ZVMGameRuntimeData()).Finish("0");
        var bytes = File.ReadAllBytes(PathOf("whole", "0"));
        File.WriteAllBytes(PathOf("cut", "0"), bytes[..(bytes.Length / 2)]);
        // Properly compressed, so it is the content, a 0x0A and the letters RV003, that gets it
        // refused.
        File.WriteAllBytes(PathOf("old", "0"), Lz4Util.Compress("\x0ARV003"u8.ToArray()));

        Assert.All(["cut", "old", "missing"], name => Assert.Null(ReplayLoader.Load(PathOf(name, "0"))));
    }

    string PathOf(string name, string player = "12") => Path.Combine(folder.FullName, player, name + ".replay");
}
