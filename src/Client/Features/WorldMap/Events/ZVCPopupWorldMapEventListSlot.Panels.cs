/*
 * Fills the part of a row that differs between a raid and a dive. Both SetRaidInfo and SetDiveInfo
 * set the kind first, then level, name and figures, then the clock, and the buttons last. The
 * buttons read the type, end time and event UID, so the SetData methods must store row state
 * before calling in here.
 */
using static Veltrane.Client.ZVCStringTable;
using static Veltrane.Model.ZVM_WORLDMAP_EVENT_TYPE;

namespace Veltrane.Client;

// What there is to know of a dive, or of a raid.
public sealed partial class ZVCPopupWorldMapEventListSlot
{
    public SceneObject m_objRootEventNormal = null!;
    public Label m_lbDiveLevel = null!;
    public Label m_lbDiveSlotCount = null!;

    public SceneObject m_objRootEventRaid = null!;
    public Label m_lbHPLeft_R = null!;
    public Label m_lbTargetHP_R = null!;
    public Image m_imgTargetHP_R = null!;

    /// <summary>The player has fought there.</summary>
    public SceneObject m_objEntryCheck = null!;
    public Label m_lbTryCount = null!;
    public SceneObject m_objAttendLimit = null!;
    public Label m_lbAttendLimit = null!;
    public Label m_lbMVPName_R = null!;

    void SetRaidInfo(int stageID, float curHP, float maxHP, List<ZVMRaidJoinData>? joined, int seasonID)
    {
        var fighters = joined ?? [];
        // Sorts the caller's list in place, best fighter first. LookOf for a raid result relies on
        // that order later.
        fighters.Sort(ZVMCoopRaidDataEx.Comp);
        var (stage, best) = (ZVMRaidTemplet.Find(stageID), fighters.FirstOrDefault());
        var ownTries = fighters.Find(static one => one.userUID == User.m_UserUID)?.tryCount ?? 0;
        // With no running season this is false, and the raid gets the badge of an ended one.
        var isOfSeason = ZVCRaidSeasonManager.GetNowSeasonTemplet()?.RaidSeasonId == seasonID;
        ShowKind(WET_RAID, isOfSeason);

        ShowLevel(stage?.RaidLevel ?? 0);
        m_lbName.Text = stage?.DungeonTempletBase?.GetDungeonName() ?? "";
        m_imgEventPointColor.Object.SetActive(stage is not null);
        ZVCUtil.SetRaidEventPoint(m_imgEventPointColor, stage);
        m_objEntryCheck.SetActive(ownTries > 0);
        m_lbTryCount.Object.SetActive(curHP > 0 && !IsEnded);
        // With 3 tries allowed and 1 used, 2 remain. Math.Max keeps the number from going below 0.
        m_lbTryCount.Text = stage is null ? "" : GetString("SI_DP_RAID_REMAIN_COUNT_ONE_PARAM", Math.Max(0, stage.RaidTryCount - ownTries));
        m_objAttendLimit.SetActive(stage?.HasAttendLimit == true);
        m_lbAttendLimit.Text = $"{fighters.Count}/{stage?.AttendLimit}";
        m_lbMVPName_R.Text = best is { tryCount: > 0 } ? best.nickName ?? "" : "-";

        // A maximum of about 0 would make the division meaningless, so the share is then 0. With
        // 2500 of 10000 HP the bar stands at 0.25 and the label reads 25%. The cast cuts decimals
        // off, so 99.9 reads 99%.
        var share = maxHP > 1e-5f ? curHP / maxHP : 0;
        (m_lbTargetHP_R.Text, m_lbHPLeft_R.Text) = ($"{(long)curHP:N0}/{(long)maxHP:N0}", $"{(int)(share * 100)}%");
        m_imgTargetHP_R.FillAmount = share;
        // A beaten boss needs no countdown. UpdateClock reads this flag, so it is set before the
        // call.
        m_bNeedTimeUpdate = curHP > 0;
        UpdateClock();
        SetButtonNEventStateByCurr();
    }

    void SetDiveInfo(ZVMDiveTemplet? dive)
    {
        ShowKind(WET_DIVE, isOfSeason: false);
        // Null for an unknown dive leaves the level label blank.
        ShowLevel(dive?.StageLevel);
        (m_lbName.Text, m_lbDiveLevel.Text) = (dive?.Get_STAGE_NAME() ?? "", dive?.Get_STAGE_NAME_SUB() ?? "");
        m_lbDiveSlotCount.Text = $"{dive?.SlotCount}";
        m_imgEventPointColor.Object.SetActive(dive is not null);
        ZVCUtil.SetDiveEventPoint(m_imgEventPointColor, dive?.GetCommonDifficultyData() == true);
        m_bNeedTimeUpdate = true;
        UpdateClock();
        SetButtonNEventStateByCurr();
    }

    void ShowKind(ZVM_WORLDMAP_EVENT_TYPE type, bool isOfSeason)
    {
        // Every later choice between raid and dive, in looks and clicks alike, reads this field.
        m_ZVM_WORLDMAP_EVENT_TYPE = type;
        m_objEventTypeDive.SetActive(type == WET_DIVE);
        m_objEventTypeRaid.SetActive(type == WET_RAID && isOfSeason);
        m_objEventTypeRaidExpried.SetActive(type == WET_RAID && !isOfSeason);
        m_objRootEventNormal.SetActive(type == WET_DIVE);
        m_objRootEventRaid.SetActive(type == WET_RAID);
    }
}
