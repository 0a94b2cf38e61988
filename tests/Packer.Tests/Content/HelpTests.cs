using Veltrane.Tests;

namespace Veltrane.Packer.Tests;

public sealed class HelpTests(LoadedTables tables) : IClassFixture<LoadedTables>
{
    /// <summary>Their skills look for wounded friends by an attack that brings only a buff.</summary>
    [Theory]
    [InlineData("WICK", "BUFF_IN_THE_COAT")]
    [InlineData("LAZLO", "BUFF_FOREWARNED")]
    [InlineData("SILAS", "BUFF_STITCHED")]
    public void Help_reaches_the_wounded(string helper, string buff)
    {
        // In a single battle it may happen that nobody needs it.
        Assert.InRange(Enumerable.Range(1, 3).Min(seed => new HelpedBattle().HealthAtFirst(helper, buff, seed)), 0.01f, 0.95f);
        Assert.Empty(tables.Errors);
    }

    sealed class HelpedBattle : SquadBattle
    {
        /// <summary>The share of HP that the first friend with the buff has left; 1 if nobody ever gets it.</summary>
        public float HealthAtFirst(string helper, string buff, int seed)
        {
            var id = ZVMBuffManager.GetBuffTempletByStrID(buff)!.m_BuffID;
            Begin(
                Squad.Beginner with
                {
                    Units = [helper, "BRAM", "MAREN", "DARIO"],
                    Level = 20,
                },
                Squad.Beginner with
                {
                    Level = 20,
                },
                null,
                seed
            );
            while (State < ZVM_GAME_STATE.NGS_FINISH)
            {
                Step();
                if (m_listZVMUnit.Find(unit => unit.IsATeam() && unit.IsBuffLive(id)) is { } friend)
                {
                    return friend.GetHPRate();
                }
            }

            return 1;
        }
    }
}
