/*
 * Tests that players' records survive on disk, by starting servers one after another on the same
 * temporary folder. One test kills a server program while changes are under way, and the other
 * starts with damaged files already in place. Both compare what a client is told after a new start
 * with what was known before it.
 */
namespace Veltrane.LocalServer.Tests;

public class PlayerStoreTests
{
    /// <summary>Killed in the middle of a stream of changes: what the client was told is there after the next start.</summary>
    [Fact]
    public async Task Answered_changes_outlive_a_killed_server()
    {
        var folder = Directory.CreateTempSubdirectory("veltrane").FullName;
        // The last slot that the server has confirmed. A new player starts with slot 0.
        var lead = (sbyte)0;
        for (var life = 0; life < 4; life++)
        {
            using var server = new ServerProgram(folder);
            using var client = new TestClient(server.Port);
            var deck = (await client.Join((await client.Login()).accessToken)).userData!.m_ArmyData.GetDeckData(
                ZVM_DECK_TYPE.NDT_NORMAL,
                0
            )!;
            // The change after the last answered one may have come through or not.
            Assert.Contains(deck.m_LeaderIndex, new[] { lead, Next(lead) });

            // Each round ends with a chance of one in twenty, so the kill comes after a varying
            // number of changes. The fourth life only checks and makes none.
            for (lead = deck.m_LeaderIndex; life < 3 && Random.Shared.Next(20) > 0; )
            {
                lead = (await client.Ask<ZVMPacket_DECK_UNIT_SET_LEADER_ACK>(SetLeader(Next(lead)))).leaderSlotIndex;
            }

            // Nobody waits for this answer, so leaving the block ends the server while the change
            // may still be in work.
            client.Send(SetLeader(Next(lead)));
        }

        Directory.Delete(folder, recursive: true);
    }

    [Fact]
    public async Task Damaged_record_is_left_alone()
    {
        var folder = Directory.CreateTempSubdirectory("veltrane").FullName;
        var players = Directory.CreateDirectory(Path.Combine(folder, "players")).FullName;
        // One record is cut off, and of another there is just an unfinished new version.
        File.WriteAllText(Path.Combine(players, "100001.json"), "{");
        File.WriteAllText(Path.Combine(players, "100002.json.new"), "{");
        string state;
        using (var server = new RunningServer(folder))
        {
            state = await State(server);
        }

        // The unreadable record keeps its content, and the player who joins gets the next number
        // in spite of the leftover beside it.
        Assert.Equal("{", File.ReadAllText(Path.Combine(players, "100001.json")));
        Assert.True(File.Exists(Path.Combine(players, "100002.json")));
        using (var server = new RunningServer(folder))
        {
            Assert.Equal(state, await State(server));
        }

        Directory.Delete(folder, recursive: true);
    }

    /// <summary>
    /// Wraps around after the last slot of the deck, so the slot is always valid and differs from
    /// the one before.
    /// </summary>
    static sbyte Next(sbyte slot) => (sbyte)((slot + 1) % ZVMMain.DECK_UNIT_COUNT);

    static ZVMPacket_DECK_UNIT_SET_LEADER_REQ SetLeader(sbyte slot) =>
        new() { deckIndex = new(ZVM_DECK_TYPE.NDT_NORMAL, 0), leaderSlotIndex = slot };

    /// <summary>The player's state as it travels, without what changes with every join or goes on without the player.</summary>
    static async Task<string> State(RunningServer server)
    {
        using var client = server.Connect();
        var state = await client.Join((await client.Login()).accessToken);
        state.reconnectKey = "";
        state.serverKillCountDataList.Clear();
        var dates = state.userData!.m_ZVMUserDateData;
        state.utcTime = dates.m_LastLogInTime = dates.m_LastLogOutTime = default;
        return Convert.ToBase64String(state.ToBytes());
    }
}
