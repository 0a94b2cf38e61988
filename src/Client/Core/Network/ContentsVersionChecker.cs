using System.Collections;
using System.Diagnostics;

namespace Veltrane.Client;

/// <summary>
/// Asks the login server, on a short connection of its own, which contents version and tags it serves: they decide which data is loaded.
/// </summary>
public static class ContentsVersionChecker
{
    /// <summary>Seconds between failed checks.</summary>
    public const float RetryInterval = 10;

    /// <summary>Each check has its own: a late word from the last one's connection must not end this one.</summary>
    static AtomicFlag onProcess = new(false);

    /// <summary>Set once at start.</summary>
    public static IVersionCheckHost Host { get; set; } = null!;

    /// <summary>For the connecting and for the reply, each.</summary>
    public static TimeSpan Timeout { get; set; } = TimeSpan.FromSeconds(10);

    /// <summary>Whether the server has answered any check of this run.</summary>
    public static bool VersionAckReceived { get; private set; }

    /// <summary>The last check's reply.</summary>
    public static ZVMPacket_CONTENTS_VERSION_ACK? Ack { get; private set; }

    /// <param name="serverPort">-1 for the current login server's.</param>
    /// <param name="bUseLocalSaveLastServerInfoToGetTags">Ask the server that gave the stored tags, if there is one.</param>
    public static IEnumerator GetVersion(string serverAddress, int serverPort, bool bUseLocalSaveLastServerInfoToGetTags)
    {
        PacketController.Instance.Initialize();
        if (serverPort == -1)
        {
            serverPort = Host.ServicePort;
        }

        if (bUseLocalSaveLastServerInfoToGetTags)
        {
            (serverAddress, serverPort) = LastServer(serverAddress, serverPort);
            if (!ZVCDefineManager.DEFINE_SERVICE)
            {
                // These tags are this server's own, so developers stay on it.
                Host.SetLoginServer(serverAddress, serverPort);
            }
        }

        var waiting = onProcess = new AtomicFlag(true);
        Ack = null;
        Log.Info($"VersionChecker, serverAddress : {serverAddress}, port : {serverPort}");
        var watch = Stopwatch.StartNew();
        using (
            var connection = Connection.Create(serverAddress, serverPort, "versionChecker", opened => OnConnected(opened, waiting), Timeout)
        )
        {
            connection.RegisterHandler(typeof(ContentsVersionChecker));
            connection.OnDisconnected += _ => waiting.Off();
            while (waiting.IsOn && watch.Elapsed < Timeout)
            {
                yield return null;
                connection.ProcessResponses();
            }

            // Handles the answer of a server that closes the connection right after it.
            connection.ProcessResponses();
        }

        if (Ack != null)
        {
            Log.Info($"[ContentsVersionChecker] get version success. elapsed:{watch.ElapsedMilliseconds}msec");
        }
        else
        {
            Log.ErrorAndExit($"[ContentsVersionChecker] get version failed. elapsed:{watch.ElapsedMilliseconds}msec");
        }
    }

    public static void OnRecv(ZVMPacket_CONTENTS_VERSION_ACK ack)
    {
        if (ack.errorCode != ZVM_ERROR_CODE.NEC_OK)
        {
            Log.ErrorAndExit($"[ContentsVersionChecker] errorCode:{ack.errorCode}");
            return;
        }

        Log.Info($"[ContentsVersion] version:{ack.contentsVersion} tag:{string.Join(", ", ack.contentsTag)}");
        foreach (var tag in ack.contentsTag)
        {
            ZVMContentsVersionManager.AddTag(tag);
        }

        Host.SaveTagToLocal();
        Ack = ack;
        Host.SynchronizeClock(ack.utcTime, ack.utcOffset);
        VersionAckReceived = true;
        onProcess.Off();
    }

    static (string Address, int Port) LastServer(string serverAddress, int serverPort)
    {
        var address = StoredSettings.Store.GetString(ZVMContentsVersionManager.m_LOCAL_SAVE_CONTENTS_TAG_LAST_SERVER_IP);
        var port = StoredSettings.Store.GetInt(ZVMContentsVersionManager.m_LOCAL_SAVE_CONTENTS_TAG_LAST_SERVER_PORT);
        Log.Info($"LoadTagInfo IP[{address}] PORT[{port}]");
        return (address.Length > 1 ? address : serverAddress, port > 0 ? port : serverPort);
    }

    // Runs on the connect task. Without a connection no reply will come.
    static void OnConnected(Connection? connection, AtomicFlag waiting)
    {
        if (connection is null)
        {
            waiting.Off();
        }
        else
        {
            connection.Send(new ZVMPacket_CONTENTS_VERSION_REQ());
        }
    }
}
