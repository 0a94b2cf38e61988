namespace Veltrane.Client;

/// <summary>One material with its stock, and how many of it are offered. The buttons repeat while they are held.</summary>
public sealed class NegotiationMaterialRow : Component
{
    bool m_bWasHold;
    bool isHoldOver;

    public ZVCUISlot m_Slot = null!;
    public Label m_lbName = null!;
    public Label m_lbWorth = null!;
    public Label m_lbHaveCount = null!;
    public Label m_lbUseCount = null!;
    public ZVCUIComStateButton m_csbtnAdd = null!;
    public ZVCUIComStateButton m_csbtnMinus = null!;
    public SceneObject m_objEffect = null!;

    /// <summary>Returns false to end a held press.</summary>
    public delegate bool OnChangeCount(int change, bool isRepeat);

    public void Init(int itemID, int exp, OnChangeCount onChange)
    {
        m_Slot.Init();
        m_Slot.SetMiscItemData(itemID, 1, bShowName: false, bShowCount: false, bEnableLayoutElement: false, null);
        m_Slot.SetOpenItemBoxOnClick();
        m_lbName.Text = ZVCUISlot.GetName(m_Slot.GetSlotData());
        m_lbWorth.Text = ZVCStringTable.GetString("SI_DP_EXP_PLUS_ONE_PARAM", $"{exp:N0}");
        Bind(m_csbtnAdd, 1, onChange);
        Bind(m_csbtnMinus, -1, onChange);
    }

    public void SetData(MiscItemData offered)
    {
        m_lbHaveCount.Text = ZVCStringTable.GetString("SI_DP_HAVE_COUNT_ONE_PARAM", Holdings.Count(offered.itemId));
        (m_lbUseCount.Text, m_lbUseCount.Color) = ($"{offered.count}", offered.count > 0 ? Palette.Text : Palette.Muted);
    }

    public void ShowEffect(bool bValue)
    {
        m_objEffect.Hide();
        m_objEffect.SetActive(bValue);
    }

    protected override void OnDeactivated() => ShowEffect(false);

    void Bind(ZVCUIComStateButton button, int change, OnChangeCount onChange)
    {
        (button.m_fPressGapMax, button.m_iFastRepeatValue) = (0.3f, 5);
        button.PointerDown.Add(() => m_bWasHold = isHoldOver = false);
        // The first of a held press takes the place of its click, and says like that what is in the way.
        button.dOnPointerHoldPress = () => (m_bWasHold, isHoldOver) = (true, isHoldOver || !onChange(change, isRepeat: m_bWasHold));
        button.PointerClick.Add(() =>
        {
            if (!m_bWasHold)
            {
                onChange(change, isRepeat: false);
            }
        });
    }
}
