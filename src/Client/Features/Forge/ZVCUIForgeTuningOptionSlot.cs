/*
 * Shows one of a piece's two options, as a precision bar or as a before-and-after pair, depending
 * on the tab given to SetData. SetData fills both layouts on a call and then leaves visible the
 * one that fits, or neither if the option is not offered. SetPrecisionRate has to follow SetData:
 * it pulls the front bar back so that the rear one shows beyond it, and the next SetData makes the
 * two equal again.
 */
using static Veltrane.Client.ZVCUIForgeTuning;

namespace Veltrane.Client;

/// <summary>One random option of a piece: its precision, or what it is and what it would become.</summary>
public sealed class ZVCUIForgeTuningOptionSlot : Component
{
    /// <summary>
    /// Being a float, it makes an int such as the one in SetPrecisionRate divide with a fraction;
    /// whole-number division would give 0 for anything below the maximum.
    /// </summary>
    const float Perfect = ZVMEquipTuningManager.MAX_PRECISION;

    public ZVCUIComToggle m_tgl = null!;
    public Label m_txtOption_Number = null!;
    public SceneObject m_objAdjustment_rate = null!;
    public Image m_ZVM_UI_FACTORY_ADJUSTMENT_RATE_SLIDER = null!;

    /// <summary>Lies behind the other bar, and reaches beyond it by what the last refining gained.</summary>
    public Image m_ZVM_UI_FACTORY_ADJUSTMENT_RATE_SLIDER_NEW = null!;

    public SceneObject m_ZVM_UI_FACTORY_ADJUSTMENT_RATE_MAX = null!;
    public Label m_txtOPTION_TEXT = null!;
    public Label m_txtOPTION_PRECISION_NUMBER_TEXT = null!;
    public SceneObject m_objOption_Change = null!;
    public ZVCUIForgeTuningStatSlot m_statSlot_Option_Change_Before = null!;
    public ZVCUIForgeTuningStatSlot m_statSlot_Option_Change_After = null!;
    public Label m_OPTION_None_Text = null!;
    public SceneObject m_objEffect = null!;

    /// <param name="idx">0 or 1.</param>
    public void SetData(ZVC_TUNING_TAB tab, int idx, ZVMEquipItemData piece, bool isOffered, bool isSelected)
    {
        var (option, refines) = (idx + 1, tab == ZVC_TUNING_TAB.NTT_PRECISION);
        var group = piece.GroupOf(option);
        // The lock of an earlier call is lifted before the selection is set, and the new lock
        // comes last.
        m_tgl.UnLock();
        m_tgl.Select(isOffered && isSelected, bForce: true);
        m_tgl.SetLock(!isOffered);
        // The exclusive caption needs both a group with a single possible stat and a private
        // piece; otherwise the option is numbered 1 or 2.
        m_txtOption_Number.Text =
            group is { Count: 1 } && ZVMEquipTemplet.Find(piece.m_ItemEquipID)?.IsPrivateEquip() == true
                ? ZVCUtilString.GET_STRING_TUNING_OPTION_SLOT_EXCLUSIVE
                : $"{ZVCUtilString.GET_STRING_TUNING_OPTION_SLOT_OPTION} {option}";
        // An option that is not offered either has no group at all, or has one that cannot be
        // changed on this tab.
        m_OPTION_None_Text.Text =
            isOffered ? ""
            : group is null ? ZVCUtilString.GET_STRING_TUNING_OPTIN_NONE
            : ZVCUtilString.GET_STRING_TUNING_OPTIN_CAN_NOT_CHANGE;
        m_objAdjustment_rate.SetActive(isOffered && refines);
        m_objOption_Change.SetActive(isOffered && !refines);

        var precision = piece.PrecisionOf(option);
        m_txtOPTION_TEXT.Text = GetTuningOptionStatString(piece, option);
        m_txtOPTION_PRECISION_NUMBER_TEXT.Text = $"{precision}%";
        m_ZVM_UI_FACTORY_ADJUSTMENT_RATE_SLIDER.FillAmount = precision / Perfect;
        m_ZVM_UI_FACTORY_ADJUSTMENT_RATE_SLIDER_NEW.FillAmount = precision / Perfect;
        m_ZVM_UI_FACTORY_ADJUSTMENT_RATE_MAX.SetActive(precision >= Perfect);
        m_statSlot_Option_Change_Before.SetData(bBefore: true, piece, idx);
        m_statSlot_Option_Change_After.SetData(bBefore: false, piece, idx);
    }

    /// <summary>Marks what has been gained since it had that precision. A loss leaves the bar as it is.</summary>
    public void SetPrecisionRate(int before) =>
        m_ZVM_UI_FACTORY_ADJUSTMENT_RATE_SLIDER.FillAmount = Math.Min(
            before / Perfect,
            m_ZVM_UI_FACTORY_ADJUSTMENT_RATE_SLIDER_NEW.FillAmount
        );

    /// <summary>
    /// Reads what the last SetData displayed, so the later text carries its colour tag and is empty
    /// when no roll waits.
    /// </summary>
    public string GetStatText(bool before) => (before ? m_statSlot_Option_Change_Before : m_statSlot_Option_Change_After).m_STAT_TEXT.Text;
}
