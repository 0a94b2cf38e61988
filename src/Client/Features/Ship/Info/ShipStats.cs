using static Veltrane.Model.ZVM_STAT_TYPE;

namespace Veltrane.Client;

static class ShipStats
{
    /// <summary>In the order in which screens list them.</summary>
    public static readonly ZVM_STAT_TYPE[] Shown = [NST_HP, NST_ATK, NST_DEF, NST_CRITICAL, NST_HIT, NST_EVADE];

    public static int Of(ZVMUnitData ship, ZVM_STAT_TYPE type) =>
        (int)MathF.Round(ZVMUnitStatManager.CalculateStat(type, ship, null), MidpointRounding.AwayFromZero);

    public static int PowerOf(ZVMUnitData ship) => ship.CalculateOperationPower(ZVCScenManager.CurrentUserData()?.m_InventoryData);

    /// <summary>The first row is the power's.</summary>
    public static void Compare(List<GrowthRow> rows, ZVMUnitData before, ZVMUnitData after)
    {
        rows[0].SetData(PowerOf(before), PowerOf(after));
        foreach (var (row, type) in rows.Skip(1).Zip(Shown))
        {
            row.SetData(Of(before, type), Of(after, type));
            row.GetComponent<ZVCComStatInfoToolTip>()?.SetType(type);
        }
    }
}
