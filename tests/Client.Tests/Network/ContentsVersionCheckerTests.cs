/*
 * Runs the contents version check against loopback servers that answer, hang up, refuse or stay
 * silent, and reads the outcome from the checker's static Ack and the events of a
 * NotingConnectionHost. Check steps the checker's routine to its end by hand. Host and Timeout are
 * static, so the constructor sets both for each test and Dispose puts the timeout back to ten
 * seconds.
 */
namespace Veltrane.Client.Tests;

public sealed class ContentsVersionCheckerTests : IDisposable
{
    readonly NotingConnectionHost host = new();

    public ContentsVersionCheckerTests()
    {
        ContentsVersionChecker.Host = host;
        // With a limit of an hour, a check that ends does so through an answer, a close or a
        // refusal and not through the time limit. Only the test of silence shortens it.
        ContentsVersionChecker.Timeout = TimeSpan.FromHours(1);
    }

    public void Dispose() => ContentsVersionChecker.Timeout = TimeSpan.FromSeconds(10);

    [Fact]
    public void The_answer_is_kept_even_when_the_server_closes_at_once()
    {
        using var server = new LoopbackServer(
            (peer, request) =>
            {
                Assert.IsType<ZVMPacket_CONTENTS_VERSION_REQ>(request);
                var offset = TimeSpan.FromHours(9);
                peer.Send(
                    new ZVMPacket_CONTENTS_VERSION_ACK
                    {
                        contentsVersion = "1.0",
                        contentsTag = ["KOR"],
                        utcOffset = offset,
                    }
                );
                // The close follows the answer directly, so the checker may meet both together and
                // must still take the answer.
                peer.CloseConnection();
            }
        );
        host.ServicePort = server.Port;

        // A port of -1 names no server, and the check then goes to the host's ServicePort, set
        // just above.
        Check(-1);
        Assert.Equal("1.0", ContentsVersionChecker.Ack!.contentsVersion);
        Assert.True(ContentsVersionChecker.VersionAckReceived);
        Assert.True(ZVMContentsVersionManager.HasCountryTag(CountryTagType.KOR));
        Assert.Equal(["save tags", "clock 09:00:00"], host.Events);
    }

    [Fact]
    public void Developers_sign_in_at_the_server_that_gave_the_tags()
    {
        // This server hangs up without answering: the test is only about which address is tried
        // and passed on for the sign-in.
        using var server = new LoopbackServer(static (peer, _) => peer.CloseConnection());
        var settings = StoredSettings.Store;
        StoredSettings.Store = new MemorySettings();
        StoredSettings.Store.SetString(ZVMContentsVersionManager.m_LOCAL_SAVE_CONTENTS_TAG_LAST_SERVER_IP, "127.0.0.1");
        StoredSettings.Store.SetInt(ZVMContentsVersionManager.m_LOCAL_SAVE_CONTENTS_TAG_LAST_SERVER_PORT, server.Port);
        // Outside service mode the stored address is used when the caller asks for it. Flag and
        // store are both static, so the finally block restores them even if the check fails.
        ZVCDefineManager.DEFINE_SERVICE = false;
        try
        {
            // Nothing listens on the port given here, so the single peer at the server proves that
            // the stored port was used instead.
            Check(FreePort.Find(), usesLastServer: true);
        }
        finally
        {
            (ZVCDefineManager.DEFINE_SERVICE, StoredSettings.Store) = (true, settings);
        }

        Assert.Single(server.Peers);
        Assert.Equal([$"sign in at 127.0.0.1:{server.Port}"], host.Events);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void An_error_and_silence_end_without_an_answer(bool answers)
    {
        // The silent server lets the check run into this limit, while the error answer ends it
        // without one. Both leave Ack null and cause no event.
        ContentsVersionChecker.Timeout = TimeSpan.FromMilliseconds(500);
        using var server = new LoopbackServer(
            (peer, _) =>
            {
                if (answers)
                {
                    peer.Send(new ZVMPacket_CONTENTS_VERSION_ACK { errorCode = ZVM_ERROR_CODE.NEC_FAIL_UNDER_MAINTENANCE });
                }
            }
        );

        Check(server.Port);
        Assert.Null(ContentsVersionChecker.Ack);
        Assert.Empty(host.Events);
    }

    [Fact]
    public void A_refusal_ends_the_check_at_once()
    {
        // Nobody listens on the port. As the limit is an hour, the test would hang if the refusal
        // itself did not end the check.
        Check(FreePort.Find());
        Assert.Null(ContentsVersionChecker.Ack);
    }

    static void Check(int port, bool usesLastServer = false)
    {
        // The routine does its work only while it is stepped, so the wait calls MoveNext until it
        // returns false.
        var routine = ContentsVersionChecker.GetVersion("127.0.0.1", port, usesLastServer);
        Spin.Until(() => !routine.MoveNext(), "the end of the check");
    }
}
