namespace Veltrane.Model;

/// <summary>A contract that shows ten units, which the player may have drawn anew some times before taking them.</summary>
[SkipDerivedClassJoin]
public sealed class SelectableContractTemplet(ContractBaseData baseData) : ContractTempletBase(baseData)
{
    public int m_UnitPoolChangeCount;
    public string m_SelectableUnitPoolId = "";

    /// <summary>Null for one that is free.</summary>
    public MiscItemUnit? m_RequireItem;

    public static IReadOnlyCollection<SelectableContractTemplet> Values => ZVMTempletContainer<SelectableContractTemplet>.Values;

    /// <summary>Null only where the join has reported it.</summary>
    public SelectableUnitPoolTemplet? UnitPoolTemplet { get; private set; }

    public override bool IsClosingType => true;

    public static SelectableContractTemplet? Find(int key) => ZVMTempletContainer<SelectableContractTemplet>.Find(key);

    public static SelectableContractTemplet? LoadFromLua(ZVMLua lua)
    {
        if (ContractBaseData.Of(lua, "[SelectableContract]") is not { } tab)
        {
            return null;
        }

        var contract = new SelectableContractTemplet(tab);
        var complete =
            lua.GetData("m_UnitPoolChangeCount", ref contract.m_UnitPoolChangeCount)
            & lua.GetData("m_SelectableUnitPoolId", ref contract.m_SelectableUnitPoolId);
        lua.Expect(complete, $"{contract.DebugName} loading failed. id:{contract.Key}");
        if (lua.GetData("m_RequireItemID", out int itemId, -1))
        {
            contract.m_RequireItem = new(itemId, lua.GetInt32("m_RequireItemValue", -1));
        }

        return contract;
    }

    public override HashSet<int> GetPriceItemIDSet() => m_RequireItem is null ? [] : [m_RequireItem.ItemId];

    /// <summary>This kind has no opening condition: that of its tab row is not looked up.</summary>
    public override void Join()
    {
        m_RequireItem?.Join();
        UnitPoolTemplet = ZVMTempletContainer<SelectableUnitPoolTemplet>.Find(m_SelectableUnitPoolId);
        ZVMTempletError.Require(UnitPoolTemplet is not null, $"{DebugName} invalid unit pool id:{m_SelectableUnitPoolId}");
    }

    public override void Validate() { }
}
