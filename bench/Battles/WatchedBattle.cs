using ClientPacket.Game;
using Veltrane.Tests;

namespace Veltrane.Bench;

/// <summary>
/// A battle that the squad's side plays as somebody who looks: nobody is sent out for nothing, shields go to the front and rifles behind
/// them, and the ship's skill waits for a crowd or for the boss.
/// </summary>
sealed class WatchedBattle : SquadBattle
{
    const float SecondsBetweenLooks = 0.4f;
    const float Crowd = 3;
    const float BehindTheFront = 150;

    const float Purse = 9;

    float untilNextLook;
    bool isGoing;

    public static WatchedBattle Watch(string dungeon, Squad squad, int seed)
    {
        var battle = new WatchedBattle();
        battle.Begin(squad, null, dungeon, seed);
        battle.Team.m_bAutoRespawn = false;
        return battle;
    }

    ZVMGameRuntimeTeamData Team => m_ZVMGameRuntimeData.m_ZVMGameRuntimeTeamDataA;

    public override void Update(float deltaTime)
    {
        base.Update(deltaTime);
        untilNextLook -= deltaTime;
        if (State == ZVM_GAME_STATE.NGS_PLAY && untilNextLook <= 0)
        {
            untilNextLook = SecondsBetweenLooks;
            Act();
        }
    }

    static ZVM_UNIT_ROLE_TYPE RoleOf(ZVMUnit unit) => unit.m_UnitTemplet!.m_UnitTempletBase!.m_ZVM_UNIT_ROLE_TYPE;

    static float X(ZVMUnit unit) => unit.m_UnitSyncData.m_PosX;

    void Act()
    {
        var standing = m_listZVMUnit.Where(static unit => unit.IsPlaying && !unit.IsDyingOrDie()).ToList();
        var enemies = standing.Where(static unit => unit.IsBTeam()).ToList();
        var own = standing.Where(unit => !unit.IsBTeam() && !unit.IsBoss()).ToList();
        if (enemies.Count == 0)
        {
            return;
        }

        UseShip(enemies);
        // Against a boss all go together. In waves enough is enough: what is saved pays for the next one.
        isGoing = enemies.Exists(static unit => unit.IsBoss())
            ? Team.m_fRespawnCost >= Purse || (isGoing && Team.m_fRespawnCost >= 2)
            : own.Count < 2 + enemies.Count * 2 / 3 || Team.m_fRespawnCost >= Purse;
        if (isGoing)
        {
            Deploy(enemies, own);
        }
    }

    void UseShip(List<ZVMUnit> enemies)
    {
        if (GetLiveBossUnit(ZVM_TEAM_TYPE.NTT_A1) is not { m_listShipSkillTemplet: [var skill, ..] } ship)
        {
            return;
        }

        var aim = enemies.MaxBy(one => InReach(one) + (one.IsBoss() ? 1 : 0))!;
        if (InReach(aim) >= Crowd || aim.IsBoss())
        {
            OnRecv(
                new ZVMPacket_GAME_SHIP_SKILL_REQ
                {
                    gameUnitUID = ship.m_UnitDataGame.m_GameUnitUID,
                    shipSkillID = skill.m_ShipSkillID,
                    skillPosX = X(aim),
                },
                ZVM_TEAM_TYPE.NTT_A1
            );
        }

        int InReach(ZVMUnit one) => enemies.Count(other => Math.Abs(X(other) - X(one)) < skill.m_fRange / 2);
    }

    void Deploy(List<ZVMUnit> enemies, List<ZVMUnit> own)
    {
        var team = m_ZVMGameData!.m_ZVMGameTeamDataA;
        var hand = Enumerable
            .Range(0, team.m_DeckData.GetListUnitDeckCount())
            .Select(slot => team.GetUnitDataByUnitUID(team.m_DeckData.GetListUnitDeck(slot)))
            .OfType<ZVMUnitData>()
            .Where(unit => IsGameUnitAllDie(unit.m_UnitUID))
            .OrderByDescending(unit => Worth(ZVMUnitManager.GetUnitTempletBase(unit)!.m_ZVM_UNIT_ROLE_TYPE));
        if (hand.FirstOrDefault() is not { } next)
        {
            return;
        }

        var front = enemies.Min(X);
        var isShield = ZVMUnitManager.GetUnitTempletBase(next)!.m_ZVM_UNIT_ROLE_TYPE is ZVM_UNIT_ROLE_TYPE.NURT_DEFENDER;
        OnRecv(
            new ZVMPacket_GAME_RESPAWN_REQ
            {
                unitUID = next.m_UnitUID,
                respawnPosX = front - (isShield ? BehindTheFront : 3 * BehindTheFront),
            },
            ZVM_TEAM_TYPE.NTT_A1,
            out _
        );

        int Worth(ZVM_UNIT_ROLE_TYPE role) =>
            role switch
            {
                ZVM_UNIT_ROLE_TYPE.NURT_DEFENDER => own.Any(static unit => RoleOf(unit) == ZVM_UNIT_ROLE_TYPE.NURT_DEFENDER) ? 1 : 9,
                ZVM_UNIT_ROLE_TYPE.NURT_SUPPORTER => own.Count > 2
                && own.All(static unit => RoleOf(unit) != ZVM_UNIT_ROLE_TYPE.NURT_SUPPORTER)
                    ? 8
                    : 0,
                ZVM_UNIT_ROLE_TYPE.NURT_RANGER or ZVM_UNIT_ROLE_TYPE.NURT_SNIPER or ZVM_UNIT_ROLE_TYPE.NURT_TOWER => 3
                    + 3 * enemies.Count(static unit => unit.IsAirUnit()),
                _ => 4,
            };
    }
}
