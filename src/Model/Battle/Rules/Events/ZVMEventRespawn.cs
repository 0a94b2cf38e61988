namespace Veltrane.Model;

/// <summary>Summons units.</summary>
[TableRecord]
public sealed partial class ZVMEventRespawn : ZVMOneTimeEvent, IZVMUnitStateEvent
{
    public string m_UnitStrID = "";

    /// <summary>Along the summoner's facing.</summary>
    public float m_fOffsetX;

    /// <summary>Summons where the player aimed the ship's skill.</summary>
    public bool m_bShipSkillPos;

    /// <summary>The summoned unit has its summoner's level, otherwise level 1.</summary>
    public bool m_bUseMasterLevel = true;

    /// <summary>Levels added for each level of the summoner's skill. A number, whatever the name says.</summary>
    public byte m_bUsePerSkillLevel;

    public bool m_bUseMasterData;

    /// <summary>How many of this event's summons can stand in the battle at once.</summary>
    public byte m_MaxCount = 1;

    /// <summary>When all of them do, one is summoned anew instead of none.</summary>
    public bool m_bMaxCountReRespawn;

    /// <summary>Share of its full HP that a summon costs the summoner.</summary>
    public float m_ReduceHPRate;

    public string m_RespawnState = "";

    /// <summary>The summoned unit's skin by that of its summoner.</summary>
    [NotRead]
    public Dictionary<int, int>? m_dicSummonSkin;

    public bool LoadFromLUA(ZVMLua cZVMLua)
    {
        LoadFields(cZVMLua);
        SummonSkins.Read(cZVMLua, ref m_dicSummonSkin);
        return true;
    }

    /// <summary>Reports a summon of nobody, and master skills in the summoned unit's battle file that the summoner lacks.</summary>
    public void ValidateSummon(ZVMUnitTempletBase summoner)
    {
        if (summoner.m_bMonster)
        {
            return;
        }

        if (m_UnitStrID.Length == 0)
        {
            ZVMTempletError.Add($"[EventCondition] {summoner.DebugName} 유닛의 {nameof(ZVMEventRespawn)}의 m_UnitStrID가 비어있습니다.");
            return;
        }

        if (ZVMUnitManager.m_dicZVMUnitTempletStrID.GetValueOrDefault(m_UnitStrID) is not { m_UnitTempletBase: { } summonedBase } summoned)
        {
            ZVMTempletError.Add(
                $"[EventCondition] {summoner.DebugName} 유닛의 {nameof(ZVMEventRespawn)}에있는 유닛아이디 ({m_UnitStrID})가 잘못되었습니다."
            );
            return;
        }

        if (summonedBase.m_bMonster)
        {
            return;
        }

        foreach (var owner in summoned.GetConditionOwners())
        {
            owner.ValidateMasterSkillId(summoner, summonedBase);
        }
    }
}
