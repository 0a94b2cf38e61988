/*
 * Fills one row of the change popup with a stat's name, its total and its signed difference.
 */
namespace Veltrane.Client;

public sealed class ZVCPopupEquipChangeStatSlot : Component
{
    public Label m_lbName = null!;
    public Label m_lbValue = null!;
    public Label m_lbChangeValue = null!;

    public void SetData(EquipStatChange stat)
    {
        m_lbName.Text = ZVCUtilString.GetStatShortName(stat.Type, stat.IsReversed);
        // A percent stat holds a fraction: 0.125 reads "12.5%". Others are rounded to whole
        // numbers.
        m_lbValue.Text = stat.IsPercent ? $"{ZVCUtilString.ThreeDecimals(stat.Total):0.0%}" : $"{stat.Total:0}";
        // The three formats are for plus, minus and zero: 12 gives "+12", -12 gives "-12", and 0
        // gives no number.
        var change = stat.IsPercent ? $"{ZVCUtilString.ThreeDecimals(stat.Change):+0.#%;-0.#%;''}" : $"{stat.Change:+#;-#;''}";
        m_lbChangeValue.Text = $"<size=20>{(stat.Change > 0 ? "▲" : "▼")}</size>{change}";
        m_lbChangeValue.Color = stat.Change > 0 ? Palette.Good : Palette.Harm;
    }
}
