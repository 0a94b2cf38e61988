using System.Text.RegularExpressions;

namespace Veltrane.LocalServer.Tests;

public class RequestTests
{
    /// <summary>The client waits behind a closed screen: a request that nobody answers stops the game.</summary>
    [Fact]
    public async Task Every_request_has_an_answer()
    {
        using var server = new RunningServer();
        using var client = await server.Join();
        Type[] withoutReply =
        [
            typeof(ZVMPacket_UI_SCEN_CHANGED_REQ),
            typeof(ZVMPacket_INFORM_MY_LOADING_PROGRESS_REQ),
            typeof(ZVMPacket_JOIN_LOBBY_REQ),
        ];
        var silent = new List<string>();
        foreach (var description in PacketController.Instance.Descriptions)
        {
            if (description is null || !Regex.IsMatch(description.Type.Name, @"_REQ\d?$") || withoutReply.Contains(description.Type))
            {
                continue;
            }

            client.Send((ISerializable)Activator.CreateInstance(description.Type)!);
            client.Send(new ZVMPacket_HEART_BIT_REQ { time = 7 });
            var answers = 0;
            while (await client.Next() is var answer && answer is not ZVMPacket_HEART_BIT_ACK { time: 7 })
            {
                Assert.True(answer is not null, $"{description.Type.Name} ended the connection");
                answers++;
            }

            if (answers == 0)
            {
                silent.Add(description.Type.Name);
            }
        }

        Assert.Empty(silent);
        Assert.Empty(server.Errors);
    }
}
