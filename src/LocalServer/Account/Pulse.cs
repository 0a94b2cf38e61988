namespace Veltrane.LocalServer;

/// <summary>What a client asks by itself to see that the server is there.</summary>
sealed class Pulse : Feature
{
    public Pulse(GameServer server)
        : base(server)
    {
        AnswerAnybody<ZVMPacket_HEART_BIT_REQ>(static (_, request) => new ZVMPacket_HEART_BIT_ACK { time = request.time });
        AnswerAnybody<ZVMPacket_CONNECT_CHECK_REQ>(static (_, _) => new ZVMPacket_CONNECT_CHECK_ACK());
        AnswerAnybody<ZVMPacket_SERVER_TIME_REQ>(
            static (_, _) => new ZVMPacket_SERVER_TIME_ACK { utcServerTimeTicks = ServiceTime.UtcNow.Ticks }
        );
        // These two only tell where the player is.
        Answer<ZVMPacket_UI_SCEN_CHANGED_REQ>(static (_, _) => null);
        Answer<ZVMPacket_INFORM_MY_LOADING_PROGRESS_REQ>(static (_, _) => null);
    }
}
