namespace Veltrane.Client;

/// <summary>
/// The tab of friendly matches: whom to invite, and to a match with which rules. Where there are rooms, people are invited from there, and
/// the tab only makes one.
/// </summary>
public sealed class ZVCUIGauntletLobbyCustom : GauntletTab
{
    public FriendlyPeople m_People = null!;
    public SceneObject m_objRoom = null!;
    public ZVCUIComStateButton m_cbtnZVM_UI_ROOM_CREATE_BUTTON = null!;
    public ZVCUIComStateButton m_csbtnBanList = null!;
    public ZVCUIComStateButton m_csbtnBattleHistory = null!;
    public ZVCUIComStateButton m_csbtnEmoticonSetting = null!;
    public ZVCUIGauntletCustomOption m_CustomOption = null!;

    public override void Init()
    {
        ZVCPrivatePVPMgr.ResetData();
        m_CustomOption.Init();
        m_People.Init();
        ZVCUtil.SetBindFunction(m_cbtnZVM_UI_ROOM_CREATE_BUTTON, ZVCPrivatePVPRoomMgr.Send_ZVMPacket_PRIVATE_PVP_CREATE_ROOM_REQ);
        ZVCUtil.SetBindFunction(m_csbtnEmoticonSetting, ZVCPopupEmoticonSetting.AskAndOpen);
        ZVCUtil.SetBindFunction(m_csbtnBanList, ZVCPopupGauntletBanList.OpenInUse);
        ZVCUtil.SetBindFunction(
            m_csbtnBattleHistory,
            static () => ZVCScenManager.GetScenManager()?.Get_ZVC_SCEN_GAUNTLET_LOBBY()?.OpenBattleRecord(ZVM_GAME_TYPE.NGT_PVP_PRIVATE)
        );
    }

    public override void SetUI()
    {
        m_CustomOption.ShowNext();
        m_objRoom.SetActive(ZVCPacketHandlersLobby.HasRooms);
        m_People.Object.SetActive(!ZVCPacketHandlersLobby.HasRooms);
        if (!ZVCPacketHandlersLobby.HasRooms)
        {
            m_People.SetUI();
        }
    }

    public override void Close() => m_People.Leave();
}
