namespace Veltrane.Client;

/// <summary>A figure before and after a change, and the difference in green or red.</summary>
public sealed class StatComparison : Component
{
    static readonly Color Gain = Palette.Good;
    static readonly Color Loss = Palette.HarmText;

    public Label Before = null!;
    public Label After = null!;
    public Label Compare = null!;

    public void Show(int before, int after) =>
        Show($"{before:N0}", $"{after:N0}", after - before, $"<size=20>{(after > before ? "▲" : "▼")}</size>{Math.Abs(after - before):N0}");

    /// <summary>Compares one of an operator's stats, which are shares.</summary>
    public void Show(ZVMOperator before, ZVMOperator after, ZVM_STAT_TYPE type)
    {
        var change = ZVCOperatorUtil.GetStateValue(after, type) - ZVCOperatorUtil.GetStateValue(before, type);
        var key = change < 0 ? "SI_PF_OPERATOR_POPUP_CHANGE_STAT_MINUS_DESC_01" : "SI_PF_OPERATOR_POPUP_CHANGE_STAT_PLUS_DESC_01";
        Show(
            ZVCOperatorUtil.GetStatPercentageString(before, type),
            ZVCOperatorUtil.GetStatPercentageString(after, type),
            Math.Sign(change),
            ZVCStringTable.GetString(key, ZVCOperatorUtil.GetStatPercentageString(Math.Abs(change)))
        );
    }

    void Show(string before, string after, int direction, string difference)
    {
        (Before.Text, After.Text) = (before, after);
        (Compare.Text, Compare.Color) = (direction == 0 ? "" : difference, direction > 0 ? Gain : Loss);
    }
}
