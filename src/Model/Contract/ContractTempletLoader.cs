using static Veltrane.Model.TableFiles;

namespace Veltrane.Model;

/// <summary>All tables of recruitment, as one.</summary>
public static class ContractTempletLoader
{
    public static void Load()
    {
        Drop();

        // A contract takes its tab row while it is read.
        Rows(ContractBaseData.LoadFromLua, "LUA_CONTRACT_TAB_TABLE", "CONTRACT_TAB", textKey: static row => row.m_ContractStrID);
        Rows(ContractTempletV2.LoadFromLua, "LUA_CONTRACT", "CONTRACT", textKey: static row => row.ContractStrID);
        Rows(
            SelectableContractTemplet.LoadFromLua,
            "LUA_SELECTABLE_CONTRACT",
            "SELECTABLE_CONTRACT",
            textKey: static row => row.ContractStrID
        );
        Rows(MiscContractTemplet.LoadFromLua, "LUA_MISC_CONTRACT", "MISC_CONTRACT");
        ZVMTempletContainer<ContractTempletBase>.AddRange(
            [.. ContractTempletV2.Values, .. SelectableContractTemplet.Values],
            static row => row.ContractStrID
        );
        Rows(RandomGradeTempletV2.LoadFromLua, "LUA_RANDOM_GRADE_TABLE", "RANDOM_GRADE", textKey: static row => row.StringId);
        RandomUnitPoolTempletV2.LoadFile();
        SelectableUnitPoolTemplet.LoadFile();
    }

    /// <summary>After the open tags have changed: the shared pools first, since contracts copy them.</summary>
    public static void RecalculatePools()
    {
        foreach (var pool in ZVMTempletContainer<RandomUnitPoolTempletV2>.Values)
        {
            pool.RecalculateUnitTemplets();
        }

        foreach (var contract in ContractTempletV2.Values)
        {
            contract.RecalculateIntrusivePool();
        }
    }

    /// <summary>At sign-in, when tags and intervals are known. This also works out the rates that screens show.</summary>
    public static void Validate()
    {
        foreach (var contract in ContractTempletV2.Values)
        {
            contract.Validate();
        }

        foreach (var contract in MiscContractTemplet.Values)
        {
            contract.ValidateMiscContract();
        }
    }

    /// <summary>The containers that are filled row by row, and those that the passes over all tables leave out.</summary>
    [DropsTables]
    public static void Drop()
    {
        ZVMTempletContainer<ContractTempletV2>.Drop();
        ZVMTempletContainer<SelectableContractTemplet>.Drop();
        ZVMTempletContainer<ContractTempletBase>.Drop();
        ZVMTempletContainer<BonusGroupTemplet>.Drop();
    }
}
