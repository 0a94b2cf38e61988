namespace Veltrane.Model;

public sealed partial class ZVMDummyDeckData
{
    public float CalculateSummonCost() => CalculateAvgSummonCost(null, null);

    /// <summary>0 without a unit.</summary>
    public float CalculateAvgSummonCost(Dictionary<int, ZVMBanData>? dicZVMBanData, Dictionary<int, ZVMUnitUpData>? dicZVMUpData)
    {
        var cost = 0;
        var count = 0;
        for (var slot = 0; slot < List.Length; slot++)
        {
            if (List[slot] is not { } unit)
            {
                continue;
            }

            count++;
            cost += ZVMUnitManager.GetUnitStatTemplet(unit.UnitId)?.GetRespawnCost(slot == LeaderIndex, dicZVMBanData, dicZVMUpData) ?? 0;
        }

        return count == 0 ? 0 : (float)cost / count;
    }

    public int CalculateOperationPower()
    {
        var (power, count) = UnitPower();
        if (CreateShip(-1) is { } ship)
        {
            power += ship.CalculateOperationPower(null);
            count++;
        }

        return count == 0 ? 0 : (int)AveragePower(power, count);
    }

    /// <summary>The ship's place always counts, and a deck that is not full is scaled down by eighths.</summary>
    public int CalculateOperationPowerForPrivatePvp()
    {
        var (power, count) = UnitPower();
        power += CreateShip(-1)?.CalculateOperationPower(null) ?? 0;
        return count == 0 ? 0 : (int)(count * 0.125f * AveragePower(power, count + 1));
    }

    /// <summary>By the measure of a player's own decks, to stand beside one. Equipment is not known.</summary>
    public int CalculateArmyPower()
    {
        var units = List.Select(static (unit, place) => unit?.ToUnitData(place + 1)).ToList();
        var helper = operatorUnit is { UnitId: > 0 } one
            ? ZVMDungeonManager.MakeOperatorDataFromID(one.UnitId, -1, one.UnitLevel, subSkillID: 0)
            : null;
        return ZVMOperationPower.Calculate(
            CreateShip(-1),
            units,
            LeaderIndex + 1,
            null,
            bPVP: false,
            null,
            null,
            helper?.CalculateOperatorOperationPower() ?? 0
        );
    }

    (int Power, int Count) UnitPower()
    {
        var units = List.OfType<ZVMDummyUnitData>().Select(unit => unit.ToUnitData(-1)).ToList();
        return (units.Sum(unit => unit.CalculateOperationPower(null)), units.Count);
    }

    // A deck whose units cost 3 on average shows its plain average; each point below adds a tenth. The last quotient is a whole number.
    float AveragePower(int power, int count) => ((3 - CalculateSummonCost()) * power / count / 10) + (power / count);
}
