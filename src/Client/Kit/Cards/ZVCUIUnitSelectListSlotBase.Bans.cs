/*
 * Decides whether a card shows the mark of a ban or a boost, and at which level. The switches and
 * the chosen ban list are kept in fields and read when a filling calls one of the Process methods.
 * Those look up m_UnitID, so it must be set before they run.
 */
namespace Veltrane.Client;

/// <remarks>A ban and a boost share one mark. The switches outlive fillings.</remarks>
public abstract partial class ZVCUIUnitSelectListSlotBase
{
    protected bool m_bEnableShowBan;
    protected bool m_bEnableShowUpUnit;
    protected bool m_bEnableShowCastingBan;
    protected ZVCBanManager.BAN_DATA_TYPE m_eBanDataType = ZVCBanManager.BAN_DATA_TYPE.FINAL;

    public SceneObject? m_objBan;
    public Label? m_lbBanLevel;
    public Label? m_lbBanApplyDesc;

    public void SetEnableShowBan(bool bSet)
    {
        m_bEnableShowBan = bSet;
        // Switching on does not bring up a mark by itself: one that is hidden stays so until the
        // next filling, while switching off hides it at once.
        m_objBan?.SetActive(bSet && m_objBan.ActiveSelf);
    }

    public void SetEnableShowUpUnit(bool bSet)
    {
        m_bEnableShowUpUnit = bSet;
        m_objBan?.SetActive(bSet && m_objBan.ActiveSelf);
    }

    public void SetBanDataType(ZVCBanManager.BAN_DATA_TYPE BanDataType) => m_eBanDataType = BanDataType;

    public void SetEnableShowCastingBanSelectedObject(bool bSet) => m_bEnableShowCastingBan = bSet;

    protected void ProcessBanUIForUnit()
    {
        // A ban goes before a boost. If neither applies, the mark is hidden, which clears a reused
        // card.
        if (m_bEnableShowBan && ZVCBanManager.IsBanUnit(m_UnitID, m_eBanDataType))
        {
            ShowBan(ZVCBanManager.GetUnitBanLevel(m_UnitID, m_eBanDataType));
        }
        else if (m_bEnableShowUpUnit && ZVCBanManager.IsUpUnit(m_UnitID))
        {
            BanMark.Show(BanMark.Boost(ZVCBanManager.GetUnitUpLevel(m_UnitID)), m_objBan, m_lbBanLevel);
        }
        else
        {
            m_objBan?.Hide();
        }
    }

    protected void ProcessBanUIForOperator()
    {
        // An operator is only checked for bans, so the mark starts hidden and no boost can show.
        m_objBan?.Hide();
        if (m_bEnableShowBan && ZVCBanManager.IsBanOperator(m_UnitID, m_eBanDataType))
        {
            ShowBan(ZVCBanManager.GetOperBanLevel(m_UnitID, m_eBanDataType));
        }
    }

    protected void ShowBan(int level) => BanMark.Show(BanMark.Ban(level), m_objBan, m_lbBanLevel);
}
