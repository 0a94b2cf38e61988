/*
 * Measures what one equipment option does, by letting a unit that wears it fight, suffer, be
 * stunned or run under fixed conditions. Each public method calls the static Begin, which sets up
 * a battle with both sides' AI off, and then wakes one side or applies a status. Damage is read
 * from the sync packs: SendSyncDataPackFlush adds up what the unit named by actor has done. The
 * seed is fixed, so results with and without an option can be compared.
 */
using ClientPacket.Game;
using Veltrane.Tests;

namespace Veltrane.Packer.Tests;

/// <summary>Of two who stand close only one acts for a while, and the first of them wears a piece of equipment.</summary>
sealed class OptionDuel : SquadBattle
{
    const float Landing = 2;
    const float Length = 60;

    /// <summary>
    /// Set by the static Begin; until then both are null, and the pack handler must do without
    /// them.
    /// </summary>
    ZVMUnit first = null!;
    ZVMUnit second = null!;
    /// <summary>
    /// The unit whose entries are added to amount. Fight sets both anew, so that nothing from the
    /// time of landing is counted.
    /// </summary>
    short actor;
    float amount;

    /// <summary>The damage that the wearer does, or the healing where friends come along.</summary>
    public static float Dealt(string wearer, string enemy, EQUIP_ITEM_STAT? option, params string[] friends)
    {
        var duel = Begin(wearer, enemy, option, friends);
        duel.Fight(duel.first);
        return duel.amount;
    }

    /// <summary>How often the wearer would have fallen.</summary>
    public static float Suffered(string wearer, string enemy, EQUIP_ITEM_STAT? option)
    {
        var duel = Begin(wearer, enemy, option);
        // The enemy is the one who acts here. Damage of three times the wearer's full HP gives 3.
        duel.Fight(duel.second);
        return duel.amount / duel.first.GetMaxHP();
    }

    /// <summary>How long a stun of five seconds lasts.</summary>
    public static float Stunned(string wearer, EQUIP_ITEM_STAT? option)
    {
        var duel = Begin(wearer, "HUSK", option);
        duel.first.ApplyStatusTime(ZVM_UNIT_STATUS_EFFECT.NUSE_STUN, 5, duel.second, false, false);
        var begin = duel.PlayTime;
        // Steps once before it asks, so the result is at least one tick long.
        do
        {
            duel.Step();
        } while (duel.first.HasStatus(ZVM_UNIT_STATUS_EFFECT.NUSE_STUN));

        return duel.PlayTime - begin;
    }

    /// <summary>How far the wearer runs towards a distant enemy.</summary>
    public static float Run(string wearer, EQUIP_ITEM_STAT? option)
    {
        var duel = Begin(wearer, "HUSK", option);
        // Both positions have to agree, or the unit would be placed by one and moved on from the
        // other.
        duel.second.m_UnitSyncData.m_PosX = duel.second.m_UnitFrameData.m_PosXCalc = 1000;
        // The enemy's AI stays off, so that she waits where she was put.
        duel.m_ZVMGameRuntimeData.m_ZVMGameRuntimeTeamDataA.m_bAIDisable = false;
        var from = duel.first.m_UnitSyncData.m_PosX;
        duel.Wait(3);
        return duel.first.m_UnitSyncData.m_PosX - from;
    }

    protected override void SendSyncDataPackFlush(ZVMPacket_NPT_GAME_SYNC_DATA_PACK_NOT cPacket_NPT_GAME_SYNC_DATA_PACK_NOT)
    {
        // Each entry carries its attacker, which keeps the blows of ships, friends and the other
        // side out of the sum. It is taken before the base class gets the pack.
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
                // The item is worn even without an option, just with no stats, so that two runs
                // differ by the option alone. The 1 given to InitEquipItemFromDb is the key of
                // this entry.
                team.m_ItemEquipData[1] = new() { m_ItemUid = 1, m_Stat = option is null ? [] : [option] };
                team.m_listUnitData[0].InitEquipItemFromDb(1, 0, 0, 0);
            }
        );
        foreach (var side in new[] { ZVM_TEAM_TYPE.NTT_A1, ZVM_TEAM_TYPE.NTT_B1 })
        {
            // Nobody is to come or act by himself; who shall do so is woken later by Fight or Run.
            var team = duel.m_ZVMGameRuntimeData.GetMyRuntimeTeamData(side)!;
            (team.m_bAutoRespawn, team.m_bAIDisable) = (false, true);
        }

        duel.AwaitPlay();
        duel.first = duel.Deploy(duel.m_ZVMGameData!.m_ZVMGameTeamDataA, 0, 0);
        // Place 0 is the wearer. Friends stand behind at -40, -80 and so on, away from the enemy
        // at 60.
        for (var place = 1; place <= friends.Length; place++)
        {
            duel.Deploy(duel.m_ZVMGameData.m_ZVMGameTeamDataA, place, -40 * place);
        }

        duel.second = duel.Deploy(duel.m_ZVMGameData.m_ZVMGameTeamDataB, 0, 60);
        // The units need this time to arrive before anything is measured.
        duel.Wait(Landing);
        return duel;
    }

    void Wait(float seconds)
    {
        for (var end = PlayTime + seconds; PlayTime < end; )
        {
            Step();
        }
    }

    /// <summary>Nobody falls, and friends never get well.</summary>
    void Fight(ZVMUnit one)
    {
        (actor, amount) = (one.m_UnitDataGame.m_GameUnitUID, 0);
        // This wakes the whole side, friends included; the actor's UID picks out the one who is
        // measured.
        m_ZVMGameRuntimeData.GetMyRuntimeTeamData(one.GetTeam())!.m_bAIDisable = false;
        for (var end = PlayTime + Length; PlayTime < end; )
        {
            Step();
            foreach (var unit in m_listZVMUnit)
            {
                var isWoundedFriend = unit != one && !unit.IsBoss() && unit.IsAlly(one.GetTeam());
                // Set after each tick: friends go back to 30 percent, so that healing finds a
                // wound, and the rest, ships included, to full HP.
                unit.m_UnitSyncData.SetHP(unit.GetMaxHP() * (isWoundedFriend ? 0.3f : 1));
            }
        }
    }
}
