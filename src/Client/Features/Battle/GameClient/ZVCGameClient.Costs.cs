/*
 * Works out what the player can still spend: the amount owned according to the runtime data, less
 * the costs of requests still unanswered. Deployments and tactical commands have separate holds
 * but draw on the same supply, while assists have a gauge and a hold of their own. HoldCost and
 * ReleaseCost are a pair for the same unit: both choose the gauge and work out the amount anew, so
 * leader and assist must not change between them if the hold is to come out even.
 */
namespace Veltrane.Client;

// Between a request and the host's answer its cost is on hold, so that the player cannot spend it twice.
public sealed partial class ZVCGameClient
{
    /// <summary>An assist takes the whole gauge, whatever the unit costs.</summary>
    const float AssistCost = MAX_RESPAWN_COST;

    readonly CostHolds m_dicRespawnCostHolder = new();
    readonly CostHolds m_dicRespawnCostHolderAssist = new();
    readonly CostHolds m_dicRespawnCostHolderTC = new();

    public void AddCostHolder(long unitUID, float fCost) => m_dicRespawnCostHolder.Add(unitUID, fCost);

    public void AddCostHolderAssist(long unitUID, float fCost) => m_dicRespawnCostHolderAssist.Add(unitUID, fCost);

    public void AddCostHolderTC(short TCID, float fCost) => m_dicRespawnCostHolderTC.Add(TCID, fCost);

    public void RemoveCostHolder(long unitUID, float fCost) => m_dicRespawnCostHolder.Release(unitUID, fCost);

    public void RemoveCostHolderAssist(long unitUID, float fCost) => m_dicRespawnCostHolderAssist.Release(unitUID, fCost);

    /// <summary>
    /// float.MaxValue is more than can be held and Release stops at 0, so the command's whole hold
    /// goes at once, however many requests built it up.
    /// </summary>
    public void RemoveCostHolderTC(short TCID) => m_dicRespawnCostHolderTC.Release(TCID, float.MaxValue);

    /// <summary>The supply that is left to spend.</summary>
    public float GetRespawnCostClient(ZVM_TEAM_TYPE teamType)
    {
        var owned = m_ZVMGameRuntimeData.GetMyRuntimeTeamData(teamType)?.m_fRespawnCost ?? 0;
        // With 8 owned, 3 held for units and 2 for commands, 3 are left. The floor of 0 matters
        // when the owned amount has already dropped while the hold still stands.
        return Math.Max(owned - m_dicRespawnCostHolder.Total - m_dicRespawnCostHolderTC.Total, 0);
    }

    public float GetRespawnCostAssistClient(ZVM_TEAM_TYPE teamType)
    {
        var owned = m_ZVMGameRuntimeData.GetMyRuntimeTeamData(teamType)?.m_fRespawnCostAssist ?? 0;
        return Math.Max(owned - m_dicRespawnCostHolderAssist.Total, 0);
    }

    public float GetMyRespawnCostClient() => GetRespawnCostClient(m_MyTeam);

    public float GetMyRespawnCostAssistClient() => GetRespawnCostAssistClient(m_MyTeam);

    void ResetCostHolders()
    {
        m_dicRespawnCostHolder.Clear();
        m_dicRespawnCostHolderAssist.Clear();
        m_dicRespawnCostHolderTC.Clear();
    }

    bool IsMyAssist(long unitUID) => GetMyTeamData()?.IsAssistUnit(unitUID) == true;

    /// <summary>
    /// Without team data this compares null with 0, which is false, so no assist counts as left.
    /// </summary>
    bool HasAssistLeft() => GetMyTeamData()?.m_DeckData.GetAutoRespawnIndexAssist() >= 0;

    int CostOf(ZVMUnitData unit)
    {
        // A leader who is fielded as the assist is not priced as leader.
        var isLeader = GetMyTeamData()?.m_LeaderUnitUID == unit.m_UnitUID && !IsMyAssist(unit.m_UnitUID);
        return GetRespawnCost(ZVMUnitManager.GetUnitStatTemplet(unit.m_UnitID), isLeader, m_MyTeam);
    }

    public bool CanAfford(ZVMUnitData unit) =>
        (IsMyAssist(unit.m_UnitUID) ? GetMyRespawnCostAssistClient() : GetMyRespawnCostClient()) >= CostOf(unit);

    void HoldCost(ZVMUnitData unit)
    {
        if (IsMyAssist(unit.m_UnitUID))
        {
            AddCostHolderAssist(unit.m_UnitUID, AssistCost);
            Hud.SetRespawnCostAssist();
        }
        else
        {
            AddCostHolder(unit.m_UnitUID, CostOf(unit));
            // The hold changes before the HUD is told, so a cost it reads at that moment already
            // takes the request into account.
            Hud.SetRespawnCost();
        }
    }

    void ReleaseCost(ZVMUnitData unit)
    {
        if (IsMyAssist(unit.m_UnitUID))
        {
            RemoveCostHolderAssist(unit.m_UnitUID, AssistCost);
            Hud.SetRespawnCostAssist();
        }
        else
        {
            RemoveCostHolder(unit.m_UnitUID, CostOf(unit));
            Hud.SetRespawnCost();
        }
    }

    /// <summary>The deployment is answered, one way or the other. The assist's card stays away after the last assist.</summary>
    void CompleteCard(long unitUID, bool isAssist)
    {
        // An ordinary card always returns. An assist's card returns only while the deck still has
        // a next assist, that is, an index of 0 or more.
        var returns = !isAssist || HasAssistLeft();
        Hud.UseCompleteDeckByUnitUID(unitUID, returns);
        if (isAssist)
        {
            Hud.UseCompleteDeckAssist(returns);
        }
    }

    void CompleteCommand(short TCID)
    {
        Hud.ReturnDeckByTacticalCommandID(TCID);
        // Needs no amount, unlike ReleaseCost, because the command's hold is dropped as a whole.
        RemoveCostHolderTC(TCID);
        Hud.SetRespawnCost();
    }
}
