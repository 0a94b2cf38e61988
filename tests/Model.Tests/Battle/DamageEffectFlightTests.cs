/*
 * Fires damage effects across a lane and checks how they fly, strike, bounce, hold children and
 * end. A test writes its effect rows with Load, adds units, starts an effect with Shoot and then
 * steps the lane. The constructor sets up what the tests share: fixed random numbers, a
 * half-second animation and the HURT damage template. Effects are numbered from 1 within a lane
 * and their objects are used again, so the tests follow them by ID as well as by reference.
 */
namespace Veltrane.Model.Tests;

public sealed class DamageEffectFlightTests : IDisposable
{
    const string Still = "m_bNoMove=true";
    const string Long = "m_ZVM_LIFE_TIME_TYPE='NLTT_TIME', m_LifeTime=9, m_AnimName='BASE', m_bAnimLoop=true";

    readonly UnitField lane = new();

    public DamageEffectFlightTests()
    {
        // Replaces the random source of this thread so that rolls come out the same on each run;
        // Dispose puts an ordinary one back.
        PerThreadRandom.Instance = new FixedRandom(9999);
        // Gives BASE a length of 0.5 seconds, which sets the loop in the strike test and the life
        // of BURN.
        ZVMAnimDataManager.GetBundleData.GetBundleData("FX").m_dicObjectAnim["FX"] = new() { m_dicAnimTime = { ["BASE"] = 0.5f } };
        lane.Tables.LoadDamage("{ m_DamageTempletName='HURT', m_fAtkHPRateFactor=0.5 }");
    }

    public void Dispose()
    {
        PerThreadRandom.Instance = new();
        lane.Dispose();
    }

    [Theory]
    [InlineData(9, "50 50 100")]
    [InlineData(3, "50 50 100")]
    [InlineData(2, "50 100 100")]
    public void A_shot_pierces_as_many_as_it_can(int most, string expected)
    {
        Load(
            $$"""
            m_DamageCountMax={{most}}, m_bDamageCountMaxDie=true,
            m_dicZVMState={ {m_StateName='DES_BASE', {{Long}}, m_listZVMEventSpeedX={ {m_SpeedX=400} },
                m_listZVMEventAttack={ {m_DamageTempletName='HURT', m_fRangeMin=-10, m_fRangeMax=10, m_AttackUnitCount=9, m_fEventTimeMax=5} } } }
            """
        );
        ZVMUnit[] units = [AddEnemy(100, "m_PenetrateDefence=1"), AddEnemy(180), AddEnemy(900)];
        Shoot(lane.Add(Still, x: 0));
        lane.Run(1);
        // HURT halves the HP. The first enemy uses up two counts because of m_PenetrateDefence=1
        // and the second uses one, so 3 is enough for both and 2 only for the first. The third
        // stands at 900, while the shot covers about 400 in a second.
        Assert.Equal(expected, string.Join(' ', units.Select(unit => MathF.Round(unit.GetNowHP()))));
        // Only the shot with counts to spare is still alive; the others end when their count is
        // used up.
        Assert.Equal(most == 9, lane.Game.Effects.IsLiveEffect(1));
    }

    [Fact]
    public void Each_loop_of_the_animation_strikes_afresh()
    {
        Load(
            $$"""
            m_DamageCountMax=9, m_dicZVMState={ {m_StateName='DES_BASE', {{Long}}, m_bNoMove=true,
                m_listZVMEventAttack={ {m_DamageTempletName='HURT', m_fRangeMin=-50, m_fRangeMax=50, m_fEventTimeMin=0.1, m_fEventTimeMax=0.4} } } }
            """
        );
        var enemy = AddEnemy(20);
        Shoot(lane.Add(Still, x: 0));
        lane.Run(0.5f);
        // The window from 0.1 to 0.4 spans several steps but strikes once per loop: 100 becomes
        // 50, and the next loop makes it 25.
        Assert.Equal(50, enemy.GetNowHP(), 0.1f);
        lane.Run(0.5f);
        Assert.Equal(25, enemy.GetNowHP(), 0.1f);
    }

