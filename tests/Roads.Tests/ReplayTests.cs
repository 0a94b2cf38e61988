/*
 * Checks which replay files the client keeps on disk: a scan clears the folder of what no history
 * names, and a match given up leaves nothing behind. Each test plays in a process of its own.
 */
using Veltrane.Model;

namespace Veltrane.Roads.Tests;

public sealed class ReplayTests
{
    [Fact]
    public Task Scan_keeps_only_the_files_of_matches_in_a_history() =>
        OwnProcess.Play(
            "rookie",
            static road =>
            {
                road.ChecksRecord = false;
                // Match 42 is the only one added to the history, and only on the client's side.
                road.User.m_SyncPvpHistory.list.Add(new() { gameUid = 42 });
                var folder = Directory.CreateDirectory(ZVCReplayMgr.Folder);
                foreach (
                    var name in new[]
                    {
                        "RP2_42.replay",
                        "rp2_42.replay.new",
                        "rp2_43.replay",
                        "rp2_43.replay.new",
                        "rp2_x.replay",
                        "notes.txt",
                    }
                )
                {
                    File.WriteAllText(Path.Combine(folder.FullName, name), "");
                }

                var replays = road.Game.GetZVCReplayMgr();
                replays.ReadReplayData();
                // Neither capitals nor the ending .new cost match 42 its files. Those of 43, the
                // name without a number and the foreign text file are gone. Ordinal order puts
                // capitals first, which fixes the sequence.
                Assert.Equal(
                    ["RP2_42.replay", "rp2_42.replay.new"],
                    folder.GetFiles().Select(static file => file.Name).Order(StringComparer.Ordinal)
                );
                Assert.True(replays.IsInReplayDataFileList(42));
                Assert.False(replays.IsInReplayDataFileList(43));
            }
        );

    [Fact]
    public Task Match_that_is_left_without_its_result_is_not_kept() =>
        OwnProcess.Play(
            "veteran",
            static road =>
            {
                road.ChecksRecord = false;
                road.Server.Tell($"match veteran rival");
                road.WaitPlay();
                // Without this, the check after giving up would also pass if nothing had ever been
                // recorded.
                Assert.True(ZVCReplayMgr.IsRecording());
                ZVCPacketSender.Send_ZVMPacket_GAME_GIVEUP_REQ();
                road.WaitScene(ZVM_SCEN_ID.NSI_GAUNTLET_LOBBY);
                Assert.False(ZVCReplayMgr.IsRecording());
                Assert.False(Directory.Exists(ZVCReplayMgr.Folder));
            }
        );
}
