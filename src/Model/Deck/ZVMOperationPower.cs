namespace Veltrane.Model;

/// <summary>The one number by which decks are ranked and compared.</summary>
public static class ZVMOperationPower
{
    public static int Calculate(
        ZVMUnitData? ship,
        IEnumerable<ZVMUnitData?> units,
        long leaderUnitUID,
        ZVMInventoryData? invenData,
        bool bPVP,
        Dictionary<int, ZVMBanData>? dicZVMBanData,
        Dictionary<int, ZVMUnitUpData>? dicZVMUpData,
        int operatorPower
    )
    {
        var unitPower = 0;
        var cost = 0;
        var count = 0;
        foreach (var unit in units.OfType<ZVMUnitData>())
        {
            count++;
            unitPower += unit.CalculateOperationPower(invenData);
            cost +=
                ZVMUnitManager
                    .GetUnitStatTemplet(unit.m_UnitID)
                    ?.GetRespawnCost(bPVP, unit.m_UnitUID == leaderUnitUID, dicZVMBanData, dicZVMUpData)
                ?? 0;
        }

        var shipPower = ship?.CalculateOperationPower(null) ?? 0;
        return Calculate(operatorPower + shipPower + unitPower, unitPower, cost, count);
    }

    /// <summary>
    /// For each point that the average deploy cost lies below 3 a deck gains 1.3 % of its units' power; above 3 it loses as much.
    /// </summary>
    public static int Calculate(int totalOperationPower, int totalUnitOperationPower, int totalSummonCost, int unitCount) =>
        unitCount == 0
            ? totalOperationPower
            : (int)(totalOperationPower + ((3 - ((float)totalSummonCost / unitCount)) * 0.013f * totalUnitOperationPower));
}