    [Fact]
    public void A_homing_shot_reaches_its_target_and_ends_there()
    {
        Load(
            $$"""
            m_bUseTargetDir=true, m_fTargetDistDie=45, m_bTargetDistDieOnlyTargetDie=false,
            m_dicZVMState={ {m_StateName='DES_BASE', {{Long}}, m_listZVMEventDirSpeed={ {m_fDirSpeed=400} } } },
            m_listZVMDieEventAttack={ {m_DamageTempletName='HURT', m_fRangeMin=-60, m_fRangeMax=60} }
            """
        );
        var master = lane.Add(Still, x: 0);
        var target = AddEnemy(400);
        var shot = Shoot(master, target)!;
        // This second shot has no target and serves as a comparison: it must still be flying when
        // the first has ended.
        Shoot(master);
        lane.Run(0.5f);
        // Half a second at a speed of 400 is about 200, so the shot is halfway to its target.
        Assert.InRange(shot.GetDEData().m_PosX, 150, 250);
        Assert.True(lane.Game.Effects.IsLiveEffect(1));
        lane.Run(1);
        Assert.Equal((false, true), (lane.Game.Effects.IsLiveEffect(1), lane.Game.Effects.IsLiveEffect(2)));
        // The shot ends within 45 of the target, and its dying attack reaches 60, so it still
        // hits.
        Assert.Equal(50, target.GetNowHP(), 0.1f);
        // An effect that has ended gives up its ID, which then reads 0.
        Assert.Equal(0, shot.GetDEUID());
    }

    [Fact]
    public void A_speed_event_changes_the_axes_that_it_names()
    {
        Load(
            $"m_fGAccel=0, m_dicZVMState={{ {{m_StateName='DES_BASE', {Long}, m_listZVMEventSpeed={{ {{m_SpeedX=400}}, {{m_SpeedY=80}} }} }} }}"
        );
        var shot = Shoot(lane.Add(Still, x: 0))!;
        lane.Run(0.125f);
        // Each event names one axis only, and the second must not set the first one's speed back
        // to zero. With m_fGAccel=0 no gravity changes the Y speed.
        Assert.Equal((400f, 80f), (shot.GetDEData().m_SpeedX, shot.GetDEData().m_SpeedY));
    }

    [Fact]
    public void A_falling_effect_bounces_lands_and_changes()
    {
        Load(
            $$"""
            m_fGAccel=10, m_bLandBind=true, m_dicZVMState={
                {m_StateName='DES_BASE', {{Long}}, m_FootOnLandChangeState='BURN'},
                {m_StateName='BURN', m_AnimName='BASE', m_ZVM_LIFE_TIME_TYPE='NLTT_ANIM_COUNT', m_LifeTimeAnimCount=1} }
            """
        );
        var shot = Shoot(lane.Add(Still, x: 0), height: 10)!;
        // Speed turning upwards at height 0 is the bounce. It does not count as landing, so the
        // change to BURN must wait for a later contact.
        RunUntil(() => shot.GetDEData().m_SpeedY > 0);
        Assert.Equal((0f, false), (shot.GetDEData().m_JumpYPos, shot.GetDEData().m_bFootOnLand));
        RunUntil(() => shot.m_StateNameNow == "BURN");
        RunUntil(() => shot.GetDEUID() == 0);

        void RunUntil(Func<bool> happens)
        {
            for (var i = 0; !happens(); i++)
            {
                // Fails after 100 steps, or 12.5 seconds, instead of looping forever when the
                // event does not come.
                Assert.True(i < 100);
                lane.Run(0.125f);
            }
        }
    }

