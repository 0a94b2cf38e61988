/*
 * Checks the events that unit states and buffs carry: how they are read from table text, copied
 * and evaluated. Most tests read one event from a few columns and compare its fields, or call its
 * calculation with plain numbers. Faulty data is expected to show in the log of the shared tables,
 * which are set up anew for each test, while the event usually stays usable.
 */
namespace Veltrane.Model.Tests;

public sealed class StateEventTests : IDisposable
{
    readonly WrittenTables tables = new();

    public void Dispose() => tables.Dispose();

    [Fact]
    public void Attacks_take_older_columns_and_end_lists_at_the_first_stranger()
    {
        // NUST_WHAT is unknown and ends its list, so NUST_MECHANIC behind it is lost. The second
        // column adds to the same list instead of replacing it.
        var attack = WrittenTables.Read<ZVMEventAttack>(
            "m_listAllowStyle={'NUST_COUNTER','NUST_WHAT','NUST_MECHANIC'}, m_listZVM_UNIT_STYLE_TYPE={'NUST_SOLDIER'}, m_fEventTimeMax=0.5"
        );
        Assert.Equal([ZVM_UNIT_STYLE_TYPE.NUST_COUNTER, ZVM_UNIT_STYLE_TYPE.NUST_SOLDIER], attack.m_listAllowStyle);
        Assert.Equal((0.5f, 100f), (attack.m_fEventTimeMax, attack.m_fRangeMax));
    }

    /// <summary>
    /// With fading, the speed goes from 100 at 0.2 to 300 at 0.6. At 0.4 half the window has
    /// passed, giving 200; at 0.8 it is one and a half times the window, giving 400, as the line
    /// isn't cut off at the end. Without fading 300 holds at once.
    /// </summary>
    [Theory]
    [InlineData(false, 0.4f, 300)]
    [InlineData(true, 0.2f, 100)]
    [InlineData(true, 0.4f, 200)]
    [InlineData(true, 0.8f, 400)]
    public void Speed_eases_across_its_window_and_beyond(bool fade, float time, float speed) =>
        Assert.Equal(
            speed,
            new ZVMEventSpeedX
            {
                m_bFade = fade,
                m_fEventTimeMin = 0.2f,
                m_fEventTimeMax = 0.6f,
                m_SpeedX = 300,
            }.GetSpeed(time, 100),
            0.01
        );

    /// <summary>
    /// Added stacks count on top of the first, so 2 gives 3, but -1 stays -1 instead of becoming 0.
    /// A set value wins over an added one.
    /// </summary>
    [Theory]
    [InlineData("m_AddOverlap=0", 1)]
    [InlineData("m_AddOverlap=2", 3)]
    [InlineData("m_AddOverlap=-1", -1)]
    [InlineData("m_AddOverlap=2, m_Overlap=5", 5)]
    [InlineData("m_Overlap=254", 254)]
    [InlineData("m_Overlap=255", 255)]
    public void Stacks_are_added_or_set_and_limited(string columns, int stacks)
    {
        var death = WrittenTables.Read<ZVMBuffUnitDieEvent>($"m_BuffStrID='B', m_listZVMEventCost={{ {{m_AddCost=1}} }}, {columns}");
        Assert.Equal(stacks, death.m_Overlap);
        // At 255 reading stops with an error, so the cost that would follow is missing, though the
        // value itself was already stored.
        Assert.Equal(stacks == 255 ? 0 : 1, death.m_listZVMEventCost.Count);
        Assert.Equal(stacks == 255 ? ["[ZVMBuffUnitDieEvent] Overlap is to big [255/255] BuffID[B]"] : [], tables.Log.Errors);
    }

    [Fact]
    public void A_copy_is_equal_and_independent()
    {
        var source = WrittenTables.Read<ZVMBuffUnitDieEvent>(
            """
            m_Condition={m_Phase=2}, m_OutBuffLevel=4, m_OutBuffTimeLevel=2,
            m_listZVMEventRespawn={ {m_UnitStrID='A', m_dicSummonedUnitSkin={ {0,5}, {101,7}, {1} } }, {m_UnitStrID='B'} }
            """
        );
        var copy = new ZVMBuffUnitDieEvent();
        copy.DeepCopyFromSource(source);
        // Changed after copying, one field in a nested object and one in a list element; a copy
        // sharing either would show 9 or "C".
        source.m_Condition.m_Phase.m_Min = 9;
        source.m_listZVMEventRespawn[1].m_UnitStrID = "C";

        // The single column m_OutBuffLevel ends up in m_OutBuffStatLevel.
        Assert.Equal((2, 4, 2), (copy.m_Condition.m_Phase.m_Min, copy.m_OutBuffStatLevel, copy.m_OutBuffTimeLevel));
        Assert.Equal(["A", "B"], copy.m_listZVMEventRespawn.Select(summon => summon.m_UnitStrID));
        // The entry {1} names no skin and is left out.
        Assert.Equal(new Dictionary<int, int> { [0] = 5, [101] = 7 }, copy.m_listZVMEventRespawn[0].m_dicSummonSkin);
    }

