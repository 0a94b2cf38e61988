using System.Security.Cryptography;
using Veltrane.Tests;

namespace Veltrane.Bench;

/// <summary>Two sides of the same strength made of all characters. Whoever dies is back at once, so that the field stays full.</summary>
sealed class BenchBattle : SquadBattle
{
    const int EndlessTime = 1_000_000;
    const int Level = 30;

    BenchBattle() { }

    public int Deaths => m_GameRecord.TotalDieCountA + m_GameRecord.TotalDieCountB;

    public static SquadBattle OfSquads(int seed)
    {
        var battle = new SquadBattle();
        battle.Begin(
            Squad.Grown with
            {
                Level = 40,
            },
            new("SHIP_SWIFT_4", 40, 3, "LUCAN_UNLIT", "BRASS_FOUR", "VESPER", "MIRA", "DARIO", "CASS", "MAREN", "TOBIN"),
            dungeon: null,
            seed
        );
        return battle;
    }

    public static BenchBattle OfCrowds(int units, int seed)
    {
        var characters = ZVMUnitTempletBase
            .Values.Where(static unit =>
                unit is { m_ZVM_UNIT_TYPE: ZVM_UNIT_TYPE.NUT_NORMAL, m_bMonster: false }
                && !unit.IsTrophy()
                && unit.StatTemplet?.m_RespawnCount == 1
            )
            .Select(static unit => unit.m_UnitStrID.Replace("ZVM_UNIT_", ""))
            .ToList();
        var crowd = new Squad("SHIP_ANVIL_6", Level, 3, [.. Enumerable.Range(0, units / 2).Select(i => characters[i % characters.Count])]);
        var battle = new BenchBattle();
        battle.Begin(crowd, crowd, dungeon: null, seed);
        return battle;
    }

    /// <summary>The same for two battles only if every unit of theirs is the same.</summary>
    public static string Hash(ZVMGame game)
    {
        using var state = new MemoryStream();
        using var writer = new BinaryWriter(state);
        foreach (var unit in game.m_listZVMUnit)
        {
            writer.Write(unit.m_UnitDataGame.m_GameUnitUID);
            writer.Write(unit.m_UnitSyncData.GetHP());
            writer.Write(unit.m_UnitSyncData.m_PosX);
            writer.Write(unit.m_UnitSyncData.m_PosZ);
            writer.Write(unit.m_UnitSyncData.m_StateID);
        }

        return Convert.ToHexStringLower(SHA256.HashData(state.ToArray()))[..16];
    }

    public override void Update(float deltaTime)
    {
        m_ZVMGameRuntimeData.m_fRemainGameTime = EndlessTime;
        if (State == ZVM_GAME_STATE.NGS_PLAY)
        {
            m_ZVMGameRuntimeData.m_ZVMGameRuntimeTeamDataA.m_bAutoRespawn = m_ZVMGameRuntimeData.m_ZVMGameRuntimeTeamDataB.m_bAutoRespawn =
                false;
            Return(m_ZVMGameData!.m_ZVMGameTeamDataA, side: -1);
            Return(m_ZVMGameData.m_ZVMGameTeamDataB, side: 1);
        }

        base.Update(deltaTime);
    }

    void Return(ZVMGameTeamData team, int side)
    {
        if (team.m_MainShip is { } ship && GetUnit(ship.m_listGameUnitUID[0], bChain: true, bPool: false) is { } body)
        {
            body.m_UnitSyncData.SetHP(body.GetMaxHP());
        }

        foreach (var unit in team.m_listUnitData)
        {
            if (m_dicZVMUnitPool.ContainsKey(unit.m_listGameUnitUID[0]))
            {
                RespawnUnit(unit, side * ZVMRandom.Range(200f, 900f), ZVMRandom.Range(-70f, 70f));
            }
        }
    }
}
