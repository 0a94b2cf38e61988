namespace Veltrane.Client;

/// <inheritdoc cref="ZVCUIGauntletPrivateRoom"/>
public sealed class ZVC_SCEN_GAUNTLET_PRIVATE_ROOM() : PrivateMatchScene<ZVCUIGauntletPrivateRoom>(ZVM_SCEN_ID.NSI_GAUNTLET_PRIVATE_ROOM)
{
    protected override float FilmSpeed => 0;

    public override bool GoOnAfterRejoin()
    {
        ZVCPrivatePVPRoomMgr.CancelAllProcess();
        return base.GoOnAfterRejoin();
    }
}
