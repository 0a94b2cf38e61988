/*
 * Shows one condition of the stage as a line of text with a mark, adding the deck's progress where
 * a team total is given. Both SetCondition overloads end in Show, which picks sprite and colour
 * separately.
 */
using static Veltrane.Model.ZVMDeckCondition;

namespace Veltrane.Client;

public sealed class ZVCUIPrepareEventDeckConditionSlot : Component
{
    public Image m_imgMark = null!;
    public Label m_lbCondition = null!;
    public Sprite m_spNormal = null!;
    public Color m_colNormal = Color.White;
    public Sprite m_spForbidden = null!;
    public Color m_colForbidden = Color.White;

    /// <summary>
    /// A sum of 7 against a value of 10 reads 7/10; if IsValueOk rejects it, the 7 alone gets the
    /// harm colour.
    /// </summary>
    public static string Progress(SingleCondition condition, int sum) =>
        condition.IsValueOk(sum) ? $"{sum}/{condition.Value}" : $"<color=harm>{sum}</color>/{condition.Value}";

    /// <param name="teamTotalCount">None for a condition that each unit has to meet.</param>
    public void SetCondition(SingleCondition condition, int? teamTotalCount)
    {
        // A total of 0 is still shown; only null or a prohibition leaves the progress out.
        var progress = teamTotalCount is { } sum && !condition.IsProhibited ? $" ({Progress(condition, sum)})" : "";
        Show(ZVCUtilString.GetDeckConditionString(condition) + progress, condition.IsProhibited, condition.IsProhibited);
    }

    /// <summary>
    /// A penalty takes the forbidden colour but keeps the normal mark, as it bars no unit.
    /// </summary>
    public void SetCondition(GameCondition condition) => Show(ZVCUtilString.GetGameConditionString(condition), false, condition.IsPenalty);

    void Show(string text, bool forbids, bool warns)
    {
        (m_lbCondition.Text, m_imgMark.Sprite) = (text, forbids ? m_spForbidden : m_spNormal);
        m_lbCondition.Color = m_imgMark.Color = warns ? m_colForbidden : m_colNormal;
    }
}
