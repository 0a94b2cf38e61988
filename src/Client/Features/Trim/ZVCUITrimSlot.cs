/*
 * Shows one trim and reports clicks on it; ZVCUITrimMain decides what a click means. Init gives
 * the slot its number and callback, SetData gives it a trim and is repeated at each refresh, and
 * SetSlotState changes only its look.
 */
namespace Veltrane.Client;

/// <summary>A trim that is on offer, with the level that the player is at.</summary>
public sealed class ZVCUITrimSlot : Component
{
    OnClick? m_dOnClick;
    int m_iSlotIndex;
    int m_trimId;

    public ZVCUIComStateButton m_csbtnButton = null!;
    public Animator? m_animator;
    public Label m_lbTrimName = null!;
    public Label m_lbTrimLevel = null!;
    public Image m_imgMap = null!;
    public SceneObject? m_battleCondParent;
    public string m_baseAnimation = "";
    public string m_selectAnimation = "";
    public string m_disableAnimation = "";

    public delegate void OnClick(int slotIndex, int trimId);

    public enum SlotState
    {
        Default,
        Selected,
        Disable,
    }

    public SlotState TrimSlotState { get; private set; }

    public void Init(int slotIndex, OnClick onClick)
    {
        (m_iSlotIndex, m_dOnClick) = (slotIndex, onClick);
        ZVCUtil.SetBindFunction(m_csbtnButton, OnClickSlot);
        ZVCUITrimUtility.InitBattleCondition(m_battleCondParent, showToolTip: false);
        m_animator?.KeepsState = true;
    }

    public void SetData(int trimId)
    {
        // Kept because the click hands it back together with the slot number.
        m_trimId = trimId;
        var trim = ZVMTrimTemplet.Find(trimId);
        var level = ZVCUITrimUtility.GetNextLevel(trim);
        (m_lbTrimName.Text, m_lbTrimLevel.Text) = (ZVCUITrimUtility.NameOf(trim), $"{level}");
        ZVCUtil.SetImageSprite(m_imgMap, ZVCUITrimUtility.MapOf(trim), bDisableIfSpriteNull: true);
        ZVCUITrimUtility.SetBattleCondition(m_battleCondParent, trim, level, showToolTip: false);
    }

    /// <summary>
    /// All slots are Default while nothing is chosen; after a choice one is Selected and the rest
    /// are Disable.
    /// </summary>
    public void SetSlotState(SlotState state)
    {
        TrimSlotState = state;
        m_animator?.Play(
            state switch
            {
                SlotState.Selected => m_selectAnimation,
                SlotState.Disable => m_disableAnimation,
                _ => m_baseAnimation,
            }
        );
    }

    public void SetActive(bool value) => Object.SetActive(value);

    /// <summary>
    /// The state is not checked, so a click on a Disable slot moves the choice there, and one on
    /// the Selected slot undoes it.
    /// </summary>
    void OnClickSlot() => m_dOnClick?.Invoke(m_iSlotIndex, m_trimId);
}
