/*
 * Runs battles whose dungeon row carries one scripted event for team A and checks when the event
 * fires and what it does. The theory builds the event from a few columns plus defaults, lets the
 * battle run for a given time and reads back a single value. The second test follows an event that
 * pauses the battle, through the records sent to clients.
 */
namespace Veltrane.Model.Tests;

public sealed class DungeonEventTests
{
    /// <summary>
    /// Each case gives the columns, the seconds to run and the result. A gift of 15 stops at the
    /// gauge's limit of 10. A start at 2 has not fired at 1.9375, and a delay of 5 has not fired at
    /// 5 but has at 5.25. A gap of 2 fires three times within 5 seconds, as at 0, 2 and 4, which
    /// makes a tag of 3 * 2 = 6.
    /// </summary>
    [Theory]
    [InlineData("m_dungeonEventType='NEAT_RESPAWN_COST_A_TEAM', m_EventActionValue=15", 0.0625f, "cost 10")]
    [InlineData(
        "m_dungeonEventType='ADD_EVENTTAG', m_EventActionStrValue='T', m_EventActionValue=2, m_ZVMDungeonEventTiming={m_fEventTimeStart=2, m_ZVM_DUNGEON_EVENT_TYPE='NDET_ONE_TIME'}",
        1.9375f,
        "tag 0"
    )]
    [InlineData("m_dungeonEventType='ADD_EVENTTAG', m_EventActionStrValue='T', m_EventActionValue=2, m_fEventDelay=5", 5, "tag 0")]
    [InlineData("m_dungeonEventType='ADD_EVENTTAG', m_EventActionStrValue='T', m_EventActionValue=2, m_fEventDelay=5", 5.25f, "tag 2")]
    [InlineData(
        "m_dungeonEventType='ADD_EVENTTAG', m_EventActionStrValue='T', m_EventActionValue=2, m_ZVMDungeonEventTiming={m_ZVM_DUNGEON_EVENT_TYPE='NDET_ONE_TIME'}",
        3,
        "tag 2"
    )]
    [InlineData(
        "m_dungeonEventType='ADD_EVENTTAG', m_EventActionStrValue='T', m_EventActionValue=2, m_ZVMDungeonEventTiming={m_ZVM_DUNGEON_EVENT_TYPE='NDET_TIME', m_fEventTimeGap=2}",
        5,
        "tag 6"
    )]
    [InlineData("m_dungeonEventType='SET_ENEMY_BOSS_HP_RATE', m_EventActionValue=40", 1, "boss 0.4")]
    [InlineData("m_dungeonEventType='FORCE_WIN', m_EventActionValue=1", 1, "won NTT_A1")]
    [InlineData("m_dungeonEventType='FORCE_LOSE', m_EventActionValue=0", 1, "won NTT_B1")]
    [InlineData(
        "m_dungeonEventType='FORCE_WIN', m_EventActionValue=1, m_EventCondition='HAVE_SUMMON_COST', m_EventConditionNumValue=9",
        1,
        "won NTT_INVALID"
    )]
    public void Events_come_when_they_are_due(string columns, float seconds, string expected)
    {
        // The equals sign matters: without it m_EventConditionNumValue would match as well. A
        // default is added only where the case has no such column, so no key is written twice.
        var condition = columns.Contains("m_EventCondition=") ? "" : "m_EventCondition='NONE',";
        var timing = columns.Contains("m_ZVMDungeonEventTiming")
            ? ""
            : "m_ZVMDungeonEventTiming={m_ZVM_DUNGEON_EVENT_TYPE='NDET_ONE_TIME'},";
        using var field = new BattleField(
            "",
            $"m_BossUnitStrID='SHIP', m_listDungeonEventTempletTeamA={{ {{m_EventID=1, {condition} {timing} {columns}}} }}"
        );
        field.Begin();
        field.Play();
        field.Run(seconds);
        // The first word of the expected text picks the value to read and is put before it again,
        // so one string serves as both selector and result.
        var what = expected.Split(' ')[0];
        Assert.Equal(expected, FormattableString.Invariant($"{what} {Describe(what)}"));

        // The cast drops the fraction of the gauge, and the ship's rate is rounded to two places,
        // so small remainders don't matter.
        object Describe(string what) =>
            what switch
            {
                "cost" => (int)field.TeamA.m_fRespawnCost,
                "tag" => field.Game.GetEventTag("T"),
                "boss" => MathF.Round(field.Game.GetLiveShipHPRate(ZVM_TEAM_TYPE.NTT_B1), 2),
                _ => field.Runtime.m_WinTeam,
            };
    }

    [Fact]
    public void An_event_that_pauses_is_told_at_once()
    {
        using var field = new BattleField(
            "",
            """
            m_BossUnitStrID='SHIP',
            m_listDungeonEventTempletTeamA={ {m_EventID=7, m_dungeonEventType='GAME_EVENT', m_EventActionValue=3, m_bPause=true,
                m_EventCondition='UNIT_STATE_START', m_EventConditionValue1='SOLDIER', m_EventConditionValue2='USN_ASTAND',
                m_ZVMDungeonEventTiming={m_ZVM_DUNGEON_EVENT_TYPE='NDET_ONE_TIME'}} }
            """
        );
        field.Begin();
        field.Play();
        field.Deploy(11);
        // Stops in the frame that first tells of the event, which is triggered by the soldier
        // entering USN_ASTAND.
        Assert.True(field.RunUntil(() => Told().Any(), seconds: 3));
        Assert.Equal(
            (7, 3, true, ZVM_TEAM_TYPE.NTT_A1),
            Told().Select(one => (one.m_EventID, one.m_iEventActionValue, one.m_bPause, one.m_eTeam)).Single()
        );
        // The newest pack bears the current game time, so the event went out in its own frame and
        // did not wait for a later one.
        Assert.Equal(field.Runtime.m_GameTime, field.Game.Packs[^1].gameTime);
        field.Run(5);
        Assert.Single(Told());

        // Searches the records afresh on each call, so the last check also covers the five seconds
        // added.
        IEnumerable<ZVMGameSyncData_DungeonEvent> Told() => field.Game.Records.SelectMany(one => one.m_ZVMGameSyncData_DungeonEvent);
    }
}
