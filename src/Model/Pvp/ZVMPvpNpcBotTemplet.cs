/*
 * Turns table rows into bot opponents, each with a ship and eight units. LoadFromLUA reads a row
 * into dummy units, Join builds the usable unit data from them, and Validate reports ids without a
 * templet. MakeGroup sorts the bots in the container by tier, so it must run after they are
 * loaded, and again after a reload, because Drop empties the groups.
 */
using static Veltrane.Model.ZVMTempletError;

namespace Veltrane.Model;

/// <summary>An opponent of the asynchronous mode who is no player. Only a server that offers them loads these.</summary>
public sealed class ZVMPvpNpcBotTemplet : IZVMTemplet
{
    const int UnitCount = 8;

    static Dictionary<int, List<ZVMPvpNpcBotTemplet>> NpcBotGroups = [];

    public int m_Idx;
    public string m_OpenTag = "";
    public int m_Tier;
    public int m_GainBaseScore;
    public string m_Name = "";
    public string m_UnlockReqType = "";
    public int m_UnlockReqValue;
    public int m_AccountLevel;

    readonly ZVMDummyUnitData m_ShipData = new();
    /// <summary>
    /// Each slot needs its own object from the start, since ReadUnits writes straight into their
    /// fields.
    /// </summary>
    readonly ZVMDummyUnitData[] m_UnitData = [.. Enumerable.Range(0, UnitCount).Select(static _ => new ZVMDummyUnitData())];

    /// <summary>By tier.</summary>
    public static IReadOnlyDictionary<int, List<ZVMPvpNpcBotTemplet>> Groups => NpcBotGroups;

    public int Key => m_Idx;
    /// <summary>
    /// Null until Join has run, just as UnitData is empty.
    /// </summary>
    public ZVMUnitData? ShipData { get; private set; }
    public IReadOnlyList<ZVMUnitData> UnitData { get; private set; } = [];

    public static ZVMPvpNpcBotTemplet? Find(int index) => ZVMTempletContainer<ZVMPvpNpcBotTemplet>.Find(index);

    public static ZVMPvpNpcBotTemplet? LoadFromLUA(ZVMLua lua)
    {
        var row = new ZVMPvpNpcBotTemplet();
        // A row outside the current contents version is skipped with null before its columns are
        // read. The single & makes ReadUnits run even if Read has found a column missing.
        return ZVMContentsVersionManager.CheckContentsVersion(lua) ? lua.Whole(row.Read(lua) & row.ReadUnits(lua), row) : null;
    }

    /// <summary>
    /// Replaces the whole dictionary. Bots of tiers 1, 1 and 3 give key 1 with two bots and key 3
    /// with one; tier 2 has no key, so look tiers up with TryGetValue.
    /// </summary>
    public static void MakeGroup() =>
        NpcBotGroups = ZVMTempletContainer<ZVMPvpNpcBotTemplet>
            .Values.GroupBy(static bot => bot.m_Tier)
            .ToDictionary(static tier => tier.Key, Enumerable.ToList);

    public void Join()
    {
        ShipData = m_ShipData.ToUnitData(NpcUid.Get());
        // The list is built at once, so NpcUid.Get runs once per unit here and not again when
        // UnitData is read.
        UnitData = [.. m_UnitData.Select(static unit => unit.ToUnitData(NpcUid.Get()))];
    }

    /// <summary>
    /// Looks at the ids as read from the table, so the result does not depend on Join.
    /// </summary>
    public void Validate()
    {
        Require(m_GainBaseScore >= 0, $"[ZVMPvpNpcBot] Invalid GainBaseScore idx:{m_Idx} score:{m_GainBaseScore}");
        Require(
            ZVMUnitTempletBase.Find(m_ShipData.UnitId) is not null,
            $"[ZVMPvpNpcBot] Invalid ship idx:{m_Idx} unitId:{m_ShipData.UnitId}"
        );
        foreach (var unit in m_UnitData)
        {
            Require(ZVMUnitTempletBase.Find(unit.UnitId) is not null, $"[ZVMPvpNpcBot] Invalid unit idx:{m_Idx} unitId:{unit.UnitId}");
        }
    }

    [DropsTables]
    static void Drop() => NpcBotGroups = [];

    bool Read(ZVMLua lua) =>
        lua.GetData("INDEX", ref m_Idx)
        & lua.GetData("m_OpenTag", ref m_OpenTag)
        & lua.GetData("TIER", ref m_Tier)
        & lua.GetData("m_GainBaseScore", ref m_GainBaseScore)
        & lua.GetData("NAME", ref m_Name)
        & lua.GetData("m_UnlockReqType", ref m_UnlockReqType)
        & lua.GetData("m_UnlockReqValue", ref m_UnlockReqValue)
        & lua.GetData("ACCOUNT_LEVEL", ref m_AccountLevel)
        & lua.GetData("SLOT_UNIT_ID_SHIP", ref m_ShipData.UnitId)
        & lua.GetData("SLOT_UNIT_LEVEL_SHIP", ref m_ShipData.UnitLevel);

    /// <summary>
    /// Slots count from 0 and columns from 1: slot 0 reads SLOT_UNIT_ID_1 and slot 7 reads
    /// SLOT_UNIT_ID_8. All stops after the first slot that lacks a column.
    /// </summary>
    bool ReadUnits(ZVMLua lua) =>
        m_UnitData
            .Index()
            .All(slot =>
                lua.GetData($"SLOT_UNIT_ID_{slot.Index + 1}", ref slot.Item.UnitId)
                & lua.GetData($"SLOT_UNIT_LEVEL_{slot.Index + 1}", ref slot.Item.UnitLevel)
                & lua.GetData($"SLOT_UNIT_LIMIT_{slot.Index + 1}", ref slot.Item.LimitBreakLevel)
            );
}
