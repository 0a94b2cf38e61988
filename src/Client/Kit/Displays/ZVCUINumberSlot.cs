/*
 * Splits a number over a list of digits and replays an animation when it changes. SetValue does
 * the work; each Number only switches its two looks and writes its digit.
 */
namespace Veltrane.Client;

/// <summary>A number in single digits, the leading zeros dimmed.</summary>
public sealed class ZVCUINumberSlot : Component
{
    [LayoutRecord]
    public sealed class Number
    {
        public Label? m_lbCredit;
        public SceneObject? m_objEnable;
        public SceneObject? m_objDisable;

        public void SetEnable(bool value)
        {
            ZVCUtil.SetGameobjectActive(m_objEnable, value);
            ZVCUtil.SetGameobjectActive(m_objDisable, !value);
        }

        public void SetNumber(int value) => ZVCUtil.SetLabelText(m_lbCredit, $"{value}");
    }

    /// <summary>
    /// No digit has been drawn yet; -1 lets a first value of 0 through.
    /// </summary>
    int currentValue = -1;

    /// <summary>The units first.</summary>
    public List<Number> m_lstNumber = [];

    /// <summary>Gets the trigger "Play" when the number changes.</summary>
    public Animator? m_Animator;

    public void SetValue(int value, bool bForceAni = false)
    {
        if (!bForceAni && value == currentValue)
        {
            return;
        }

        currentValue = value;
        m_Animator?.SetTrigger("Play");
        // A long, because a tenth digit would carry the place beyond the range of int.
        var place = 1L;
        foreach (var digit in m_lstNumber)
        {
            // For 305 the digits are 5, 0 and 3, all lit, and the thousands are dimmed. For 0 even
            // the units are dimmed.
            digit.SetEnable(value >= place);
            digit.SetNumber((int)(value / place % 10));
            place *= 10;
        }
    }
}
