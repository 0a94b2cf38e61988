/*
 * Writes a level and picks its colour. The SetLevel overloads build the text and, like the SetText
 * that takes a unit, end in the SetText that takes a flag, which alone touches the labels.
 */
using System.Globalization;

namespace Veltrane.Client;

/// <summary>Writes a level into the label beside it. That of a transcended unit is violet, and so are the labels linked to it.</summary>
public sealed class ZVCUIComTextUnitLevel : Component
{
    public static readonly Color transcendenceColor = new(0.772549f, 0.4823529f, 0.9568627f);

    /// <summary>
    /// The label's colour at the first SetText, taken before violet can replace it; later calls
    /// without transcendence return to it.
    /// </summary>
    Color? originalColor;

    public List<Label> m_lstLinkedText = [];

    public bool IsTranscendence { get; private set; }

    public void SetText(string text, bool bTranscendence, params ReadOnlySpan<Label?> linkedTexts)
    {
        if (GetComponent<Label>() is not { } label)
        {
            return;
        }

        originalColor ??= label.Color;
        IsTranscendence = bTranscendence;
        (label.Text, label.Color) = (text, bTranscendence ? transcendenceColor : originalColor.Value);
        // Linked labels take this label's colour in both cases, not just the violet, so their own
        // colour is lost.
        foreach (var linked in (ReadOnlySpan<Label?>)[.. linkedTexts, .. m_lstLinkedText])
        {
            linked?.Color = label.Color;
        }
    }

    public void SetText(string text, ZVMUnitData? unitData, params ReadOnlySpan<Label?> linkedTexts) =>
        SetText(text, unitData is not null && ZVMUnitLimitBreakManager.IsTranscendenceUnit(unitData), linkedTexts);

    /// <param name="buffUnitLevel">What buffs add in a battle.</param>
    public void SetLevel(ZVMUnitData? unitData, int buffUnitLevel, params ReadOnlySpan<Label?> linkedTexts) =>
        SetLevel(unitData, buffUnitLevel, "{0}", linkedTexts);

    /// <summary>
    /// The sum is made before the fallback: level 100 with a buff of 5 gives 105, but without a
    /// unit the result is 0, whatever the buff.
    /// </summary>
    public void SetLevel(ZVMUnitData? unitData, int buffUnitLevel, string format, params ReadOnlySpan<Label?> linkedTexts) =>
        SetText(string.Format(CultureInfo.CurrentCulture, format, unitData?.m_UnitLevel + buffUnitLevel ?? 0), unitData, linkedTexts);

    public void SetLevel(ZVMOperator? operatorData, params ReadOnlySpan<Label?> linkedTexts) =>
        SetText($"{operatorData?.level ?? 0}", bTranscendence: false, linkedTexts);
}
