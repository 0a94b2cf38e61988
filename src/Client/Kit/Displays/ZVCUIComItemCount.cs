/*
 * Shows the count of one item and remembers its id, so that later refreshes need only the user
 * data. The SetData and UpdateData calls end in the UpdateData that takes the item, which either
 * writes the count at once or starts ChangeItemCount. That routine names the change through
 * NameChange and lets a gain run up to the new count.
 */
using System.Collections;

namespace Veltrane.Client;

/// <summary>How much of an item the player has. A change is named for a moment, and a gain counts up.</summary>
public sealed partial class ZVCUIComItemCount : Component
{
    public delegate void OnClickPlusBtn();

    const float NoticeTime = 1;

    static readonly Color GainColor = new(1, 0.812f, 0.231f);
    static readonly Color LossColor = Palette.HarmText;

    OnClickPlusBtn? m_dOnClickPlusBtn;
    Routine? counting;

    public Image? m_imgIcon;
    public Label? m_lbCount;
    public Label? m_lbPlusCount;
    public ZVCUIComStateButton? m_csbtnPlus;

    /// <summary>Gives room to the notice of a change.</summary>
    public SceneObject? m_TempHideObject;

    /// <summary>Seconds that a gain takes to count up.</summary>
    public float m_fChangeTime = 0.33f;

    /// <summary>Steps that it takes at most.</summary>
    public int m_iMaxGap = 100;

    /// <summary>0: none.</summary>
    [NotInLayout]
    public int CurrentItemID { get; set; }

    public void SetOnClickPlusBtn(OnClickPlusBtn? onClickPlusBtn) => m_dOnClickPlusBtn = onClickPlusBtn;

    /// <summary>
    /// With the id at 0, UpdateData with user data does nothing until an item is set again.
    /// </summary>
    public void CleanUp() => CurrentItemID = 0;

    public void SetData(ZVMUserData? userData, int itemID)
    {
        if (userData is not null)
        {
            UpdateData(userData.m_InventoryData.GetItemMisc(itemID), itemID);
        }
    }

    public void UpdateData(ZVMUserData? userData)
    {
        if (CurrentItemID != 0)
        {
            SetData(userData, CurrentItemID);
        }
    }

    /// <param name="itemID">0: only the count is new.</param>
    public void UpdateData(ZVMItemMiscData? itemData, int itemID = 0)
    {
        if (itemID != 0 && ZVMItemManager.GetItemMiscTempletByID(itemID) is { } item)
        {
            ZVCUtil.SetImageSprite(m_imgIcon, ZVCResourceUtility.GetOrLoadMiscItemSmallIcon(item));
        }

        // An item that the player has none of comes as null data with an id: the id is kept and
        // the count is 0.
        CurrentItemID = itemData?.ItemID ?? itemID;
        var count = itemData?.TotalCount ?? 0;
        ShowTimeFor(count);
        var inventory = ZVCScenManager.CurrentUserData()?.m_InventoryData;
        // The change is named only if the inventory reports this count as new, the layout has a
        // label for it and the component is running.
        if (itemData is null || m_lbPlusCount is null || inventory?.IsFirstUpdate(CurrentItemID, count) != true || !IsRunning)
        {
            StopRoutine(counting);
            ShowCount(count);
            return;
        }

        // An earlier count-up has to end first, or it would go on writing its old numbers over the
        // new ones.
        StopRoutine(counting);
        counting = StartRoutine(ChangeItemCount(inventory.GetPreviousItemCount(CurrentItemID, count), count));
    }

    protected override void OnCreated()
    {
        ZVCUtil.SetGameobjectActive(m_lbPlusCount, false);
        // Looks the callback up at each click, so it may be set or replaced after this binding.
        ZVCUtil.SetBindFunction(m_csbtnPlus, () => m_dOnClickPlusBtn?.Invoke());
    }

    IEnumerator ChangeItemCount(long before, long count)
    {
        var gap = count - before;
        if (before == 0 || gap <= 0)
        {
            ShowCount(count);
        }

        // A previous count of 0 is treated as no change to name, so the count simply appears.
        if (before == 0 || gap == 0)
        {
            yield break;
        }

        NameChange(gap);
        // The upper bound m_iMaxGap must be at least 1, or Clamp throws. A loss gives 1, but skips
        // the loop.
        var steps = Math.Clamp(gap, 1, m_iMaxGap);
        for (var elapsed = 0f; gap > 0 && elapsed < m_fChangeTime; elapsed += Time.Delta)
        {
            // Whole steps make the number jump evenly. From 100 to 600 in 100 steps, with 0.25 of
            // 0.5 seconds gone, 50 steps are done: 100 + 500 * 50 / 100 = 350.
            ShowCount(before + (gap * (long)(steps * elapsed / m_fChangeTime) / steps));
            yield return Wait.NextFrame;
        }

        // The loop stops short of the end, so the exact count is written here.
        ShowCount(count);
    }

    void NameChange(long gap)
    {
        if (m_lbPlusCount is not { IsDestroyed: false } notice)
        {
            return;
        }

        Tweens.Stop(notice);
        // A negative number brings its own minus sign; only the plus has to be added.
        notice.Text = gap > 0 ? $"(+{gap:N0})" : $"({gap:N0})";
        notice.Color = gap > 0 ? GainColor : LossColor;
        notice.Object.Show();
        m_TempHideObject?.Hide();
        notice
            .TweenAlpha(0, NoticeTime)
            .After(NoticeTime)
            .Then(() =>
            {
                notice.Object.Hide();
                m_TempHideObject?.Show();
            });
    }

    void ShowCount(long count) => ZVCUtil.SetLabelText(m_lbCount, $"{count:N0}");
}
