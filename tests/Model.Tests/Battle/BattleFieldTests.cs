/*
 * Checks the tables a battle rests on, one kind for each test: map geometry, PvP maps, battle
 * conditions, tactical commands and animation lengths. Most tests write a small Lua table into the
 * shared WrittenTables, load it through its manager, and compare the lookups and the logged
 * errors. The test class is created anew for each test, so each starts with fresh tables and
 * disposes of them afterwards.
 */
namespace Veltrane.Model.Tests;

public sealed class BattleFieldTests : IDisposable
{
    readonly WrittenTables tables = new();

    public void Dispose() => tables.Dispose();

    [Fact]
    public void Each_side_counts_the_map_from_its_own_end()
    {
        var map = new ZVMMapTemplet { m_fMinX = -1000, m_fMaxX = 1000 };
        // The lane is 2000 wide, so a quarter is 500 from one's own end: -1000 + 500 for team A
        // and 1000 - 500 for the other side.
        Assert.Equal((-500f, 500f), (map.GetMapRatePos(0.25f, true), map.GetMapRatePos(0.25f, false)));
        Assert.Equal((0.75f, 0.25f, -300f), (map.GetMapFactor(500, true), map.GetMapFactor(500, false), map.ReversePosX(300)));
        // A share of 0.3 is 600 of land, which for team A ends at -400, and the margin of 50 keeps
        // units off the edge. So -2000 is drawn in to -950, and 0 back to -400.
        Assert.Equal([-950f, -400f], new[] { -2000f, 0 }.Select(x => map.GetNearLandX(x, true, 0.3f, 50)));
        Assert.Equal([400f, 950f], new[] { 0f, 2000 }.Select(x => map.GetNearLandX(x, false, 0.3f, 50)));
        // Both ends belong to the land. The margin plays no part in this check, so -1000 itself is
        // valid.
        Assert.Equal([true, true, false], new[] { -1000f, -400, -399 }.Select(x => map.IsValidLandX(x, true, 0.3f)));
        // A map without width gives 0 for both sides instead of dividing by zero.
        Assert.Equal((0f, 0f), (new ZVMMapTemplet().GetMapFactor(5, true), new ZVMMapTemplet().GetMapFactor(5, false)));
    }

    [Fact]
    public void Maps_for_players_are_drawn_from_their_list()
    {
        LoadMaps("{ m_MapID=1, m_MapStrID='PLAIN' }");
        // With no map marked for PvP, the draw gives 0 and logs an error.
        Assert.Equal(0, ZVMMapManager.GetPVPRandomMap());
        Assert.Equal("Invalid PvpMapTemplet.", Assert.Single(tables.Log.Errors));

        LoadMaps(
            """
            { m_MapID=1, m_MapStrID='PLAIN' },
            { m_MapID=2, m_MapStrID='ARENA', m_bUsePVP=true, m_MapAssetName={'BUNDLE','ASSET'}, m_listMapLayer={ {m_fMoveFactor=0.5} } }
            """
        );
        // Only ARENA is marked for PvP, so the random draw can have just one result. PLAIN names
        // no asset and falls back to its own string id for both bundle and asset.
        Assert.Equal(2, ZVMMapManager.GetPVPRandomMap());
        Assert.Equal(new ZVMAssetName("PLAIN", "PLAIN"), ZVMMapManager.GetMapTempletByID(1)!.m_MapAssetName);
        var arena = ZVMMapManager.GetMapTempletByStrID("ARENA")!;
        Assert.Equal((new ZVMAssetName("BUNDLE", "ASSET"), 0.5f), (arena.m_MapAssetName, arena.m_listMapLayer[0].m_fMoveFactor));

        void LoadMaps(string rows)
        {
            tables["MAPS"] = $"m_listZVMMapTemplet = {{ {rows} }}";
            ZVMMapManager.LoadFromLUA("MAPS", bReload: false);
        }
    }

