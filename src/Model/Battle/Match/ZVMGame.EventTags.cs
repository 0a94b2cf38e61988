/*
 * Keeps named counters for a battle, builds each team's list of dungeon events and readies hyper
 * skills. The counters share one dictionary, which Init empties for a new battle; prefixes keep
 * the unit and deck death counts apart from plain tags. InitDungeonEventData reads
 * m_ZVMDungeonTemplet, so that must be set first, and it resolves each event's unit before listing
 * the event.
 */
namespace Veltrane.Model;

// What dungeon events count and remember, and what they do in every copy of the battle.
public partial class ZVMGame
{
    public List<ZVMDungeonEventData> m_listDungeonEventDataTeamA = [];
    public List<ZVMDungeonEventData> m_listDungeonEventDataTeamB = [];

    /// <summary>
    /// Ordinal comparison makes tags case-sensitive.
    /// </summary>
    readonly Dictionary<string, int> m_EventStatusTag = new(StringComparer.Ordinal);

    /// <summary>
    /// A tag not yet set counts as 0, so adding 2 and then 3 to a new one gives 5.
    /// </summary>
    public void AddEventTag(string tag, int value) => m_EventStatusTag[tag] = GetEventTag(tag) + value;

    public void SetEventTag(string tag, int value) => m_EventStatusTag[tag] = value;

    public int GetEventTag(string tag) => m_EventStatusTag.GetValueOrDefault(tag);

    public void AddDieUnitRespawnTag(string tag) => AddEventTag(UNIT_DIE_PREFIX + tag, 1);

    public int GetDieUnitRespawnTag(string tag) => GetEventTag(UNIT_DIE_PREFIX + tag);

    public void AddDieDeckRespawnTag(string tag) => AddEventTag(DECK_DIE_PREFIX + tag, 1);

    public int GetDieDeckRespawnTag(string tag) => GetEventTag(DECK_DIE_PREFIX + tag);

    /// <summary>All events of the dungeon, none of which has happened yet.</summary>
    public void InitDungeonEventData()
    {
        // Cleared before the dungeon check, so a repeated call adds no duplicates and a battle
        // without a dungeon keeps no old events.
        m_listDungeonEventDataTeamA.Clear();
        m_listDungeonEventDataTeamB.Clear();
        if (m_ZVMDungeonTemplet is not { } dungeon)
        {
            return;
        }

        Fill(m_listDungeonEventDataTeamA, dungeon.m_listDungeonEventTempletTeamA);
        Fill(m_listDungeonEventDataTeamB, dungeon.m_listDungeonEventTempletTeamB);

        void Fill(List<ZVMDungeonEventData> events, List<ZVMDungeonEventTemplet> templets)
        {
            foreach (var templet in templets)
            {
                var data = new ZVMDungeonEventData { m_DungeonEventTemplet = templet };
                ProcessEventDataCache(data);
                events.Add(data);
            }
        }
    }

    /// <summary>Looks up the unit that the event's condition names.</summary>
    public void ProcessEventDataCache(ZVMDungeonEventData cZVMDungeonEventData)
    {
        var templet = cZVMDungeonEventData.m_DungeonEventTemplet;
        // Only these four conditions have their first value looked up as a unit; for others the
        // cache stays untouched.
        if (
            templet.m_EventCondition
            is not (
                ZVM_EVENT_START_CONDITION_TYPE.UNIT_STATE_START
                or ZVM_EVENT_START_CONDITION_TYPE.UNIT_STATE_END
                or ZVM_EVENT_START_CONDITION_TYPE.TARGET_ALLY_UNIT_HP_RATE_LESS
                or ZVM_EVENT_START_CONDITION_TYPE.TARGET_ENEMY_UNIT_HP_RATE_LESS
            )
        )
        {
            return;
        }

        if (ZVMUnitManager.GetUnitTempletBase(templet.m_EventConditionValue1) is { } unit)
        {
            cZVMDungeonEventData.EventConditionCache1 = unit.m_UnitID;
            return;
        }

        // A unit that can't be found is reported as a fatal data error, with the dungeon and event
        // to look for.
        Log.ErrorAndExit(
            $"DungeonStrID {m_ZVMDungeonTemplet?.m_DungeonTempletBase.m_DungeonStrID}, EventCondition : {templet.m_EventCondition}, EventID {templet.m_EventID}, Unit Not Found"
        );
    }

    /// <summary>Readies the hyper skills of a unit. 0 stands for all units, including those that are yet to come.</summary>
    protected void FillHyperSkills(int unitID)
    {
        if (unitID != 0)
        {
            Fill(GetUnitByUnitID(unitID, bChain: true, bPool: true));
            return;
        }

        // Units on the field and in the pool are held apart, so 0 needs both loops.
        foreach (var unit in m_listZVMUnit)
        {
            Fill(unit);
        }

        foreach (var unit in m_dicZVMUnitPool.Values)
        {
            Fill(unit);
        }

        static void Fill(ZVMUnit? unit)
        {
            // The lookup by id may find no unit, and then nothing happens.
            if (unit?.m_UnitTemplet is not { } templet)
            {
                return;
            }

            foreach (var skill in templet.m_listHyperSkillStateData)
            {
                // A ratio of 0 leaves no cooldown to wait for.
                unit.SetStateCoolTime(skill.m_StateName, bMax: false, fRatio: 0);
            }
        }
    }
}
