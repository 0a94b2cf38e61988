using System.Text.RegularExpressions;
using static Veltrane.Client.ZVCUIInvenEquipSlot;

namespace Veltrane.Client;

/// <summary>One stat on an equipment card.</summary>
public sealed partial class EquipStatLine : Component
{
    public Label m_lbName = null!;
    public Label m_lbValue = null!;
    public Image m_imgMark = null!;

    /// <summary>The option cannot be changed into another.</summary>
    public SceneObject m_objFixed = null!;

    public SceneObject m_objHighlight = null!;

    /// <param name="text">A name, perhaps with a number behind it, which is set apart on the right.</param>
    public void Show(string text, eOptionType type)
    {
        var number = TrailingNumber().Match(text);
        (m_lbName.Text, m_lbValue.Text) = (text[..^number.Length], number.Value);
        m_objFixed.SetActive(type == eOptionType.ExclusiveStat);
        m_imgMark.Color = m_lbValue.Color = type switch
        {
            eOptionType.ModifiableStat => Palette.Gold,
            eOptionType.ExclusiveStat => Palette.GradeSR,
            eOptionType.RelicStat => Palette.Info,
            _ => Palette.Text,
        };
    }

    [GeneratedRegex(@" [+-]?\d[\d.,]*\s?%?$")]
    private static partial Regex TrailingNumber();
}
