using System.Net;
using System.Text.Json.Nodes;

namespace Veltrane.LocalServer.Tests;

public sealed class FileServerTests : IDisposable
{
    readonly string folder = Directory.CreateTempSubdirectory("veltrane").FullName;
    readonly HttpClient client = new();

    public void Dispose()
    {
        client.Dispose();
        Directory.Delete(folder, recursive: true);
    }

    [Fact]
    public async Task Players_get_the_content_and_the_addresses_and_nothing_else()
    {
        var cancel = TestContext.Current.CancellationToken;
        Directory.CreateDirectory(Path.Combine(folder, "packed/PLATFORM"));
        await File.WriteAllTextAsync(Path.Combine(folder, "packed/PLATFORM/version.json"), "{}", cancel);
        await File.WriteAllTextAsync(Path.Combine(folder, "secret"), "x", cancel);
        using var server = new FileServer(Path.Combine(folder, "packed"), 0, 4711);
        var address = $"http://127.0.0.1:{server.Port}/";

        Assert.Equal("{}", await client.GetStringAsync(address + "PLATFORM/version.json?p=12", cancel));
        var config = JsonNode.Parse(await client.GetStringAsync(address + "VTConfig.txt", cancel))!;
        Assert.Equal((address, "4711"), ((string?)config["PatchServerAddress1"], (string?)config["VTLoginServerPort"]));
        Assert.Equal(HttpStatusCode.NotFound, (await client.GetAsync(address + "PLATFORM/nothing", cancel)).StatusCode);
        Assert.Equal(HttpStatusCode.NotFound, (await client.GetAsync(address + "..%2Fsecret", cancel)).StatusCode);
    }
}
