namespace Veltrane.Client;

public static class OperatorStats
{
    /// <summary>What an operator lends the ship, in the order in which screens list it.</summary>
    public static readonly ZVM_STAT_TYPE[] Shown =
    [
        ZVM_STAT_TYPE.NST_HP,
        ZVM_STAT_TYPE.NST_ATK,
        ZVM_STAT_TYPE.NST_DEF,
        ZVM_STAT_TYPE.NST_SKILL_COOL_TIME_REDUCE_RATE,
    ];

    public static void Write(List<Label> labels, ZVMOperator operatorData)
    {
        foreach (var (label, type) in labels.Zip(Shown))
        {
            label.Text = ZVCOperatorUtil.GetStatPercentageString(operatorData, type);
        }
    }

    public static void Compare(List<StatComparison> rows, ZVMOperator before, ZVMOperator after)
    {
        foreach (var (row, type) in rows.Zip(Shown))
        {
            row.Show(before, after, type);
        }
    }
}
