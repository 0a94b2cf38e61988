using Veltrane.Tests;

namespace Veltrane.Packer.Tests;

public sealed class GreatBossTests(LoadedTables tables) : IClassFixture<LoadedTables>
{
    [Theory]
    [InlineData("DROWNED_DIVER")]
    [InlineData("NIGHT_CRANE")]
    [InlineData("FIGUREHEAD")]
    [InlineData("LAMP_WHALE")]
    [InlineData("CHANDELIER")]
    public void A_heavy_blow_can_be_broken_off_and_either_way_the_boss_lies_open(string boss)
    {
        Assert.Equal(["USN_SKILL1", "USN_STRIKE", "USN_OPEN"], new BossBattle().Watch(boss, isHurt: false));
        Assert.Equal(["USN_SKILL1", "USN_OPEN"], new BossBattle().Watch(boss, isHurt: true));
        Assert.Empty(tables.Errors);
    }

    sealed class BossBattle : SquadBattle
    {
        /// <summary>Its states from the first warning until it lies open, under a squad that hardly scratches it.</summary>
        public List<string> Watch(string name, bool isHurt)
        {
            Begin(Squad.Beginner, enemy: null, "ZVM_DUNGEON_BOSS_" + name, seed: 1);
            List<string> states = [];
            while (State < ZVM_GAME_STATE.NGS_FINISH && states is not [.., "USN_OPEN"])
            {
                Step();
                var boss = GetLiveBossUnit(ZVM_TEAM_TYPE.NTT_B1)!;
                var state = boss.GetUnitStateNow()!.m_StateName;
                if (state is not ("USN_SKILL1" or "USN_STRIKE" or "USN_OPEN") || state == states.LastOrDefault())
                {
                    continue;
                }

                states.Add(state);
                if (isHurt && state == "USN_SKILL1")
                {
                    boss.AddDamage(false, boss.GetMaxHP(0.15f), ZVM_DAMAGE_RESULT_TYPE.NDRT_NORMAL, 0, ZVM_TEAM_TYPE.NTT_A1);
                }
            }

            return states;
        }
    }
}
