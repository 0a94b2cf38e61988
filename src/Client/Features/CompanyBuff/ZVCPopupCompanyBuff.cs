/*
 * Lists the company buffs in force and keeps the list current while the popup is open. OpenIfAny
 * opens it when there is something to show; from then on OnFrame refreshes the list whenever the
 * timer is due and closes the popup once the list is empty. InForce supplies the buffs, and
 * RefreshList keeps them in m_lstBuff, from which the rows are filled by index.
 */
namespace Veltrane.Client;

/// <summary>The company buffs that are in force, the one that ends first on top.</summary>
[ScreenLayout("ab_ui_zvm_ui_popup_ok_cancel_box", "ZVM_UI_POPUP_EVENTBUFF", ZVCUIManager.eUIBaseRect.UIFrontPopup)]
public sealed class ZVCPopupCompanyBuff : Popup<ZVCPopupCompanyBuff>
{
    public ZVCUIComStateButton m_objBG = null!;
    public ZVCUIComStateButton m_btnClose = null!;
    public LoopingList m_loopScoll = null!;
    public SceneObject m_objPanel = null!;

    /// <summary>The panel without rows, a row with its gap, and the most that the panel grows to.</summary>
    public float m_fFrameHeight = 176;
    public float m_fRowHeight = 132;
    public float m_fMostHeight = 700;
    public ZVCPopupCompanyBuffSlot m_pfbSlot = null!;

    readonly FrameTimer everySecond = new();
    List<ZVMCompanyBuffData> m_lstBuff = [];

    /// <summary>Opens the list, or says that no buff is left.</summary>
    public static void OpenIfAny()
    {
        if (InForce().Count > 0)
        {
            Instance?.Open();
        }
        else
        {
            Prompts.Say("SI_DP_LOBBY_USER_BUFF_NONE");
        }
    }

    public void Open()
    {
        Object.Show();
        RefreshList();
        UIOpened();
    }

    protected override void InitUI()
    {
        // The callback reads m_lstBuff when a row is filled, so the new list that RefreshList
        // assigns reaches the rows without another binding.
        _ = new CellPool<ZVCPopupCompanyBuffSlot>(m_loopScoll, m_pfbSlot, (row, index) => row.SetData(m_lstBuff[index]));
        ZVCUtil.SetScrollHotKey(m_loopScoll, this);
        ZVCUtil.SetBindFunction(m_objBG, Close);
        ZVCUtil.SetBindFunction(m_btnClose, Close);
    }

    protected override void OnFrame()
    {
        if (!everySecond.IsDue())
        {
            return;
        }

        RefreshList();
        if (m_lstBuff.Count == 0)
        {
            Close();
        }
    }

    /// <summary>
    /// Without a user the list is empty. Buffs without a templet are left out, because their row
    /// would hide itself and leave a gap.
    /// </summary>
    static List<ZVMCompanyBuffData> InForce()
    {
        if (ZVCScenManager.CurrentUserData() is not { } user)
        {
            return [];
        }

        ZVCCompanyBuff.RemoveExpiredBuffs(user);
        return
        [
            .. user
                .m_companyBuffDataList.Where(static buff => ZVMCompanyBuffTemplet.Find(buff.Id) is not null)
                .OrderBy(static buff => buff.ExpireTicks),
        ];
    }

    void RefreshList()
    {
        m_lstBuff = InForce();
        // With the default sizes two buffs give 176 + 2 * 132 = 440; four would give 704 and are
        // cut to 700, and the rest is reached by scrolling.
        m_objPanel.SizeDelta = m_objPanel.SizeDelta with { Y = Math.Min(m_fFrameHeight + (m_lstBuff.Count * m_fRowHeight), m_fMostHeight) };
        m_loopScoll.TotalCount = m_lstBuff.Count;
        m_loopScoll.Refresh(force: true);
    }
}
