/*
 * Deploys units for teams whose automatic play is on. ProcecssRespawnCost settles the switch of
 * each team, then tries one card from the deck and one assist unit. The deck data keeps a separate
 * index for each: the deck index goes round in a circle, while the assist index runs forward once
 * and ends at -1. CanComeFrom decides whether a slot is ready, both for the attempt itself and for
 * the search for the next slot.
 */
namespace Veltrane.Model;

// Deployments that a team makes by itself.
public abstract partial class ZVMGameServerHost
{
    public override void ProcecssRespawnCost()
    {
        base.ProcecssRespawnCost();
        var (game, teamA, teamB) = (
            m_ZVMGameData!,
            m_ZVMGameRuntimeData.m_ZVMGameRuntimeTeamDataA,
            m_ZVMGameRuntimeData.m_ZVMGameRuntimeTeamDataB
        );
        // The switch is forced again on each call, so a setting made in between does not last in
        // such a dungeon. Without a dungeon templet team A keeps its choice.
        if (m_ZVMDungeonTemplet is { m_bCanUseAuto: false })
        {
            teamA.m_bAutoRespawn = false;
        }
        // A dungeon has no player who could deploy its units.
        if (!game.IsPVP())
        {
            teamB.m_bAutoRespawn = true;
        }

        Deploy(game.m_ZVMGameTeamDataA, teamA);
        Deploy(game.m_ZVMGameTeamDataB, teamB);

        void Deploy(ZVMGameTeamData team, ZVMGameRuntimeTeamData runtime)
        {
            if (!runtime.m_bAutoRespawn)
            {
                return;
            }

            ProcessAutoRespawn(team, runtime);
            ProcessAutoRespawnAssist(team, runtime);
        }
    }

    /// <summary>The next slot whose unit could come; the same one when there is none.</summary>
    public int GetNextAutoRespawnIndex(ZVMGameTeamData cZVMGameTeamData)
    {
        IsThreadSafe();
        var deck = cZVMGameTeamData.m_DeckData;
        var count = deck.GetListUnitDeckCount();
        for (var i = 0; i < count; i++)
        {
            // The step comes before the test, so the current slot is tried last. With four slots
            // and index 3 the order is 0, 1, 2, 3, which ends where it began if none is ready. An
            // empty deck skips the loop and so avoids a remainder by zero.
            deck.SetAutoRespawnIndex((deck.GetAutoRespawnIndex() + 1) % count);
            if (CanComeFrom(cZVMGameTeamData, deck.GetAutoRespawnIndex()))
            {
                break;
            }
        }

        return deck.GetAutoRespawnIndex();
    }

    /// <summary>The next assist unit. Each comes once; -1 after the last.</summary>
    public int GetNextAutoRespawnIndexAssist(ZVMGameTeamData cZVMGameTeamData)
    {
        IsThreadSafe();
        var deck = cZVMGameTeamData.m_DeckData;
        var (units, index) = (cZVMGameTeamData.m_listAssistUnitData, deck.GetAutoRespawnIndexAssist());
        // An index of -1 means the units are used up. Without this exit the step below would turn
        // -1 into 0 and start over.
        if (units.Count == 0 || index == -1)
        {
            return index;
        }

        do
        {
            // Entries with id 0 are passed over. With three units, index 0 and an empty second
            // entry, this call gives 2 and the next gives -1.
            index = index + 1 < units.Count ? index + 1 : -1;
        } while (index != -1 && units[index].m_UnitUID == 0);
        deck.SetAutoRespawnIndexAssist(index);
        return index;
    }

    protected void ProcessAutoRespawn(ZVMGameTeamData cZVMGameTeamData, ZVMGameRuntimeTeamData cZVMGameRuntimeTeamData)
    {
        IsThreadSafe();
        var deck = cZVMGameTeamData.m_DeckData;
        // The limit on units fighting at once holds for team A only. A deck without slots must
        // stop here, before a slot is read.
        if (!IsInPlay || deck.GetListUnitDeckCount() == 0 || (IsATeam(cZVMGameTeamData.m_eZVM_TEAM_TYPE) && IsFieldFull))
        {
            return;
        }

        var index = deck.GetAutoRespawnIndex();
        if (CanComeFrom(cZVMGameTeamData, index))
        {
            // NotSet as the position leaves the choice of x to the code that handles the
            // deployment.
            RespawnUnit(false, 0, cZVMGameTeamData, cZVMGameRuntimeTeamData, deck.GetListUnitDeck(index), NotSet, bAutoRespawn: true);
        }
        else
        {
            // A slot that is not ready only moves the index in this call; the unit found is tried
            // in the next call at the earliest.
            GetNextAutoRespawnIndex(cZVMGameTeamData);
        }
    }

    protected void ProcessAutoRespawnAssist(ZVMGameTeamData cZVMGameTeamData, ZVMGameRuntimeTeamData cZVMGameRuntimeTeamData)
    {
        IsThreadSafe();
        var index = cZVMGameTeamData.m_DeckData.GetAutoRespawnIndexAssist();
        // The assist unit also needs a real id and no living body. If it is not ready the index
        // stays, so the same unit is tried again.
        if (
            IsInPlay
            && index >= 0
            && cZVMGameTeamData.GetAssistUnitDataByIndex(index) is { m_UnitUID: not 0 } unit
            && IsGameUnitAllDie(unit.m_UnitUID)
        )
        {
            RespawnUnit(false, 0, cZVMGameTeamData, cZVMGameRuntimeTeamData, unit.m_UnitUID, NotSet, bAutoRespawn: true);
        }
    }

    /// <summary>The dungeon lets only so many of team A's units fight at a time.</summary>
    bool IsFieldFull =>
        m_ZVMDungeonTemplet is { m_DungeonTempletBase.m_RespawnCountMaxSameTime: > 0 and var most } && GetLiveUnitCountTeamA() >= most;

    /// <summary>
    /// An empty slot finds no unit and fails. A unit with any body still alive fails too, before
    /// its respawn rules are asked.
    /// </summary>
    bool CanComeFrom(ZVMGameTeamData team, int slot) =>
        team.GetUnitDataByUnitUID(team.m_DeckData.GetListUnitDeck(slot)) is { } unit
        && IsGameUnitAllDie(unit.m_UnitUID)
        && CheckRespawnable(unit, team.m_eZVM_TEAM_TYPE, m_ZVMGameRuntimeData.GetGamePlayTime());
}
