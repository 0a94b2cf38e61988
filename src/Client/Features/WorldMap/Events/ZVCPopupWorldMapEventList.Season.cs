/*
 * Keeps the season part of the event popup current and builds its reward tab. Once a second
 * OnFrame rechecks what changes with time alone: the lock of the receive-all button, the boss
 * panel with its countdown, and whether the season still runs. SetState calls ShowSeasonPoints
 * when the season tab opens, and a click on a reward there sends a single request.
 */
using static Veltrane.Client.ZVCUISeasonPointSlot;

namespace Veltrane.Client;

// The running season of raids: its boss, and what its points are worth.
public sealed partial class ZVCPopupWorldMapEventList
{
    readonly FrameTimer everySecond = new();

    public ZVCUISeasonPoint m_ZVCUIRaidSeasonPoint = null!;

    protected override void OnFrame()
    {
        if (!everySecond.IsDue())
        {
            return;
        }

        UpdateReceiveAllRewardBtnUI();
        ShowSeason();
        // SetState falls back to the event list when no season runs, so this condition is false a
        // second later and the message appears once.
        if (m_eState == eState.SeasonPoint && ZVCRaidSeasonManager.GetNowSeasonTemplet() is null)
        {
            SetState(m_eState);
            Prompts.Tell("SI_PF_WORLD_MAP_RAID_SEASON_END");
        }
    }

    void ShowSeason()
    {
        var season = ZVCRaidSeasonManager.GetNowSeasonTemplet();
        var boss = season is null
            ? null
            : ZVMTempletContainer<ZVMWorldMapEventTemplet>.Find(found => found.raidBossId == season.RaidBossId);
        m_objRaidSeasonInfo.SetActive(boss?.raidTemplet is not null);
        if (boss?.raidTemplet is { } raid)
        {
            m_lbRaidBossName.Text = raid.DungeonTempletBase?.GetDungeonName() ?? "";
            m_lbRaidSeasonTimeLeft.Text = ZVCUtilString.GetRemainTimeStringOneParam(season!.IntervalTemplet.GetEndDateUtc());
        }
    }

    void ShowSeasonPoints()
    {
        // Needs a running season: SetState has checked that before it comes here.
        var (season, own) = (ZVCRaidSeasonManager.GetNowSeasonTemplet()!, ZVCRaidSeasonManager.RaidSeason);
        m_ZVCUIRaidSeasonPoint.Open(
            [SeasonPointSlotData.MakeEmptyData(), .. season.RaidSeasonRewardTemplet.Select(SeasonPointSlotData.MakeSeasonPointSlotData)],
            ZVCStringTable.GetString("SI_PF_WORLD_MAP_RENEWAL_EVENT_POPUP_REWARD_TITLE"),
            own.monthlyPoint,
            own.recvRewardRaidPoint,
            season.IntervalTemplet,
            OnClickSeasonPointReward
        );
    }

    /// <summary>One click takes everything that has been reached. What has not, explains itself.</summary>
    static void OnClickSeasonPointReward(SeasonPointSlotData slotData)
    {
        var own = ZVCRaidSeasonManager.RaidSeason;
        // Looks for the highest step of the clicked board above what was already received and
        // within the points earned. With 100 received, 350 earned and steps at 100, 200, 300 and
        // 400, it sends 300. With no such step the result is 0 and nothing is sent.
        var reached = ZVMRaidSeasonRewardTemplet
            .Values.Where(step => step.RewardBoardId == slotData.ID)
            .Select(static step => step.RaidPoint)
            .Where(points => points > own.recvRewardRaidPoint && points <= own.monthlyPoint)
            .DefaultIfEmpty()
            .Max();
        if (reached > 0)
        {
            ZVCPacketSender.Send_ZVMPacket_RAID_POINT_REWARD_REQ(reached);
        }
    }
}