    [Fact]
    public void Conditions_reach_the_units_they_name()
    {
        WrittenTables.AddUnit(9, "CHOSEN");
        // Columns common to both rows. HALF has nothing beyond them, lacking m_bHitAir among
        // others, and is left out, although the load as a whole reports success.
        const string Flags = """
            m_BCondName='N', m_BCondDescription='D', m_UseContentsType='UCT_BATTLE_CONDITION', m_AffectUnitRole='NURT_INVALID', m_bHitLand=true,
            m_bAffectSHIP=true, m_bAffectCOUNTER=true, m_bAffectSOLDIER=false, m_bAffectMECHANIC=false, m_bAffectCORRUPT=false
            """;
        tables["LUA_BATTLE_CONDITION_TEMPLET"] = $$"""
            m_dicZVMBcondTemplet = {
                { m_BCondID=1, m_BCondStrID='LAND', {{Flags}}, m_bHitAir=false,
                    m_hashAffectUnitID={'CHOSEN','NOBODY'}, m_hashAffectTeamUpID={'FRIENDS'}, m_listAllyBuffStrID={'NO_BUFF'} },
                { m_BCondID=2, m_BCondStrID='HALF', {{Flags}} } }
            """;
        Assert.True(ZVMBattleConditionManager.LoadFromLua());
        Assert.Equal(["LAND"], ZVMBattleConditionManager.GetBattleConditionStrIDList());
        var condition = ZVMBattleConditionManager.GetTempletByID(1)!;

        // The soldier style is switched off in the row and the counter style switched on, so this
        // unit is reached through its sub style.
        var counter = new ZVMUnitTempletBase
        {
            m_ZVM_UNIT_TYPE = ZVM_UNIT_TYPE.NUT_NORMAL,
            m_ZVM_UNIT_STYLE_TYPE = ZVM_UNIT_STYLE_TYPE.NUST_SOLDIER,
            m_ZVM_UNIT_STYLE_TYPE_SUB = ZVM_UNIT_STYLE_TYPE.NUST_COUNTER,
        };
        Assert.True(condition.Reaches(counter));
        // The checks climb in rank: an air unit is out because m_bHitAir is false, being named by
        // id brings it back, the ignore list outweighs that, and a named team-up outweighs even
        // the ignore list.
        counter.m_bAirUnit = true;
        Assert.False(condition.Reaches(counter));
        counter.m_UnitID = 9;
        Assert.True(condition.Reaches(counter));
        condition.m_hashIgnoreUnitID.Add(9);
        Assert.False(condition.Reaches(counter));
        counter.m_TeamUp = "FRIENDS";
        Assert.True(condition.Reaches(counter));
        // A unit that has only its type set to ship is not reached, although m_bAffectSHIP is
        // true.
        Assert.False(condition.Reaches(new() { m_ZVM_UNIT_TYPE = ZVM_UNIT_TYPE.NUT_SHIP }));

        // A1 and A2 count as one side and get the ally list, while NTT_C gets no list at all.
        Assert.Same(condition.m_listAllyBuffStrID, condition.GetBuffStrIDList(ZVM_TEAM_TYPE.NTT_A2, ZVM_TEAM_TYPE.NTT_A1));
        Assert.Null(condition.GetBuffStrIDList(ZVM_TEAM_TYPE.NTT_C, ZVM_TEAM_TYPE.NTT_A1));
        // Unknown buff names pass the load and are reported only here.
        ZVMTempletContainer<ZVMBattleConditionTemplet>.Validate();
        Assert.Contains("m_listAllyBuffStrID [NO_BUFF]", tables.Log.Errors[^1]);
    }

