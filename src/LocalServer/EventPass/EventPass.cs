namespace Veltrane.LocalServer;

/// <summary>Which season pass runs, and how far the player is in it. Nothing gives experience for it yet.</summary>
sealed class EventPass : Feature
{
    public EventPass(GameServer server)
        : base(server) => Answer<ZVMPacket_EVENT_PASS_REQ>(static (_, _) => new ZVMPacket_EVENT_PASS_ACK());

    /// <summary>Between seasons there is none.</summary>
    public override void OnJoined(Player player)
    {
        if (
            ZVMTempletContainer<ZVMEventPassTemplet>.Find(static pass =>
                pass.EnableByTag && pass.IntervalTemplet.IsValidTime(ServiceTime.Now)
            ) is
            { } running
        )
        {
            player.Send(new ZVMPacket_EVENT_PASS_NOT { eventPassId = running.EventPassId });
        }
    }
}
