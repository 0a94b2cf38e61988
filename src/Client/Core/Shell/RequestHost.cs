namespace Veltrane.Client;

/// <summary>Joins the requests to the game around them.</summary>
sealed class RequestHost(ZVCScenManager scenManager) : IRequestHost
{
    public IMessageConnection GameConnection => scenManager.GetConnectGame();

    public ZVMUserData? CurrentUserData => scenManager.GetMyUserData();

    public ZVM_SCEN_ID NowScenID => scenManager.GetNowScenID();

    public ZVMGameData? GameData => scenManager.GetGameClient()?.GetGameData();

    public long? MyGuildUid => ZVCGuildManager.MyData.guildUid;

    public string? ServerID => ZVCDownloadConfig.s_ServerID;

    public bool IsPlayingReplay => ZVCReplayMgr.IsPlayingReplay();

    public bool IsOpenedWaitBox => ZVMPopUpBox.IsOpenedWaitBox();

    public bool IsOpenedMessageBox => ZVCPopupOKCancel.isOpen();

    public void SendToLocalServer(ISerializable packet) => ZVCLocalPacketHandler.SendPacketToLocalServer(packet);

    public void SendToReplay(ISerializable packet) => ZVCReplayMgr.OnRecv(packet);

    public void OpenWaitBox(ZVC_OPEN_WAIT_BOX_TYPE eZVC_OPEN_WAIT_BOX_TYPE) => ZVMPopUpBox.OpenWaitBox(eZVC_OPEN_WAIT_BOX_TYPE);

    public void OpenOKBox(string titleKey, string textKey) => ZVCPopupOKCancel.OpenOKBoxByStringID(titleKey, textKey);

    public void OpenOKBox(ZVM_ERROR_CODE errorCode, string titleKey = "SI_DP_ERROR") =>
        ZVCPopupOKCancel.OpenOKBox(ZVCStringTable.GetString(titleKey), ZVCPacketHandlers.GetErrorMessage(errorCode));

    public void OpenItemLackPopup(int itemID, int count) => ZVCShopManager.OpenItemLackPopup(itemID, count);
}
