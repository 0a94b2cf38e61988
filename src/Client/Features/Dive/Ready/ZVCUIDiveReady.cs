namespace Veltrane.Client;

/// <summary>The choice of a dive.</summary>
[ScreenLayout("AB_UI_ZVM_UI_WORLD_MAP_DIVE", "NUF_DIVE_READY_PREFAB", ZVCUIManager.eUIBaseRect.UIFrontCommon)]
public sealed class ZVCUIDiveReady : SingleScreen<ZVCUIDiveReady>
{
    public override eMenutype eUIType => eMenutype.FullScreen;

    public override string MenuName => ZVCUtilString.GET_STRING_DIVE_READY;

    public void Open(int cityID, int eventDiveID, DateTime resetTicketChargeDate) => UIOpened();

    public void Refresh() { }

    public void OnRecv(ZVMPacket_DIVE_RESET_ACK sPacket) { }

    public void OnRecv(ZVMPacket_DIVE_RESET_TICKET_CHARGE_NOT sPacket) { }

    public void OnRecv(ZVMPacket_DIVE_GIVE_UP_ACK sPacket) { }

    public void OnRecv(ZVMPacket_DIVE_EXPIRE_NOT sPacket) { }
}
