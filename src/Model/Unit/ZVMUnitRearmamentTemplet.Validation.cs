/*
 * Checks a rearmament recipe after Join has looked up its three units, and adds each fault to
 * ZVMTempletError instead of stopping at the first. Validate goes from the recipe's own grade to
 * the line of units, then to the cost items, and last to whether both units may be rearmed at all.
 */
namespace Veltrane.Model;

public sealed partial class ZVMUnitRearmamentTemplet
{
    public void Validate()
    {
        // Both ends are allowed, 0 as well as RearmamentMaxGrade.
        if (RearmGrade < 0 || RearmGrade > ZVMCommonConst.RearmamentMaxGrade)
        {
            ZVMTempletError.Add($"[Rearmament] 재무장 등급이 비정상 m_RearmID:{rearmId}, m_RearmGrade:{RearmGrade}");
        }

        // Join looks up only the units; the cost items get their own join here.
        foreach (var item in rearmamentUseItems)
        {
            item.Join();
        }

        // What the join did not find is reported already.
        if (BaseUnitTemplet is not null && FromUnitTemplet is not null && ToUnitTemplet is not null)
        {
            ValidateLine(BaseUnitTemplet, FromUnitTemplet, ToUnitTemplet);
        }

        ValidateItems();
        // While the tag is closed, a recipe may name units that cannot be rearmed yet.
        if (!EnableByTag)
        {
            return;
        }

        // The pattern does not match null, so a unit that was not found is not reported a second
        // time.
        if (FromUnitTemplet is { CanRearmament: false })
        {
            ZVMTempletError.Add($"[Rearmament:{rearmId}] fromUnit에 사용 불가한 유닛 지정. fromUnitId:{rearmTargetUnitId}");
        }

        if (ToUnitTemplet is { CanRearmament: false })
        {
            ZVMTempletError.Add($"[Rearmament:{rearmId}] toUnit에 사용 불가한 유닛 지정. toUnit에Id:{rearmUnitId}");
        }
    }

    /// <summary>
    /// Needs the units' own Join to have run, because that sets BaseUnit; before it, BaseUnit is
    /// null and the first three checks would fail for correct rows too.
    /// </summary>
    void ValidateLine(ZVMUnitTempletBase baseUnit, ZVMUnitTempletBase from, ZVMUnitTempletBase to)
    {
        // The base of a line names itself as its base unit.
        if (baseUnit.BaseUnit != baseUnit)
        {
            ZVMTempletError.Add($"[RearmamentTemple:{rearmId}] {baseUnit.DebugName}는 baseUnit이 아닙니다.");
        }

        if (from.BaseUnit != baseUnit)
        {
            ZVMTempletError.Add(
                $"[RearmamentTemple:{rearmId}] rearmTargetUnitId의 baseUnit 정보가 일치하지 않음. baseUnitId:{baseUnitId} rearmTarget.BaseUnitId:{from.m_BaseUnitID}"
            );
        }

        if (to.BaseUnit != baseUnit)
        {
            ZVMTempletError.Add(
                $"[RearmamentTemple:{rearmId}] rearmUnitId baseUnit 정보가 일치하지 않음. baseUnitId:{baseUnitId} rearmUnit.BaseUnitId:{to.m_BaseUnitID}"
            );
        }

        // Compares the grades of the two units, not the recipe's RearmGrade: 0 to 1 passes, 0 to 2
        // or 1 to 1 is reported.
        if (to.m_RearmGrade != from.m_RearmGrade + 1)
        {
            ZVMTempletError.Add(
                $"[RearmamentTemple:{rearmId}] 대상 유닛들의 재무장 등급차이가 +1이 아님. rearmGrade:{from.m_RearmGrade} -> {to.m_RearmGrade}"
            );
        }
    }

    void ValidateItems()
    {
        var repeated = rearmamentUseItems.RepeatedIds();
        if (repeated.Length > 0)
        {
            ZVMTempletError.Add($"[Rearmament] 재료 아이템 중 중복되는 항목이 존재 rearmId:{rearmId} duplicateItemId:{repeated}");
        }

        // A recipe without a cost is an error, not a free one.
        if (rearmamentUseItems.Count == 0)
        {
            ZVMTempletError.Add($"[Rearmament] 재료 아이템 없음. rearmId:{rearmId}");
        }
    }
}
