using ClientPacket.Game;
using Veltrane.Tests;

namespace Veltrane.Bench;

/// <summary>A battle whose left side is played by hand, by somebody who thinks.</summary>
sealed class ThoughtfulBattle : SquadBattle, ICards
{
    readonly Thinker thinker;

    public ThoughtfulBattle(Habits habits = Habits.All)
    {
        thinker = new(this, this, habits);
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
            thinker.Watch(deltaTime);
        }
    }

    public void SendOut(long unitUID, float x) =>
        OnRecv(new ZVMPacket_GAME_RESPAWN_REQ { unitUID = unitUID, respawnPosX = x }, ZVM_TEAM_TYPE.NTT_A1, out _);

    public void TakeBack(long unitUID) => OnRecv(new ZVMPacket_GAME_UNIT_RETREAT_REQ { unitUID = unitUID }, ZVM_TEAM_TYPE.NTT_A1);

    public void Strike(ZVMShipSkillTemplet skill, float x) =>
        OnRecv(
            new ZVMPacket_GAME_SHIP_SKILL_REQ
            {
                gameUnitUID = GetLiveBossUnit(ZVM_TEAM_TYPE.NTT_A1)!.m_UnitDataGame.m_GameUnitUID,
                shipSkillID = skill.m_ShipSkillID,
                skillPosX = x,
            },
            ZVM_TEAM_TYPE.NTT_A1
        );
}
