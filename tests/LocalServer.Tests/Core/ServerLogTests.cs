namespace Veltrane.LocalServer.Tests;

public class ServerLogTests
{
    /// <summary>The tables are read from the sources here, and the server complains of what those lack.</summary>
    [Fact]
    public async Task Server_runs_although_its_log_has_no_room_on_the_disk()
    {
        Assert.SkipUnless(OperatingSystem.IsLinux(), "a file that is always full is a thing of Linux");
        var folder = Directory.CreateTempSubdirectory("veltrane").FullName;
        File.CreateSymbolicLink(Path.Combine(folder, "server.log"), "/dev/full");
        using (var server = new ServerProgram(folder))
        {
            using var client = new TestClient(server.Port);
            Assert.Equal(ZVM_ERROR_CODE.NEC_OK, (await client.Login()).errorCode);
        }

        Directory.Delete(folder, recursive: true);
    }
}
