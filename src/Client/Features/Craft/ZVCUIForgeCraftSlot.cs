/*
 * Shows one craft slot and routes every click by its current state. Init stores the slot number
 * and the callbacks and gives all the buttons one handler. ResetUI reads the user's record,
 * derives the state from the server clock and switches the parts on or off; ShowProgress fills in
 * the time and bar. OnClickBG derives the state again at the click, so it acts on the present
 * moment rather than on what was last drawn.
 */
using static Veltrane.Model.ZVM_CRAFT_SLOT_STATE;

namespace Veltrane.Client;

/// <summary>One craft slot. A click anywhere on it does what its state allows: buy it, choose a mold, hasten or collect.</summary>
public sealed class ZVCUIForgeCraftSlot : Component
{
    /// <summary>
    /// Stays -1 until Init gives the slot its number, so Init has to run before anything reads
    /// Record.
    /// </summary>
    int m_Index = -1;
    OnClickSelect? m_dOnClickSelect;
    OnClickSelect? m_dOnClickGet;
    OnClickSelect? m_dOnClickInstanceGet;

    public ZVCUIComStateButton m_btnBackground = null!;
    public SceneObject m_ZVM_UI_FACTORY_CRAFT_SLOT_BG_LOCK = null!;
    public SceneObject m_objUnlocked = null!;
    public SceneObject m_objComplete = null!;
    public Label m_lbNumber = null!;
    public ZVCUISlot m_AB_ICON_SLOT = null!;
    public Label m_lbName = null!;
    public Label m_lbState = null!;
    public Label m_lbTime = null!;
    public Label m_lbUnlockPrice = null!;
    public Image m_imgProgress = null!;

    /// <summary>Turns while the slot is at work.</summary>
    public SceneObject m_objWorking = null!;

    public ZVCUIComStateButton m_BUTTON_GET = null!;
    public ZVCUIComStateButton m_BUTTON_SELECT = null!;
    public ZVCUIComStateButton m_BUTTON_INSTANT_CRAFT = null!;

    public delegate void OnClickSelect(int index);

    /// <summary>
    /// Looked up on each read, so a changed record is seen without any notice to this slot. Null if
    /// there is no user or no such slot, which the rest of the code treats as locked.
    /// </summary>
    ZVMCraftSlotData? Record => ZVCScenManager.CurrentUserData()?.m_CraftData.GetSlotData((byte)m_Index);

    /// <summary>None while it is locked.</summary>
    ZVM_CRAFT_SLOT_STATE? State => Record?.GetState(ZVCSynchronizedTime.GetServerUTCTime());

    public void Init(int index, OnClickSelect dOnClickSelect, OnClickSelect dOnClickGet, OnClickSelect dOnClickInstanceGet)
    {
        (m_Index, m_dOnClickSelect, m_dOnClickGet, m_dOnClickInstanceGet) = (index, dOnClickSelect, dOnClickGet, dOnClickInstanceGet);
        m_lbNumber.Text = $"{index}";
        m_lbUnlockPrice.Text = $"{ZVMConst.Craft.CASH_COST_UNLOCK_SLOT}";
        m_AB_ICON_SLOT.Init();
        // The background shares the handler with the buttons, so a click beside a button does the
        // same as one on it.
        foreach (var button in new[] { m_btnBackground, m_BUTTON_GET, m_BUTTON_SELECT, m_BUTTON_INSTANT_CRAFT })
        {
            ZVCUtil.SetBindFunction(button, OnClickBG);
        }
    }

    public int GetIndex() => m_Index;

    /// <summary>For tutorials to point at.</summary>
    public SceneObject? GetButtonRect() =>
        State switch
        {
            NECSS_EMPTY => m_BUTTON_SELECT.Object,
            NECSS_CREATING_NOW => m_BUTTON_INSTANT_CRAFT.Object,
            NECSS_COMPLETED => m_BUTTON_GET.Object,
            _ => null,
        };