    [Fact]
    public void Combos_ask_for_deployments()
    {
        WrittenTables.AddUnit(9, "HERO");
        tables["COMMANDS"] = """
            m_dicTacticalCommandTempletByID = {
                { m_TCID=1, m_TCStrID='COMBO', m_ZVM_TACTICAL_COMMAND_TYPE='NTCT_COMBO',
                    m_ComboValue1='11', m_ComboValue2='nurt_striker', m_ComboValue3='HERO', m_ComboValue5='3' },
                { m_TCID=2, m_TCStrID='EMPTY', m_ZVM_TACTICAL_COMMAND_TYPE='NTCT_COMBO', m_ComboValue2='3' },
                { m_TCID=3, m_TCStrID='ACTIVE', m_ZVM_TACTICAL_COMMAND_TYPE='NTCT_ACTIVE', m_StartCost=2, m_CostAdd=3 } }
            """;
        ZVMTacticalCommandManager.LoadFromLUA("COMMANDS");
        // EMPTY gives its first value in the second column. A combo without a first value is not
        // kept.
        Assert.Null(ZVMTacticalCommandManager.GetTacticalCommandTempletByID(2));
        var combo = ZVMTacticalCommandManager.GetTacticalCommandTempletByStrID("COMBO")!;
        var striker = new ZVMUnitTempletBase { m_ZVM_UNIT_ROLE_TYPE = ZVM_UNIT_ROLE_TYPE.NURT_STRIKER };
        // The values become three steps, respawn cost 11, striker role and unit HERO; the list
        // ends at the missing fourth value, so the fifth is not used. A striker costing 3 meets
        // only the second step, and HERO at cost 11 the first and third.
        Assert.Equal([false, true, false], combo.m_listComboType.Select(step => step.CheckCond(striker, 3)));
        Assert.Equal([true, false, true], combo.m_listComboType.Select(step => step.CheckCond(ZVMUnitTempletBase.Find(9), 11)));
        // A cost of 11 still works in CheckCond; only Validate objects to it.
        combo.Validate();
        Assert.Equal(
            "[ZVMTacticalCommandTemplet] NTCBT_RESPAWN_COST is invalid, m_ValueInt is 11, m_TCStrID = COMBO",
            tables.Log.Errors[^1]
        );

        var active = ZVMTacticalCommandTemplet.Find(3)!;
        // The cost is 2 plus 3 for each use, so 2, 5 and 8, but the fourth stops at 9 instead of
        // 11.
        Assert.Equal([2, 5, 8, 9], new byte[] { 0, 1, 2, 3 }.Select(uses => active.GetNeedCost(new() { m_UseCount = uses })));
    }

    [Fact]
    public void The_first_length_of_an_animation_counts()
    {
        // RUN is given twice and keeps its first length, 1.5. The second row repeats the bundle in
        // lower case and is passed over whole, so DIE stays unknown and reads 0. Lookups ignore
        // case in the bundle name but not in the animation's name, as the 0 for hero shows.
        tables["ANIMATIONS"] = """
            m_dicUnitAnim = {
                { bundleName='AB_HERO', animName='HERO', {'RUN', 1.5}, {'RUN', 9} },
                { bundleName='ab_hero', animName='HERO', {'DIE', 2} } }
            """;
        Assert.True(ZVMAnimDataManager.LoadFromLUA("ANIMATIONS"));
        Assert.Equal(
            (1.5f, 0f, 0f),
            (
                ZVMAnimDataManager.GetAnimTimeMax("ab_hero", "HERO", "RUN"),
                ZVMAnimDataManager.GetAnimTimeMax("AB_HERO", "hero", "RUN"),
                ZVMAnimDataManager.GetAnimTimeMax("AB_HERO", "HERO", "DIE")
            )
        );
        // A length set by hand is added to the entry that was loaded, so DIE can be found from now
        // on.
        ZVMAnimDataManager.SetAnimTimeMax("AB_HERO", "HERO", "DIE", 2);
        Assert.Equal(2, ZVMAnimDataManager.GetAnimTimeMax("AB_HERO", "HERO", "DIE"));
    }
}
