using Veltrane.Tests;

namespace Veltrane.Packer.Tests;

public sealed class WoundTests(LoadedTables tables) : IClassFixture<LoadedTables>
{
    /// <summary>Also after a blow of somebody who does not carry the wound himself, as nobody does.</summary>
    [Theory]
    [InlineData("BUFF_BLEEDING")]
    [InlineData("BUFF_ACID")]
    public void Wounds_go_on_hurting(string buff)
    {
        Assert.InRange(new WoundedBattle().Lose(buff), 0.01f, 0.05f);
        Assert.Empty(tables.Errors);
    }

    sealed class WoundedBattle : SquadBattle
    {
        /// <summary>The share of HP that a unit has lost three seconds after the enemy's ship has given it the buff.</summary>
        public float Lose(string buff)
        {
            Begin(Squad.Beginner, Squad.Beginner, null, seed: 1);
            AwaitPlay();
            var (unit, giver) = (Deploy(m_ZVMGameData!.m_ZVMGameTeamDataA, 0, 0), GetLiveBossUnit(ZVM_TEAM_TYPE.NTT_B1)!);
            unit.AddBuffByStrID(buff, 1, 1, giver.m_UnitDataGame.m_GameUnitUID, true, false, false, 1);
            for (var end = PlayTime + 3; PlayTime < end; )
            {
                Step();
            }

            return 1 - unit.GetHPRate();
        }
    }
}
