/*
 * Sets up a small battle in which units act on their own, without a server around them. The
 * constructor writes the base battle file and puts the game into play; Add then registers a unit's
 * tables, loads it and places it on the lane; Run advances the whole lane in fixed steps. Added
 * units inherit the base states, so a test writes just what differs. Some tables live in static
 * containers, which is why Dispose must be called.
 */
namespace Veltrane.Model.Tests;

/// <summary>
/// A lane from -1000 to 1000 with units on it, whose battle files are written into the test. They decide for
/// themselves, as the authority's do.
/// </summary>
sealed class UnitField : IDisposable
{
    /// <summary>
    /// The states share the animation SECOND, so a pass through one that does not loop takes one
    /// second.
    /// </summary>
    const string BaseStates = """
        m_TargetNearRange=100, m_SeeRange=5000, m_SeeRangeMax=5000, m_SpeedRun=200,
        m_dicZVMUnitState={
            {m_StateName='USN_START', m_ZVM_UNIT_STATE_TYPE='NUST_START', m_AnimName='SECOND', m_AnimEndChangeState='USN_ASTAND'},
            {m_StateName='USN_ASTAND', m_ZVM_UNIT_STATE_TYPE='NUST_ASTAND', m_AnimName='SECOND', m_bAnimLoop=true},
            {m_StateName='USN_RUN', m_ZVM_UNIT_STATE_TYPE='NUST_MOVE', m_AnimName='SECOND', m_bAnimLoop=true, m_bRun=true},
            {m_StateName='USN_DAMAGE_DOWN', m_ZVM_UNIT_STATE_TYPE='NUST_DIE', m_AnimName='SECOND'},
            {m_StateName='USN_DAMAGE_STUN', m_ZVM_UNIT_STATE_TYPE='NUST_DAMAGE', m_AnimName='SECOND', m_bAnimLoop=true, m_bStunState=true},
        }
        """;

    /// <summary>
    /// Far above the IDs that Add counts up from 1, so the base does not collide with a unit.
    /// </summary>
    const int BaseID = 10000;

    /// <summary>
    /// One number serves as unit ID, unit UID and game unit UID, so the first unit added is 1 in
    /// all three.
    /// </summary>
    short lastUID;

    public UnitField()
    {
        // Gives SECOND its length of 1, on which the timing in the tests rests.
        ZVMAnimDataManager.GetBundleData.GetBundleData("").m_dicObjectAnim[""] = new() { m_dicAnimTime = { ["SECOND"] = 1 } };
        WrittenTables.AddUnit(BaseID, "BASE");
        Tables["BASE"] = $"ZVMUnitTemplet = {{ {BaseStates} }}";
        Game.m_ZVMGameRuntimeData.m_ZVM_GAME_STATE = ZVM_GAME_STATE.NGS_PLAY;
    }

    public WrittenTables Tables { get; } = new();

    public LaneGame Game { get; } =
        new()
        {
            m_ObjectPool = new(),
            m_ZVMGameData = new() { m_ZVM_GAME_TYPE = ZVM_GAME_TYPE.NGT_DUNGEON, m_TeamASupply = 1 },
            m_ZVMMapTemplet = new()
            {
                m_fMinX = -1000,
                m_fMaxX = 1000,
                m_fMinZ = -100,
                m_fMaxZ = 100,
            },
        };

    /// <summary>With the states of the base file and what the columns say. A and B face each other.</summary>
    public ZVMUnit Add(string columns, float x, ZVM_TEAM_TYPE team = ZVM_TEAM_TYPE.NTT_A1, float hp = 100, ZVMUnitTempletBase? kind = null)
    {
        var uid = ++lastUID;
        kind ??= new();
        // The kind passed in is changed and registered, so a caller must give each unit its own.
        kind.m_UnitID = uid;
        kind.m_UnitStrID = kind.m_UnitTempletFileName = $"UNIT{uid}";
        if (kind.m_ZVM_UNIT_TYPE == ZVM_UNIT_TYPE.NUT_INVALID)
        {
            kind.m_ZVM_UNIT_TYPE = ZVM_UNIT_TYPE.NUT_NORMAL;
        }

        // A kind that names no search gets the nearest enemy; one that a test has chosen stays.
        if (kind.m_ZVM_FIND_TARGET_TYPE == ZVM_FIND_TARGET_TYPE.NFTT_INVALID)
        {
            kind.m_ZVM_FIND_TARGET_TYPE = ZVM_FIND_TARGET_TYPE.NFTT_NEAR_ENEMY;
        }

        ZVMTempletContainer<ZVMUnitTempletBase>.Add(kind, one => one.m_UnitStrID);
        var stats = new ZVMUnitStatTemplet { m_UnitID = uid };
        stats.m_StatData.SetStatBase(ZVM_STAT_TYPE.NST_HP, hp);
        ZVMTempletContainer<ZVMUnitStatTemplet>.SetForTest(uid, stats);
        // The kind, the stats and this text have to be in place before LoadUnit below looks them
        // up.
        Tables[kind.m_UnitStrID] = $"ZVMUnitTemplet = {{ BASE_UNIT_STR_ID='BASE', {columns} }}";

        var unit = new ZVMUnit { m_ZVM_UNIT_CLASS_TYPE = ZVM_UNIT_CLASS_TYPE.NCT_UNIT_SERVER };
        var data = new ZVMUnitData
        {
            m_UnitID = uid,
            m_UnitUID = uid,
            m_UnitLevel = 1,
            m_listGameUnitUID = { uid },
        };
        Assert.True(unit.LoadUnit(Game, data, 0, uid, unit.m_UnitTemplet?.m_TargetNearRange ?? 100, team, bSub: false, bAsync: false));
        // Both collections need the unit: Run walks the list, and the dictionary finds it by UID.
        Game.m_dicZVMUnit.Add(uid, unit);
        Game.m_listZVMUnit.Add(unit);
        unit.RespawnUnit(x, 0, 0, bUseRight: false, bRight: false, 0, bInitHPRate: false);
        // Skips the one-second start state, so the unit is ready to act at once.
        unit.StateChange("USN_ASTAND", bForceChange: true, bImmediate: true);
        return unit;
    }

    /// <summary>So many seconds, in steps of a length that binary fractions hold exactly.</summary>
    public void Run(float seconds, float step = 0.125f)
    {
        // A length that is no multiple of the step is rounded up: 0.3 takes three steps of 0.125.
        for (var time = 0f; time < seconds; time += step)
        {
            // The whole lane finishes Update before any unit enters Update2, where gathered damage
            // is taken from HP. List.ForEach throws if the list changes during the walk.
            Game.m_listZVMUnit.ForEach(unit => unit.Update(step));
            Game.m_listZVMUnit.ForEach(unit => unit.Update2());
            Game.Effects.Update(step);
        }
    }

    public void Dispose()
    {
        ZVMTempletContainer<ZVMUnitStatTemplet>.Drop();
        Tables.Dispose();
    }
}
