using System.Collections;

namespace Veltrane.Client;

/// <summary>The board of one calendar.</summary>
public sealed class ZVCUIAttendanceSubUI : ZVCUIInstantiatable
{
    const string BG_ASSET_BUNDLE_NAME = "ab_ui_zvm_ui_attendance_texture";
    const float UI_OPEN_DELAY = 0.2f;

    /// <summary>Time to see a stamped board before the next takes its place.</summary>
    const float RestSeconds = 0.5f;

    public List<ZVCUIAttendanceSlot> m_lstSlot = [];
    public Image m_ZVM_UI_EVENT_DAILYCHECK_MONTH_IMG = null!;
    public Label m_lbTitle = null!;
    public Label m_lbSubTitle = null!;
    public SceneObject m_AB_FX_UI_EVENT_ICON_SLOT_RECIEVE_FX = null!;

    ZVCUIAttendanceSlot? m_slotToday;
    ZVCUIAttendanceSlot? m_slotNext;

    /// <param name="count">Days attended, today included.</param>
    /// <param name="isStampDue">Today's stamp stays off until it is played.</param>
    public void SetData(ZVMAttendanceTabTemplet tab, int count, bool isStampDue)
    {
        foreach (var (index, slot) in m_lstSlot.Index())
        {
            slot.SetData(tab.RewardTemplets.GetValueOrDefault(index + 1), bShowCheckMark: index < count - (isStampDue ? 1 : 0));
        }

        m_slotToday = m_lstSlot.ElementAtOrDefault(count - 1);
        m_slotNext = count < tab.RewardTemplets.Count ? m_lstSlot.ElementAtOrDefault(count) : null;
        m_lbTitle.Text = tab.GetTabNameMain();
        m_lbSubTitle.Text = tab.GetTabNameSub();
        m_ZVM_UI_EVENT_DAILYCHECK_MONTH_IMG.Sprite = ZVCResourceUtility.GetOrLoadAssetResource<Sprite>(
            BG_ASSET_BUNDLE_NAME,
            tab.backgroundImage,
            tryParseAssetName: true
        );
    }

    public IEnumerator ProcessSubUI(bool bShowSlotAnimation)
    {
        Object.SetActive(true);
        yield return Wait.Seconds(UI_OPEN_DELAY);
        m_slotToday?.ShowInduceAnimation(true);
        if (bShowSlotAnimation)
        {
            yield return m_slotToday?.ShowSlotCheckMarkAnimation(m_AB_FX_UI_EVENT_ICON_SLOT_RECIEVE_FX);
        }

        yield return m_slotNext?.ShowNextMark(bShowSlotAnimation);
        yield return Wait.Seconds(bShowSlotAnimation ? RestSeconds : 0);
    }

    public void Close(string bundleName, string assetName) => CloseInstance(bundleName, assetName);
}
