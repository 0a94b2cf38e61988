/*
 * Fights a beginner's battle frame by frame to prove that the ship obeys a skill order at whatever
 * moment it comes, and checks on the loaded tables that an order's buffs harm the enemy and not
 * the own team. The battle test goes through a local helper that steps the battle, keeps it from
 * ending and hands back the ship once she meets a condition.
 */
using Veltrane.Tests;

namespace Veltrane.Packer.Tests;

public sealed class OrderTests(LoadedTables tables) : IClassFixture<LoadedTables>
{
    [Fact]
    public void An_operators_order_harms_the_enemy_alone()
    {
        Assert.All(
            ZVMTempletContainer<ZVMTacticalCommandTemplet>.Values,
            static order =>
            {
                Assert.DoesNotContain(order.m_lstBuffStrID_MyTeam, IsHarmful);
                Assert.All(order.m_lstBuffStrID_Enemy, static buff => Assert.True(IsHarmful(buff)));
            }
        );

        static bool IsHarmful(string buff) => ZVMBuffManager.GetBuffTempletByStrID(buff)!.m_bDebuff;
    }

    /// <summary>Also in the very frame in which her guns begin or cease to fire.</summary>
    [Fact]
    public void A_ship_under_attack_performs_every_order()
    {
        var battle = new SquadBattle();
        battle.Begin(Squad.Beginner, enemy: null, "ZVM_DUNGEON_BOSS_NIGHT_CRANE", seed: 1);
        battle.GetGameRuntimeData().m_ZVMGameRuntimeTeamDataA.m_bAutoRespawn = false;
        var shots = 0;
        // Each round gives the order one frame later after she stands or fires than the round
        // before, from 0 to 99 frames, so that the orders fall on many different frames of her
        // attack.
        for (var pause = 0; pause < 100; pause++)
        {
            var ship = Wait(one => one.GetUnitStateNow()?.m_StateName is "USN_ASTAND" or "USN_ATTACK1");
            for (var i = 0; i < pause; i++)
            {
                Wait(static _ => true);
            }

            shots += ship.GetUnitStateNow()?.m_StateName == "USN_ATTACK1" ? 1 : 0;
            ship.UseShipSkill(ship.m_listShipSkillTemplet[0].m_ShipSkillID, fPosX: 0);
            // Her own shots make her pause for some frames.
            for (var i = 0; i < 10 && ship.GetUnitStateNow()?.m_StateName != "USN_SKILL1"; i++)
            {
                Wait(static _ => true);
            }

            Assert.Equal("USN_SKILL1", ship.GetUnitStateNow()?.m_StateName);
        }

        // Without one order given during an attack the rounds above would prove nothing about her
        // guns.
        Assert.NotEqual(0, shots);
        Assert.Empty(tables.Errors);

        ZVMUnit Wait(Predicate<ZVMUnit> until)
        {
            while (battle.State < ZVM_GAME_STATE.NGS_FINISH)
            {
                battle.Step();
                // Time and health are filled up again after each step, as a hundred rounds would
                // otherwise outlast the clock or the ship.
                battle.GetGameRuntimeData().m_fRemainGameTime = 60;
                if (battle.GetLiveBossUnit(ZVM_TEAM_TYPE.NTT_A1) is { } ship)
                {
                    ship.m_UnitSyncData.SetHP(ship.GetMaxHP());
                    if (battle.State == ZVM_GAME_STATE.NGS_PLAY && until(ship))
                    {
                        return ship;
                    }
                }
            }

            throw new InvalidOperationException("the battle is over");
        }
    }
}
