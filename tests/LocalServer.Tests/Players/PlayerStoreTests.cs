namespace Veltrane.LocalServer.Tests;

public class PlayerStoreTests
{
    [Fact]
    public async Task Players_outlive_a_killed_server()
    {
        var folder = Directory.CreateTempSubdirectory("veltrane").FullName;
        string before;
        using (var server = new RunningServer(folder))
        using (var client = await server.Join())
            before = await Record(server);

        var file = Assert.Single(Directory.GetFiles(Path.Combine(folder, "players")));
        File.WriteAllText(file + ".new", "{ \"AccountId\": \"ma");
        File.WriteAllText(Path.Combine(folder, "players/100002.json"), "{");
        using (var server = new RunningServer(folder))
        {
            Assert.Equal(before, await Record(server));
            using var other = await server.Join("ilse");
        }

        Assert.True(File.Exists(Path.Combine(folder, "players/100003.json")), "a damaged record keeps its number");
        Directory.Delete(folder, recursive: true);
    }

    /// <summary>The player's record as it travels, which holds everything but passing values.</summary>
    static async Task<string> Record(RunningServer server)
    {
        using var client = server.Connect();
        var state = await client.Join((await client.Login()).accessToken);
        state.reconnectKey = "";
        state.utcTime = state.userData!.m_ZVMUserDateData.m_LastLogInTime = default;
        return state.ToBase64();
    }
}
