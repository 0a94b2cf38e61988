/*
 * Reads a recruitment row that names grade odds and a unit pool by id, and ties the three
 * together. LoadFromLua keeps the bare ids, Join turns them into templets, and
 * ValidateMiscContract checks them against one another. Join finds the pool but does not join it,
 * so the pool's own Join must run before the check: until then the pool has no units, and a grade
 * with a rate is reported as empty.
 */
namespace Veltrane.Model;

/// <summary>The recruitment that a contract item carries.</summary>
public sealed class MiscContractTemplet : IZVMTemplet
{
    /// <summary>Drawn at each use.</summary>
    public int m_UnitCount;

    public int m_RandomGradeId;
    public int m_UnitPoolId;

    public static IReadOnlyCollection<MiscContractTemplet> Values => ZVMTempletContainer<MiscContractTemplet>.Values;

    public int Key { get; init; }

    /// <summary>Null only where the join has reported it.</summary>
    public RandomGradeTempletV2? RandomGradeTemplet { get; private set; }

    /// <inheritdoc cref="RandomGradeTemplet"/>
    public RandomUnitPoolTempletV2? UnitPoolTemplet { get; private set; }

    public static MiscContractTemplet? Find(int key) => ZVMTempletContainer<MiscContractTemplet>.Find(key);

    public static MiscContractTemplet? LoadFromLua(ZVMLua lua)
    {
        if (!ZVMContentsVersionManager.CheckContentsVersion(lua))
        {
            return null;
        }

        lua.Expect(lua.GetData("m_ContractID", out int id, -1), "[Contract] m_ContractID column loading failed.");
        var contract = new MiscContractTemplet { Key = id, m_UnitCount = lua.GetInt32("m_UnitCount", 0) };
        // The single & reads both columns even when the first is missing.
        lua.Expect(
            lua.GetData("m_RandomGradeID", ref contract.m_RandomGradeId) & lua.GetData("m_UnitPoolID", ref contract.m_UnitPoolId),
            $"[{id}] templet loading failed."
        );
        return contract;
    }

    public void Join()
    {
        if ((RandomGradeTemplet = RandomGradeTempletV2.Find(m_RandomGradeId)) is null)
        {
            Log.ErrorAndExit($"[Contract] invalid randomGrade id:{m_RandomGradeId}");
        }

        if ((UnitPoolTemplet = RandomUnitPoolTempletV2.Find(m_UnitPoolId)) is null)
        {
            Log.ErrorAndExit($"[Contract] invalid UnitPool id:{m_UnitPoolId}");
        }
    }

    /// <summary>Run by its item's check and at sign-in. Works out the units' final rates too.</summary>
    public void ValidateMiscContract()
    {
        ZVMTempletError.Require(m_UnitCount >= 1, $"MiscContract[{Key}] 유효하지 않은 유닛 수. m_UnitCount:{m_UnitCount}");
        // Join has reported a missing pool or missing odds by now, so the check stops without a
        // second error.
        if (UnitPoolTemplet is not { } pool || RandomGradeTemplet is not { } grades)
        {
            return;
        }

        // This also writes FinalRatePercent: with a grade rate of 3% and a ratio of 1 in a total
        // of 4, a unit gets 0.75%.
        pool.ValidateRates(grades, $"MiscContract[{Key}]", $"gradePoolId:{m_RandomGradeId} unitPoolId:{m_UnitPoolId}");
        foreach (var unit in pool.UnitTemplets.Select(static unit => unit.UnitTemplet).Where(static unit => !unit.IsUnitStyleType()))
        {
            ZVMTempletError.Add($"잘못된 유닛 풀 정보. unitType:{unit.m_ZVM_UNIT_TYPE} unitId:{unit.m_UnitID}");
        }
    }
}
