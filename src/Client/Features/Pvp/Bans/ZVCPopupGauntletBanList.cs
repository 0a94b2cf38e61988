using static Veltrane.Client.ZVCBanManager;

namespace Veltrane.Client;

/// <summary>Whom the server holds back and favours, for as long as the players have no vote.</summary>
[ScreenLayout("AB_UI_ZVM_UI_GAUNTLET", "ZVM_UI_GAUNTLET_POPUP_BANNED_LIST", ZVCUIManager.eUIBaseRect.UIFrontPopup)]
public sealed class ZVCPopupGauntletBanList : Popup<ZVCPopupGauntletBanList>
{
    public const string Article = "ARTICLE_PVP_BANLIST";

    public ZVCUIComStateButton m_etBG = null!;
    public ZVCUIComStateButton m_csbtnClose = null!;
    public ZVCUIComStateButton m_csbtnGuide = null!;
    public Label m_lbSubTitle = null!;
    public ZVCUIComToggle m_ctglUnit = null!;
    public ZVCUIComToggle m_ctglShip = null!;
    public ZVCUIComToggle m_ctglUnitUp = null!;
    public BanCards m_Cards = null!;

    public override string MenuName => "PopupGauntletBanList";

    /// <summary>Opens the lists in use. The vote adds more of them.</summary>
    public static void OpenInUse()
    {
        if (ZVMOpenTagManager.IsSystemOpened(SystemOpenTagType.PVP_CASTING_BAN))
        {
            ZVCPopupGauntletBanListV2.Instance?.Open();
        }
        else
        {
            Instance?.Open();
        }
    }

    public void Open()
    {
        UIOpened();
        // Switched off first: a toggle that is on already would not run its handler.
        m_ctglUnit.Select(false, bForce: true);
        m_ctglUnit.Select(true);
    }

    public void OnChangedBanList() => Refresh();

    protected override void InitUI()
    {
        Bind(m_etBG, Close);
        Bind(m_csbtnClose, Close);
        Bind(m_csbtnGuide, static () => ZVCUIPopUpGuide.Instance?.Open(Article));
        m_Cards.Init();
        foreach (var toggle in new[] { m_ctglUnit, m_ctglShip, m_ctglUnitUp })
        {
            toggle.SetbReverseSeqCallbackCall(true);
            ZVCUtil.SetToggleValueChangedDelegate(
                toggle,
                isOn =>
                {
                    if (isOn)
                    {
                        Refresh();
                    }
                }
            );
        }
    }

    void Refresh()
    {
        if (m_ctglUnitUp.m_bChecked)
        {
            m_lbSubTitle.Text = ZVCUtilString.GET_STRING_GAUNTLET_BAN_POPUP_DESC_UP;
            m_Cards.ShowBoosts();
        }
        else if (m_ctglShip.m_bChecked)
        {
            m_lbSubTitle.Text = ZVCUtilString.GET_STRING_GAUNTLET_BAN_POPUP_DESC_SHIP;
            m_Cards.ShowBans(ZVM_UNIT_TYPE.NUT_SHIP, BAN_DATA_TYPE.ROTATION);
        }
        else
        {
            m_lbSubTitle.Text = ZVCUtilString.GET_STRING_GAUNTLET_BAN_POPUP_DESC_UNIT;
            m_Cards.ShowBans(ZVM_UNIT_TYPE.NUT_NORMAL, BAN_DATA_TYPE.ROTATION);
        }
    }
}
