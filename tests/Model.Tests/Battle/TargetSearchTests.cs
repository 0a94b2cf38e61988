/*
 * Checks which unit the battle's target search picks for a given kind of search, and what keeps a
 * unit from being found. AddAll builds the same lane for both tests, and Find passes the finder's
 * current team, position and facing to the search. The enemies stand at different positions, so a
 * position is enough to tell which one was chosen.
 */
namespace Veltrane.Model.Tests;

public sealed class TargetSearchTests : IDisposable
{
    const string Still = "m_bNoMove=true";

    readonly UnitField lane = new();

    public void Dispose() => lane.Dispose();

    /// <remarks>On the lane: two hurt friends behind the finder, and before it a soldier, a plane, a ranger and a boss.</remarks>
    [Theory]
    [InlineData(ZVM_FIND_TARGET_TYPE.NFTT_NO, 0)]
    [InlineData(ZVM_FIND_TARGET_TYPE.NFTT_NEAR_ENEMY, 100)]
    [InlineData(ZVM_FIND_TARGET_TYPE.NFTT_NEAR_ENEMY_AIR_FIRST, 200)]
    [InlineData(ZVM_FIND_TARGET_TYPE.NFTT_NEAR_ENEMY_AIR, 200)]
    [InlineData(ZVM_FIND_TARGET_TYPE.NFTT_NEAR_ENEMY_LAND_RANGER_SUPPORTER_SNIPER_FIRST, 300)]
    [InlineData(ZVM_FIND_TARGET_TYPE.NFTT_FAR_ENEMY, 400)]
    [InlineData(ZVM_FIND_TARGET_TYPE.NFTT_FAR_ENEMY_BOSS_LAST, 300)]
    [InlineData(ZVM_FIND_TARGET_TYPE.NFTT_FAR_ENEMY_AIR, 200)]
    [InlineData(ZVM_FIND_TARGET_TYPE.NFTT_ENEMY_BOSS_ONLY, 0)]
    [InlineData(ZVM_FIND_TARGET_TYPE.NFTT_ENEMY_BOSS, 100)]
    [InlineData(ZVM_FIND_TARGET_TYPE.NFTT_NEAR_MY_TEAM, 10)]
    [InlineData(ZVM_FIND_TARGET_TYPE.NFTT_NEAR_MY_TEAM_LOW_HP, -100)]
    public void Each_kind_has_its_own_favourite(ZVM_FIND_TARGET_TYPE kind, float expected)
    {
        var finder = AddAll();
        // No unit stands at 0, so 0 means that nothing was found. The 10 expected for the nearest
        // of the own team is the finder itself, and -100 wins among the hurt because both have 10
        // HP and it is nearer than -200.
        Assert.Equal(expected, Find(finder, kind, range: 1000)?.m_UnitSyncData.m_PosX ?? 0);
    }

    [Fact]
    public void Range_back_cloak_and_state_hide_a_unit()
    {
        var finder = AddAll();
        // The finder stands at 10 and the nearest enemy at 100, a distance of 90. The range has to
        // exceed the distance, so 90 misses and 91 finds.
        Assert.Null(Find(finder, ZVM_FIND_TARGET_TYPE.NFTT_NEAR_ENEMY, range: 90));
        Assert.NotNull(Find(finder, ZVM_FIND_TARGET_TYPE.NFTT_NEAR_ENEMY, range: 91));
        // Turned left, the finder has the whole enemy side at its back.
        finder.m_UnitSyncData.m_bRight = false;
        Assert.Null(Find(finder, ZVM_FIND_TARGET_TYPE.NFTT_NEAR_ENEMY, range: 1000, noBack: true));

        var nearest = lane.Game.m_listZVMUnit.Find(unit => unit.m_UnitSyncData.m_PosX == 100)!;
        // The facing no longer matters here, because noBack is off again. The cloak hides the unit
        // until the finder itself gets the detecting status.
        nearest.m_UnitFrameData.m_hsStatus.Add(ZVM_UNIT_STATUS_EFFECT.NUSE_CLOCKING);
        Assert.NotSame(nearest, Find(finder, ZVM_FIND_TARGET_TYPE.NFTT_NEAR_ENEMY, range: 1000));
        finder.m_UnitFrameData.m_hsStatus.Add(ZVM_UNIT_STATUS_EFFECT.NUSE_DETECTER);
        Assert.Same(nearest, Find(finder, ZVM_FIND_TARGET_TYPE.NFTT_NEAR_ENEMY, range: 1000));
    }

    /// <summary>
    /// Returns the finder, which stands at 10 and faces the enemies.
    /// </summary>
    ZVMUnit AddAll()
    {
        var finder = lane.Add(Still, x: 10);
        lane.Add(Still, x: -100).m_UnitSyncData.SetHP(10);
        lane.Add(Still, x: -200, ZVM_TEAM_TYPE.NTT_A2).m_UnitSyncData.SetHP(10);
        AddEnemy(100, new());
        AddEnemy(200, new() { m_bAirUnit = true });
        AddEnemy(300, new() { m_ZVM_UNIT_ROLE_TYPE = ZVM_UNIT_ROLE_TYPE.NURT_RANGER });
        // The boss is the farthest enemy, so a search for the far ones differs visibly when bosses
        // come last.
        AddEnemy(400, new()).SetBoss(true);
        return finder;
    }

    ZVMUnit AddEnemy(float x, ZVMUnitTempletBase kind) => lane.Add(Still, x, ZVM_TEAM_TYPE.NTT_B1, kind: kind);

    ZVMUnit? Find(ZVMUnit finder, ZVM_FIND_TARGET_TYPE kind, float range, bool noBack = false) =>
        lane.Game.FindTarget(
            finder,
            finder.GetSortUnitListByNearDist(),
            kind,
            finder.GetTeam(),
            finder.m_UnitSyncData.m_PosX,
            range,
            noBack,
            finder.m_UnitSyncData.m_bRight
        );
}