    [Fact]
    public void Held_effects_go_with_their_holder_and_never_with_a_stranger()
    {
        Load(
            $$"""
            m_dicZVMState={ {m_StateName='DES_BASE', {{Long}},
                m_listZVMEventDamageEffect={ {m_DEName='CHILD', m_bHold=true, m_OffsetX=10, m_bStateEndStop=true} },
                m_StateTimeChangeStateTime=1, m_StateTimeChangeState='END' }, {m_StateName='END', {{Long}} } }
            """,
            $"m_DamageEffectID='CHILD', m_dicZVMState={{ {{m_StateName='DES_BASE', {Long}}} }}"
        );
        var shot = Shoot(lane.Add(Still, x: 0))!;
        lane.Run(0.125f);
        var child = lane.Game.Effects.GetDamageEffect(2)!;
        shot.SetPos(300, 0, 0);
        lane.Run(0.125f);
        // The held child follows its holder to 300, plus its offset of 10.
        Assert.Equal(310, child.GetDEData().m_PosX, 1f);

        // The child ends, and its object goes to somebody else.
        child.SetDie();
        lane.Run(0.125f);
        var stranger = Shoot(lane.Add(Still, x: -500))!;
        // The object of the ended child is handed out again, so the old holder may still have a
        // reference to what is now another effect.
        Assert.Same(child, stranger);
        lane.Run(0.25f);
        // The old holder must not pull the reused object to 310.
        Assert.Equal(-500, stranger.GetDEData().m_PosX, 5f);
        lane.Run(1);
        // By now the first shot has left its state, which would stop its held child through
        // m_bStateEndStop; the stranger must not be stopped in its place.
        Assert.False(stranger.IsEnd());
        Assert.Equal("END", shot.m_StateNameNow);
    }

    [Fact]
    public void A_failed_start_costs_an_id_and_a_world_stop_holds_all_but_the_marked()
    {
        var states = $"m_dicZVMState={{ {{m_StateName='DES_BASE', {Long}}} }}";
        Load(states, $"m_DamageEffectID='FREE', m_CanIgnoreStopTime=true, {states}");
        var master = lane.Add(Still, x: 0);
        // No unit 99 exists, so nothing starts, but ID 1 is used up and the next two effects get 2
        // and 3.
        Assert.Null(lane.Game.Effects.UseDamageEffect("SHOT", 99, 0, null, 0, 0, 0, 0));
        var (held, free) = (Shoot(master)!, lane.Game.Effects.UseDamageEffect("FREE", 1, 0, null, 0, 0, 0, 0)!);
        Assert.Equal((2, 3), (held.GetDEUID(), free.GetDEUID()));
        lane.Run(0.125f);
        lane.Game.SetWorldStopTime(5);
        // Updates the effects directly, so that only their own handling of the stop is tested.
        // FREE is marked with m_CanIgnoreStopTime and gains the full 0.25, while the other stays
        // at 0.
        lane.Game.Effects.Update(0.25f);
        Assert.Equal((0f, 0.25f), (held.GetDEData().m_fStateTime, free.GetDEData().m_fStateTime));
    }

    ZVMUnit AddEnemy(float x, string columns = "") => lane.Add($"{Still}, {columns}", x, ZVM_TEAM_TYPE.NTT_B1);

    void Load(params string[] rows)
    {
        // Names each row SHOT first; a row that sets m_DamageEffectID again, such as CHILD or
        // FREE, overrides that.
        var effects = rows.Select(row => $"{{ m_DamageEffectID='SHOT', m_MainEffectName='FX', {row} }}");
        lane.Tables["EFFECTS"] = $"m_dicZVMDamageEffectTemplet = {{ {string.Join(", ", effects)} }}";
        ZVMDETempletManager.LoadFromLUA(["EFFECTS"], bReload: false);
    }

    /// <summary>
    /// Starts SHOT at the master's position. A target ID of 0 stands for no target, and the result
    /// is null if the effect could not start.
    /// </summary>
    ZVMDamageEffect? Shoot(ZVMUnit master, ZVMUnit? target = null, float height = 0) =>
        lane.Game.Effects.UseDamageEffect(
            "SHOT",
            master.m_UnitDataGame.m_GameUnitUID,
            target?.m_UnitDataGame.m_GameUnitUID ?? 0,
            null,
            0,
            master.m_UnitSyncData.m_PosX,
            height,
            0
        );
}
