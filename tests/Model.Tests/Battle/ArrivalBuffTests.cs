/*
 * Checks which buffs a unit carries when it enters the field, depending on the type of game. The
 * constructor adds four lasting buffs and battle condition 7 to a BattleField; the test then
 * imposes the condition and a ban on both units, deploys the soldier and compares what each of
 * them carries.
 */
namespace Veltrane.Model.Tests;

public sealed class ArrivalBuffTests : IDisposable
{
    readonly BattleField field = new(
        "",
        "m_BossUnitStrID='SHIP', m_listDungeonUnitRespawnB={ {m_UnitStrID='WOLF', m_listStaticBuffData={ {m_BuffStrID='SPAWN', m_BuffStatLevel=4} }} }"
    );

    public ArrivalBuffTests()
    {
        // The ids follow from the place in the list: ALLY is 1, ENEMY 2, SPAWN 3 and BANNED 4.
        // They never run out, so they are still there when the test looks.
        field.Tables.LoadBuffs(
            string.Join(
                ',',
                new[] { "ALLY", "ENEMY", "SPAWN", "BANNED" }.Select(
                    (name, i) => $"{{m_BuffID={i + 1}, m_BuffStrID='{name}', m_bInfinity=true}}"
                )
            )
        );
        ZVMTempletContainer<ZVMBattleConditionTemplet>.SetForTest(
            7,
            new()
            {
                m_BCondID = 7,
                m_hashAffectUnitID = { BattleField.Soldier, BattleField.Wolf },
                m_listAllyBuffStrID = { "ALLY" },
                m_listEnemyBuffStrID = { "ENEMY" },
            }
        );
    }

    /// <summary>
    /// The condition lives in a static container and would otherwise still be there for later
    /// tests.
    /// </summary>
    public void Dispose()
    {
        ZVMTempletContainer<ZVMBattleConditionTemplet>.Drop();
        field.Dispose();
    }

    /// <summary>
    /// Entries read as buff id:level. In the dungeon the condition comes at its own level 3, as
    /// ALLY for the soldier and ENEMY for the wolf, and bans do not count. In the PvP games both
    /// get ALLY at level 1; the ban of level 2 reaches both in ranked games but only the wolf in
    /// strategy games. SPAWN at level 4 comes from the dungeon file.
    /// </summary>
    [Theory]
    [InlineData(ZVM_GAME_TYPE.NGT_DUNGEON, "1:3", "2:3 3:4")]
    [InlineData(ZVM_GAME_TYPE.NGT_PVP_RANK, "1:1 4:2", "1:1 3:4 4:2")]
    [InlineData(ZVM_GAME_TYPE.NGT_PVP_STRATEGY, "1:1", "1:1 3:4 4:2")]
    public void Units_arrive_with_what_their_battle_imposes(ZVM_GAME_TYPE type, string soldier, string wolf)
    {
        field.Begin(
            type: type,
            change: data =>
            {
                data.m_BattleConditionIDs[7] = 3;
                data.m_BanUnitBuffStrIDs.Add("BANNED");
                foreach (var unit in new[] { BattleField.Soldier, BattleField.Wolf })
                {
                    data.m_dicZVMBanData[unit] = new() { m_UnitID = unit, m_BanLevel = 2 };
                }
            }
        );
        field.Play();
        // Gives the team enough to pay for the soldier, who has uid 11 as the first in the deck.
        field.TeamA.m_fRespawnCost = 10;
        field.Deploy(11);
        field.Run(0.5f);
        Assert.Equal((soldier, wolf), (Describe(BattleField.Soldier), Describe(BattleField.Wolf)));

        string Describe(int unitID) =>
            string.Join(
                ' ',
                field
                    .Find(unitID)!
                    .m_UnitFrameData.m_dicBuffData.Values.Select(buff =>
                        $"{buff.m_BuffSyncData.m_BuffID}:{buff.m_BuffSyncData.m_BuffStatLevel}"
                    )
                    .Order()
            );
    }
}
