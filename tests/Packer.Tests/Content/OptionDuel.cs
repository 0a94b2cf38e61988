using ClientPacket.Game;
using Veltrane.Tests;

namespace Veltrane.Packer.Tests;

/// <summary>Of two who stand close only one acts for a while, and the first of them wears a piece of equipment.</summary>
sealed class OptionDuel : SquadBattle
{
    const float Landing = 2;
    const float Length = 60;

    short actor;
    float amount;

    /// <summary>The damage that the wearer does, or the healing where friends come along.</summary>
    public static float Dealt(string wearer, string enemy, EQUIP_ITEM_STAT? option, params string[] friends)
    {
        var duel = Begin(wearer, enemy, option, friends);
        duel.Fight(ZVM_TEAM_TYPE.NTT_A1);
        return duel.amount;
    }

    /// <summary>How often the wearer would have fallen.</summary>
    public static float Suffered(string wearer, string enemy, EQUIP_ITEM_STAT? option)
    {
        var duel = Begin(wearer, enemy, option);
        duel.Fight(ZVM_TEAM_TYPE.NTT_B1);
        return duel.amount / duel.Unit(ZVM_TEAM_TYPE.NTT_A1).GetMaxHP();
    }

    /// <summary>How long a stun of five seconds lasts.</summary>
    public static float Stunned(string wearer, EQUIP_ITEM_STAT? option)
    {
        var duel = Begin(wearer, "HUSK", option);
        var unit = duel.Unit(ZVM_TEAM_TYPE.NTT_A1);
        unit.ApplyStatusTime(ZVM_UNIT_STATUS_EFFECT.NUSE_STUN, 5, duel.Unit(ZVM_TEAM_TYPE.NTT_B1), false, false);
        var begin = duel.PlayTime;
        do
        {
            duel.Step();
        } while (unit.HasStatus(ZVM_UNIT_STATUS_EFFECT.NUSE_STUN));

        return duel.PlayTime - begin;
    }

    /// <summary>How far the wearer runs towards a distant enemy.</summary>
    public static float Run(string wearer, EQUIP_ITEM_STAT? option)
    {
        var duel = Begin(wearer, "HUSK", option);
        var unit = duel.Unit(ZVM_TEAM_TYPE.NTT_A1);
        var enemy = duel.Unit(ZVM_TEAM_TYPE.NTT_B1);
        enemy.m_UnitSyncData.m_PosX = enemy.m_UnitFrameData.m_PosXCalc = 1000;
        duel.m_ZVMGameRuntimeData.m_ZVMGameRuntimeTeamDataA.m_bAIDisable = false;
        var from = unit.m_UnitSyncData.m_PosX;
        duel.Wait(3);
        return unit.m_UnitSyncData.m_PosX - from;
    }

    protected override void SendSyncDataPackFlush(ZVMPacket_NPT_GAME_SYNC_DATA_PACK_NOT cPacket_NPT_GAME_SYNC_DATA_PACK_NOT)
    {
        amount += cPacket_NPT_GAME_SYNC_DATA_PACK_NOT
            .gameSyncDataPack!.m_listGameSyncData.SelectMany(static one => one.m_ZVMGameSyncData_Unit)
            .SelectMany(static unit => unit.m_ZVMGameUnitSyncData!.m_listDamageData)
            .Where(one => one.m_GameUnitUIDAttacker == actor)
            .Sum(static one => (float)one.m_FinalDamage);
        base.SendSyncDataPackFlush(cPacket_NPT_GAME_SYNC_DATA_PACK_NOT);
    }

    static OptionDuel Begin(string wearer, string enemy, EQUIP_ITEM_STAT? option, params string[] friends)
    {
        var duel = new OptionDuel();
        var (ours, theirs) = (new Squad("SHIP_LANTERN_1", 50, 3, [wearer, .. friends]), new Squad("SHIP_LANTERN_1", 50, 3, enemy));
        duel.Begin(
            ours,
            theirs,
            null,
            seed: 1,
            game =>
            {
                var team = game.m_ZVMGameTeamDataA;
                team.m_ItemEquipData[1] = new() { m_ItemUid = 1, m_Stat = option is null ? [] : [option] };
                team.m_listUnitData[0].InitEquipItemFromDb(1, 0, 0, 0);
            }
        );
        foreach (var side in new[] { ZVM_TEAM_TYPE.NTT_A1, ZVM_TEAM_TYPE.NTT_B1 })
        {
            var team = duel.m_ZVMGameRuntimeData.GetMyRuntimeTeamData(side)!;
            (team.m_bAutoRespawn, team.m_bAIDisable) = (false, true);
        }

        while (duel.State != ZVM_GAME_STATE.NGS_PLAY)
        {
            duel.Step();
        }

        foreach (var (place, unit) in duel.m_ZVMGameData!.m_ZVMGameTeamDataA.m_listUnitData.Index())
        {
            duel.DynamicRespawnUnit(unit.m_listGameUnitUID[0], -40 * place, 0);
        }

        duel.DynamicRespawnUnit(duel.m_ZVMGameData.m_ZVMGameTeamDataB.m_listUnitData[0].m_listGameUnitUID[0], 60, 0);
        duel.Wait(Landing);
        return duel;
    }

    ZVMUnit Unit(ZVM_TEAM_TYPE side)
    {
        var team = side == ZVM_TEAM_TYPE.NTT_A1 ? m_ZVMGameData!.m_ZVMGameTeamDataA : m_ZVMGameData!.m_ZVMGameTeamDataB;
        return m_listZVMUnit.Find(unit => unit.m_UnitDataGame.m_GameUnitUID == team.m_listUnitData[0].m_listGameUnitUID[0])!;
    }

    void Wait(float seconds)
    {
        for (var end = PlayTime + seconds; PlayTime < end; )
        {
            Step();
        }
    }

    /// <summary>Nobody falls, and friends never get well.</summary>
    void Fight(ZVM_TEAM_TYPE side)
    {
        var one = Unit(side);
        (actor, amount) = (one.m_UnitDataGame.m_GameUnitUID, 0);
        m_ZVMGameRuntimeData.GetMyRuntimeTeamData(side)!.m_bAIDisable = false;
        for (var end = PlayTime + Length; PlayTime < end; )
        {
            Step();
            foreach (var unit in m_listZVMUnit)
            {
                var isWoundedFriend = unit != one && !unit.IsBoss() && unit.IsAlly(one.GetTeam());
                unit.m_UnitSyncData.SetHP(unit.GetMaxHP() * (isWoundedFriend ? 0.3f : 1));
            }
        }
    }
}