    /// <summary>
    /// Callers that redraw often pass false to leave the icon's data as it is. They must pass true
    /// once the mold or count has changed, or the icon shows the earlier ones.
    /// </summary>
    public void ResetUI(bool bUpdateIconSlot)
    {
        var (record, state) = (Record, State);
        // A missing record looks up ID 0. Where no templet is found, the icon is hidden and the
        // waiting name appears.
        var mold = ZVMItemMoldTemplet.Find(record?.MoldID ?? 0);
        m_ZVM_UI_FACTORY_CRAFT_SLOT_BG_LOCK.SetActive(state is null);
        m_objUnlocked.SetActive(state is not null);
        m_objComplete.SetActive(state == NECSS_COMPLETED);
        m_objWorking.SetActive(state == NECSS_CREATING_NOW);
        m_BUTTON_SELECT.Object.SetActive(state == NECSS_EMPTY);
        m_BUTTON_INSTANT_CRAFT.Object.SetActive(state == NECSS_CREATING_NOW);
        m_BUTTON_GET.Object.SetActive(state == NECSS_COMPLETED);
        m_AB_ICON_SLOT.SetActive(mold is not null);
        m_lbName.Text = mold?.GetItemName() ?? ZVCUtilString.GET_STRING_FORGE_CRAFT_WAIT_NAME;
        // Locked and empty slots both fall to the waiting text.
        m_lbState.Text = state switch
        {
            NECSS_CREATING_NOW => ZVCUtilString.GET_STRING_FORGE_CRAFT_ING_TEXT,
            NECSS_COMPLETED => ZVCUtilString.GET_STRING_FORGE_CRAFT_COMPLETED_TEXT,
            _ => ZVCUtilString.GET_STRING_FORGE_CRAFT_WAIT_TEXT,
        };
        ShowProgress(record, mold);
        if (bUpdateIconSlot && mold is not null && record is not null)
        {
            // The icon takes clicks itself, so it gets the same handler as the rest of the slot.
            m_AB_ICON_SLOT.SetData(ZVCUISlot.SlotData.MakeMoldItemData(mold.Key, record.Count), false, true, false, (_, _) => OnClickBG());
        }
    }

    void ShowProgress(ZVMCraftSlotData? record, ZVMItemMoldTemplet? mold)
    {
        // CompleteDate is in ticks, as is the server time subtracted from it. Max turns a date
        // already past, or a missing record, into zero time left.
        var left = TimeSpan.FromTicks(Math.Max(0, (record?.CompleteDate ?? 0) - ZVCSynchronizedTime.GetServerUTCTime().Ticks));
        // The whole duration in minutes: time per craft times count, or 0 if either is missing.
        // The minimum of 1 keeps the division below from dividing by zero.
        var minutes = Math.Max(1, mold?.m_Time * record?.Count ?? 0);
        m_lbTime.Text = left > TimeSpan.Zero ? ZVCUtilString.GetTimeSpanString(left) : "";
        // Grows from 0 to 1 as the time runs out: with a time of 30 and a count of 4 the whole is
        // 120 minutes, so 30 minutes left fill 1 - 30/120 = 0.75. Without a mold the bar is empty.
        m_imgProgress.FillAmount = mold is null ? 0 : 1 - (float)(left.TotalMinutes / minutes);
        m_imgProgress.Color = left > TimeSpan.Zero ? Palette.Info : Palette.Good;
    }

    void OnClickBG()
    {
        // A locked slot has no callback of its own: it asks to unlock and ignores the number, as
        // the request for a new slot carries none. The last case covers a slot still at work.
        var answer = State switch
        {
            null => _ => CraftSlots.AskToUnlock(),
            NECSS_EMPTY => m_dOnClickSelect,
            NECSS_COMPLETED => m_dOnClickGet,
            _ => m_dOnClickInstanceGet,
        };
        // A callback that is null, as before Init, makes the click do nothing.
        answer?.Invoke(m_Index);
    }
}