    [Fact]
    public void Skins_have_sounds_and_effects_of_their_own()
    {
        var sound = WrittenTables.Read<ZVMEventSound>("m_listSoundName={'A','B'}, m_dicSkinSound={ {102,'C'}, {'x','D'} }");
        Assert.Equal(["C"], sound.GetTargetSoundList(102));
        // Skin 7 has no sounds of its own and gets the general list.
        Assert.Equal(["A", "B"], sound.GetTargetSoundList(7));
        Assert.True(sound.GetRandomSound(102, out var name) && name == "C");
        // The key 'x' can't be read as a number and is reported as skin -1, with its place in the
        // table.
        Assert.Equal("Bad data from m_dicSkinSound for skinID -1 filename: ROW.m_dicSkinSound[2]", tables.Log.Errors[^1]);
        Assert.False(new ZVMEventSound().GetRandomSound(0, out _));

        var effect = WrittenTables.Read<ZVMEventEffect>("m_EffectName='E', m_dicSkinEffectName={ {3,'X'}, {4} }");
        // Skin 4 is listed without a name, so it falls back to the general effect.
        Assert.Equal(("X", "E"), (effect.GetEffectName(3), effect.GetEffectName(4)));
    }

    [Fact]
    public void A_buff_in_range_ends_at_the_first_unit_whose_HP_do_not_fit()
    {
        tables.LoadBuffs("{ m_BuffID=3, m_BuffStrID='AID' }");
        var aid = WrittenTables.Read<ZVMEventBuff>("m_BuffStrID='AID', m_fRange=300, m_bMyTeam=true, m_fMinTargetHP=0.5, m_BuffLevel=2");
        var giver = Unit(1, 0, 1);
        var enemy = Unit(2, 50, 1, ZVM_TEAM_TYPE.NTT_B1);
        var near = Unit(3, 100, 0.8f, ZVM_TEAM_TYPE.NTT_A2);
        var weak = Unit(4, 150, 0.3f);
        var far = Unit(5, 200, 0.9f);
        // The list is walked in order. The giver and the enemy are passed over, near fits at 0.8,
        // and weak at 0.3 is below the minimum of 0.5 and ends the walk. That is why far gets
        // nothing, although it is within 300 and healthy enough.
        aid.ProcessRangeBuff(new ZVMGame(), giver, aid.m_BuffStatLevel, aid.m_BuffTimeLevel, 0, [giver, enemy, near, weak, far]);
        Assert.Equal(["3 level 2/2 by 1 x1"], near.Given);
        Assert.All([giver, enemy, weak, far], unit => Assert.Empty(unit.Given));

        static TestUnit Unit(short uid, float x, float rate, ZVM_TEAM_TYPE team = ZVM_TEAM_TYPE.NTT_A1) =>
            new()
            {
                HPRate = rate,
                m_UnitDataGame = { m_GameUnitUID = uid, m_ZVM_TEAM_TYPE = team },
                m_UnitSyncData = { m_PosX = x, m_ZVM_UNIT_PLAY_STATE = ZVM_UNIT_PLAY_STATE.NUPS_PLAY },
            };
    }

    /// <summary>
    /// A rate is taken from the 5000 passed in, so 0.1 heals 500. Skill growth counts from level 1:
    /// at level 3 it is 100 * (1 + 0.2 * 2) = 140.
    /// </summary>
    [Theory]
    [InlineData("m_fHeal=100", 1, 100)]
    [InlineData("m_fHealRate=0.1", 1, 500)]
    [InlineData("m_fHeal=100, m_fHealPowerPerSkillLevel=0.2", 3, 140)]
    public void Heals_grow_with_the_skill(string columns, int level, float amount)
    {
        using var lua = WrittenTables.Open(columns);
        Assert.Equal(amount, ZVMEventHeal.LoadFromLUA(lua).CalcHealAmount(level, 5000), 0.01);
    }

    [Fact]
    public void Shared_heals_are_checked_and_gone_after_a_reload()
    {
        // A heal only for oneself contradicts a target count and a range; this is logged as one
        // error, but loading still succeeds and the heal can be found.
        tables["HEALS"] = "m_dicEventHeal = { {m_EventStrID='SELF', m_fHeal=1, m_bSelfTargetingOnly=true, m_MaxCount=2, m_fRangeMax=100} }";
        Assert.True(ZVMCommonUnitEvent.LoadFromLUA("HEALS", bReload: true));
        Assert.Single(tables.Log.Errors);
        Assert.Single(tables.Log.Others, static line => line.Contains("filename:HEALS", StringComparison.Ordinal));
        Assert.NotNull(ZVMCommonUnitEvent.GetZVMEventHeal("SELF"));
        tables["HEALS"] = "m_dicEventHeal = {}";
        ZVMCommonUnitEvent.LoadFromLUA("HEALS", bReload: true);
        // A reload replaces the shared heals, so those missing from the new table are gone.
        Assert.Null(ZVMCommonUnitEvent.GetZVMEventHeal("SELF"));
    }
}
