namespace Veltrane.Client;

/// <inheritdoc cref="ZVCUIGauntletPrivateRoomDeckSelect"/>
public sealed class ZVC_SCEN_GAUNTLET_PRIVATE_ROOM_DECK_SELECT()
    : PrivateMatchScene<ZVCUIGauntletPrivateRoomDeckSelect>(ZVM_SCEN_ID.NSI_GAUNTLET_PRIVATE_ROOM_DECK_SELECT)
{
    /// <summary>The other player may have gone while the scene changed.</summary>
    public override void ScenStart()
    {
        base.ScenStart();
        ZVCPrivatePVPRoomMgr.FollowRoom();
    }

    public override bool GoOnAfterRejoin()
    {
        ZVCPrivatePVPRoomMgr.CancelAllProcess();
        return base.GoOnAfterRejoin();
    }
}
