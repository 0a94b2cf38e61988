using Veltrane.Tests;

namespace Veltrane.Bench;

/// <summary>A battle whose left side is played by hand, by somebody who thinks.</summary>
sealed class ThoughtfulBattle : SquadBattle
{
    readonly Thinker thinker;

    public ThoughtfulBattle(Habits habits = Habits.All, float slowness = 1)
    {
        thinker = new(this, new HostedCards(this), habits, slowness);
    }

    public static ThoughtfulBattle Enter(string dungeon, Squad squad, int seed, Habits habits = Habits.All)
    {
        var battle = new ThoughtfulBattle(habits);
        battle.Begin(squad, null, dungeon, seed);
        return battle;
    }

    public override void Update(float deltaTime)
    {
        m_ZVMGameRuntimeData.m_ZVMGameRuntimeTeamDataA.m_bAutoRespawn = false;
        base.Update(deltaTime);
        if (State == ZVM_GAME_STATE.NGS_PLAY)
        {
            // At ordinary speed a battle runs a little faster than its player's clock.
            thinker.Watch(Tick);
        }
    }
}
