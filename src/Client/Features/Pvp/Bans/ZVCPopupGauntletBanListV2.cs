using static Veltrane.Client.ZVCBanManager;
using static Veltrane.Model.ZVM_UNIT_TYPE;

namespace Veltrane.Client;

/// <summary>Who is held back this week: in all, by the server's choice, by the players' vote; and who is favoured.</summary>
[ScreenLayout("AB_UI_ZVM_UI_GAUNTLET", "ZVM_UI_GAUNTLET_POPUP_BANNED_LIST_NEW", ZVCUIManager.eUIBaseRect.UIFrontPopup)]
public sealed class ZVCPopupGauntletBanListV2 : Popup<ZVCPopupGauntletBanListV2>
{
    TAB_TYPE m_curTabType;

    public ZVCUIComStateButton m_etBG = null!;
    public ZVCUIComStateButton m_csbtnClose = null!;
    public ZVCUIComStateButton m_csbtnGuide = null!;
    public Label m_lbSubTitle = null!;
    public ZVCUIComToggle m_ctglFinalBan = null!;
    public ZVCUIComToggle m_ctglRotationBan = null!;
    public ZVCUIComToggle m_ctglCastingBan = null!;
    public ZVCUIComToggle m_ctglUpUnit = null!;

    /// <summary>Units, ships and operators. Only units are favoured, so they hide then.</summary>
    public SceneObject m_objKinds = null!;
    public ZVCUIComToggle m_ctglUnit = null!;
    public ZVCUIComToggle m_ctglShip = null!;
    public ZVCUIComToggle m_ctglOper = null!;
    public BanCards m_Cards = null!;

    public enum TAB_TYPE
    {
        TAB_NONE,
        TAB_FINAL,
        TAB_ROTATION,
        TAB_CASTING,
        TAB_UP,
    }

    public override string MenuName => "PopupGauntletBanList";

    public void Open()
    {
        UIOpened();
        m_ctglFinalBan.Select(true, bForce: true);
        OnClickTab(TAB_TYPE.TAB_FINAL, bForce: true);
    }

    public void OnChangedBanList() =>
        ShowKind(
            m_ctglShip.m_bChecked ? NUT_SHIP
            : m_ctglOper.m_bChecked ? NUT_OPERATOR
            : NUT_NORMAL
        );

    protected override void InitUI()
    {
        Bind(m_etBG, Close);
        Bind(m_csbtnClose, Close);
        Bind(m_csbtnGuide, static () => ZVCUIPopUpGuide.Instance?.Open(ZVCPopupGauntletBanList.Article));
        m_Cards.Init();
        Bind(m_ctglFinalBan, () => OnClickTab(TAB_TYPE.TAB_FINAL));
        Bind(m_ctglRotationBan, () => OnClickTab(TAB_TYPE.TAB_ROTATION));
        Bind(m_ctglCastingBan, () => OnClickTab(TAB_TYPE.TAB_CASTING));
        Bind(m_ctglUpUnit, () => OnClickTab(TAB_TYPE.TAB_UP));
        Bind(m_ctglUnit, () => ShowKind(NUT_NORMAL));
        Bind(m_ctglShip, () => ShowKind(NUT_SHIP));
        Bind(m_ctglOper, () => ShowKind(NUT_OPERATOR));
        m_ctglOper.Object.SetActive(ZVCOperatorUtil.IsActiveCastingBan());
    }

    static void Bind(ZVCUIComToggle toggle, Action chosen) =>
        ZVCUtil.SetToggleValueChangedDelegate(
            toggle,
            isOn =>
            {
                if (isOn)
                {
                    chosen();
                }
            }
        );

    /// <summary>Opens a list, at its tab of units.</summary>
    void OnClickTab(TAB_TYPE tabType, bool bForce = false)
    {
        if (tabType != m_curTabType || bForce)
        {
            m_curTabType = tabType;
            m_ctglUnit.Select(true, bForce: true);
            ShowKind(NUT_NORMAL);
        }
    }

    void ShowKind(ZVM_UNIT_TYPE type)
    {
        m_objKinds.SetActive(m_curTabType != TAB_TYPE.TAB_UP);
        if (m_curTabType == TAB_TYPE.TAB_UP)
        {
            m_lbSubTitle.Text = ZVCUtilString.GET_STRING_GAUNTLET_BAN_POPUP_DESC_UP;
            m_Cards.ShowBoosts();
            return;
        }

        m_lbSubTitle.Text = type switch
        {
            NUT_SHIP => ZVCUtilString.GET_STRING_GAUNTLET_BAN_POPUP_DESC_SHIP,
            NUT_OPERATOR => ZVCUtilString.GET_STRING_GAUNTLET_BAN_POPUP_DESC_OPER,
            _ => ZVCUtilString.GET_STRING_GAUNTLET_BAN_POPUP_DESC_UNIT,
        };
        m_Cards.ShowBans(
            type,
            m_curTabType switch
            {
                TAB_TYPE.TAB_CASTING => BAN_DATA_TYPE.CASTING,
                TAB_TYPE.TAB_ROTATION => BAN_DATA_TYPE.ROTATION,
                _ => BAN_DATA_TYPE.FINAL,
            }
        );
    }
}
