/*
 * Feeds the client's stores with data shaped like server answers and checks what they report
 * afterwards. Mail, news, phase runs and unit missions are held by static managers, so the
 * constructor cleans up the mail and Dispose logs out before the stage goes. The tests cover
 * merging of repeated data, limits in time, and the way from an unfinished record to a finished
 * one.
 */
namespace Veltrane.Client.Tests;

/// <summary>What the client keeps of mail, news, runs and achievements.</summary>
public sealed class PlayerStoresTests : IDisposable
{
    const int Run = 13001;

    readonly ArmyStage stage = new();

    public PlayerStoresTests() => ZVCMailManager.Cleanup();

    public void Dispose()
    {
        ZVCScenManager.GetScenManager()!.DoAfterLogout();
        stage.Dispose();
    }

    [Fact]
    public void Pages_of_mail_make_one_list_with_the_newest_first()
    {
        ZVCMailManager.AddMail([Mail(9, 1), Mail(7, -1)], 4);
        // Mail 7 comes on both pages and must be kept once. The total of -1 does not replace the
        // earlier 4, so with 3 mails held another page is still expected.
        ZVCMailManager.AddMail([Mail(7, -1), Mail(8, 1)], -1);
        Assert.Equal([9, 8, 7], ZVCMailManager.GetPostList().Select(static mail => mail.postIndex));
        Assert.Equal((7, true), (ZVCMailManager.GetLastMailIndex(), ZVCMailManager.CanGetNextMail()));

        ZVCMailManager.OnPostReceive(new() { postIndex = 8, postCount = 2 });
        ZVCMailManager.CheckAndRemoveExpiredMail();
        // Mail 8 was received and 7 expired a day ago, which leaves 9. No further page is expected
        // although the receipt spoke of 2, so the expired mail no longer counts towards the total.
        Assert.Equal((1, false), (ZVCMailManager.GetReceivedMailCount(), ZVCMailManager.CanGetNextMail()));

        ZVCMailManager.OnPostReceive(new());
        Assert.False(ZVCMailManager.HasNewMail());

        static ZVMPostData Mail(long index, int daysLeft) =>
            new() { postIndex = index, expirationDate = ServerClock.UtcNow.AddDays(daysLeft) };
    }

    /// <summary>
    /// A missing, unreadable or long past time opens the board. The last value, read as ticks, lies
    /// thousands of years ahead and keeps it closed.
    /// </summary>
    [Theory]
    [InlineData(null, true)]
    [InlineData("soon", true)]
    [InlineData("1", true)]
    [InlineData("3000000000000000000", false)]
    public void The_news_board_opens_unless_it_was_closed_for_now(string? stored, bool opens)
    {
        // Null stands for a player with nothing stored, so the key is not written at all.
        if (stored is not null)
        {
            StoredSettings.Store.SetString(
                ZVCNewsManager.GetPreferenceString(ZVCNewsManager.ZVM_LOCAL_SAVE_NEXT_NEWS_POPUP_SHOW_TIME),
                stored
            );
        }

        Assert.Equal(opens, ZVCNewsManager.CheckNeedNewsPopup(ServerClock.UtcNow));
    }

    [Fact]
    public void A_run_counts_kills_and_is_remembered_when_it_is_over()
    {
        ZVCPhaseManager.SetPhaseModeState(
            new()
            {
                stageId = Run,
                phaseIndex = 1,
                dungeonId = 2102,
            }
        );
        Assert.True(ZVCPhaseManager.ShouldPlayNextPhase());
        // Dungeon 2102 belongs to phase index 1, the second of the run, and is its last.
        Assert.Equal((true, false), (ZVCPhaseManager.IsLastStage(2102), ZVCPhaseManager.IsFirstStage(2102)));
        Assert.True(ZVCKillCountManager.IsKillCountDungeon(new() { m_ZVM_GAME_TYPE = ZVM_GAME_TYPE.NGT_PHASE, m_DungeonID = 2102 }));

        // An empty state ends the run, so there is no next phase to play, yet the stage is still
        // known as the last one.
        ZVCPhaseManager.SetPhaseModeState(new());
        ZVCPhaseManager.UpdateClearData(new() { stageId = Run, missionResult1 = true });
        // Each clear brings one medal. The second must be merged into the first, or missionResult1
        // would be lost.
        ZVCPhaseManager.UpdateClearData(new() { stageId = Run, missionResult2 = true });

        Assert.Equal((false, Run), (ZVCPhaseManager.PlayNextPhase(), ZVCPhaseManager.GetLastStageID()));
        Assert.True(stage.User.CheckStageCleared(Run));
        Assert.True(stage.User.PhaseClears[Run] is { missionResult1: true, missionResult2: true }, "medals of different runs add up");
    }

    [Fact]
    public void An_achievement_of_a_unit_is_measured_then_claimable_then_done()
    {
        const int Maren = 1001;
        var step = ZVCUnitMissionManager
            .GetUnitMissionStepTempletList(Maren)
            .First(static one => one.Owner.MissionCondition == ZVM_MISSION_COND.UNIT_GROWTH_LEVEL);
        var record = new ZVMUnitMissionData
        {
            unitId = Maren,
            missionId = step.Owner.MissionId,
            stepId = step.StepId,
        };
        stage.Unit(1, Maren, level: 3);
        stage.Unit(2, Maren, level: 5);
        // Two units of the same kind at levels 3 and 5 give a progress of 5: the highest counts,
        // not the sum of 8.
        Assert.Equal(new(ZVMMissionManager.MissionState.ONGOING, 5), ZVCUnitMissionManager.GetMissionState(Maren, step));

        // The same record is passed twice on purpose; a repeated entry must do no harm.
        ZVCUnitMissionManager.UpdateRewardEnableMissionData([record, record]);
        Assert.Equal(step.StepId, ZVCUnitMissionManager.GetRewardEnableStepId(Maren, record.missionId));

        // Completing the step takes it off the claimable ones, and from then on its state says
        // completed.
        ZVCUnitMissionManager.UpdateCompletedUnitMissionData(record);
        Assert.False(ZVCUnitMissionManager.HasRewardEnableMission(Maren));
        Assert.True(ZVCUnitMissionManager.GetMissionState(Maren, step).IsMissionCompleted);

        ZVCScenManager.GetScenManager()!.DoAfterLogout();
        Assert.Null(ZVCUnitMissionManager.GetCompletedUnitMissionData(Maren, record.missionId, step.StepId));
    }
}
