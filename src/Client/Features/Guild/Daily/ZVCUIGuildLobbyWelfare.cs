using static Veltrane.Client.ZVCStringTable;

namespace Veltrane.Client;

/// <summary>Buffs for the player, paid with his own points, and for the whole guild, paid with those that it has in common.</summary>
public sealed class ZVCUIGuildLobbyWelfare : Component
{
    List<GuildWelfareTemplet> options = [];
    WELFARE_BUFF_TYPE m_currentType;

    public ZVCUIComToggle m_tglUser = null!;
    public ZVCUIComToggle m_tglGuild = null!;
    public Image m_imgPoint = null!;
    public Label m_lbPointCount = null!;
    public ZVCUIComStateButton m_btnAddPoint = null!;
    public ZVCUIGuildLobbyWelfareSlot m_pfbSlot = null!;
    public LoopingList m_loop = null!;
    public SceneObject m_objNone = null!;

    static GuildTemplet Rules => ZVMCommonConst.Guild;

    public static List<GuildWelfareTemplet> OptionsOf(WELFARE_BUFF_TYPE type) =>
        [
            .. ZVMTempletContainer<GuildWelfareTemplet>
                .Values.Where(option => option.WelfareCategory == type)
                .OrderBy(static option => option.Order)
                .ThenBy(static option => option.ID),
        ];

    public void InitUI()
    {
        _ = new CellPool<ZVCUIGuildLobbyWelfareSlot>(
            m_loop,
            m_pfbSlot,
            (card, index) => card.SetData(options[index]),
            static card => card.InitUI()
        );
        ZVCUtil.SetScrollHotKey(m_loop);
        ZVCUtil.SetToggleValueChangedDelegate(m_tglUser, isOn => OnTab(isOn, WELFARE_BUFF_TYPE.PERSONAL));
        ZVCUtil.SetToggleValueChangedDelegate(m_tglGuild, isOn => OnTab(isOn, WELFARE_BUFF_TYPE.GUILD));
        ZVCUtil.SetBindFunction(m_btnAddPoint, OnClickAddPoint);
    }

    /// <summary>Runs also after every change in the guild, so that the list stays where it is.</summary>
    public void SetData()
    {
        (m_currentType == WELFARE_BUFF_TYPE.GUILD ? m_tglGuild : m_tglUser).Select(true, bForce: true);
        Show(fromFirst: false);
    }

    static void OnClickAddPoint()
    {
        var paid = ZVCScenManager.CurrentUserData()?.m_InventoryData.GetItemMisc(GuildTemplet.WelfarePointMiscId)?.CountPaid ?? 0;
        if (paid + Rules.WelfarePointBuyAmount > Rules.WelfarePointBuyLimit)
        {
            ZVCPopupOKCancel.OpenOKBox(ZVM_ERROR_CODE.NEC_FAIL_GUILD_WELFARE_POINT_LIMIT);
            return;
        }

        ZVCPopupResourceConfirmBox.Instance?.Open(
            GetString("SI_PF_CONSORTIUM_WELFARE_BUY_POINT_TITLE"),
            GetString("SI_DP_CONSORTIUM_WELFARE_BUY_POINT_DESC", Rules.WelfarePointBuyAmount),
            ZVMMain.IMI_QUARTZ,
            int.CreateSaturating(Rules.WelfarePointPrice),
            static () => ZVCPacketSender.Send_ZVMPacket_GUILD_BUY_WELFARE_POINT_REQ(Rules.WelfarePointBuyAmount)
        );
    }

    void OnTab(bool isOn, WELFARE_BUFF_TYPE type)
    {
        if (isOn)
        {
            m_currentType = type;
            Show(fromFirst: true);
        }
    }

    void Show(bool fromFirst)
    {
        var isGuild = m_currentType == WELFARE_BUFF_TYPE.GUILD;
        options = OptionsOf(m_currentType);
        m_loop.Show(options.Count, fromFirst);
        m_objNone.SetActive(options.Count == 0);
        m_btnAddPoint.Object.SetActive(!isGuild);
        var points = isGuild ? GuildTemplet.UnionPointMiscId : GuildTemplet.WelfarePointMiscId;
        m_imgPoint.Sprite = ZVCResourceUtility.GetOrLoadMiscItemSmallIcon(points);
        m_lbPointCount.Text = $"{ZVCUIGuildLobbyWelfareSlot.Owned(m_currentType, points):N0}";
    }
}
