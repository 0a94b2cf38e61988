namespace Veltrane.Client;

/// <summary>Whom to invite into the room.</summary>
[ScreenLayout("AB_UI_ZVM_UI_GAUNTLET", "ZVM_UI_GAUNTLET_PRIVATE_ROOM_INVITE_POPUP", ZVCUIManager.eUIBaseRect.UIFrontPopup)]
public sealed class ZVCUIGauntletPrivateRoomInvite : Popup<ZVCUIGauntletPrivateRoomInvite>
{
    public FriendlyPeople m_People = null!;
    public ZVCUIComStateButton m_cbtnClose = null!;
    public PointerTriggers m_evtBG = null!;

    public override string MenuName => ZVCUtilString.GET_STRING_GAUNTLET;

    public void Open()
    {
        SetUI();
        if (!IsOpen)
        {
            UIOpened();
        }
    }

    public void SetUI() => m_People.SetUI();

    public override void CloseInternal()
    {
        base.CloseInternal();
        m_People.Leave();
    }

    protected override void InitUI()
    {
        m_People.Init();
        Bind(m_cbtnClose, Close);
        ZVCUtil.SetEventTriggerDelegate(m_evtBG, Close);
    }
}
