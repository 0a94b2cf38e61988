/*
 * Holds the state of one list row and fills it from one of three sources: an own city, a call for
 * help or a raid result. Each SetData method stores the mode, IDs and end time, shows either the
 * city or the player behind the raid, and passes on to SetRaidInfo or SetDiveInfo, which also set
 * the buttons. After that OnFrame updates the clock and buttons once a second. Slots are reused,
 * so a field from an earlier row may remain and counts only in the mode that sets it.
 */
using static Veltrane.Client.ZVCPopupWorldMapEventList;
using static Veltrane.Client.ZVCStringTable;
using static Veltrane.Model.ZVM_WORLDMAP_EVENT_TYPE;

namespace Veltrane.Client;

/// <summary>
/// One event in the list: a city's own, a raid whose finder asks for help, or one that the player has taken up. It follows the clock and
/// the raid's record by itself.
/// </summary>
public sealed partial class ZVCPopupWorldMapEventListSlot : Component
{
    const string Thumbnails = "AB_UI_ZVM_UI_WORLD_MAP_RENEWAL_EVENT_THUMBNAIL";

    readonly FrameTimer everySecond = new();
    /// <summary>
    /// How this row was filled, not which tab is open: a begun dive on the join tab has EventList
    /// here.
    /// </summary>
    eState m_TabState;
    ZVM_WORLDMAP_EVENT_TYPE m_ZVM_WORLDMAP_EVENT_TYPE = WET_NONE;
    /// <summary>
    /// Read only while m_TabState is HelpList, as the raid result below is only for JoinList.
    /// Neither is cleared when the mode changes.
    /// </summary>
    ZVMCoopRaidData? m_cZVMCoopRaidData;
    ZVMRaidResultData? m_cZVMRaidResultData;
    /// <summary>
    /// Own events take the end date of their group. The other two modes build it from expireDate,
    /// counted in ticks.
    /// </summary>
    DateTime m_dtEndTime;
    /// <summary>
    /// Not set for a help row, which never offers the delete button that would need it.
    /// </summary>
    int m_cityID;
    /// <summary>
    /// Set only for own events. The packets of the other modes are matched to an event by their
    /// stage.
    /// </summary>
    int m_eventID;
    long m_eventUID;
    /// <summary>
    /// Kept beside the label because the delete confirmation shows it too.
    /// </summary>
    int level;
    bool m_bNeedTimeUpdate;
    ZVCUIWorldMapCityEventPin.OnClickEvent? dOnMove;

    public Image m_imgThumbnail = null!;
    public SceneObject m_objEventTypeRaid = null!;

    /// <summary>Marks a raid of a season that has ended.</summary>
    public SceneObject m_objEventTypeRaidExpried = null!;
    public SceneObject m_objEventTypeDive = null!;
    public Label m_lbLevel = null!;
    public Label m_lbName = null!;
    public Image m_imgEventPointColor = null!;
    public SceneObject m_objTimeLeft = null!;
    public Label m_lbTimeLeft = null!;

    public SceneObject m_objRootCityInfo = null!;
    public Label m_lbCityLevel = null!;
    public Image m_imgCityExp = null!;
    public Label m_lbCityName = null!;
    public SceneObject m_objRootHelp = null!;
    public Image m_imgHelpUserIcon = null!;
    public Label m_lbHelpUserName = null!;
    public Label m_lbHelpUserUID = null!;
    public SceneObject m_objMyHelp = null!;

    /// <summary>
    /// Assumes that a user is present whenever a row is filled, updated or clicked.
    /// </summary>
    static ZVMUserData User => ZVCScenManager.CurrentUserData()!;

    static ZVCScenManager Manager => ZVCScenManager.GetScenManager()!;

    /// <summary>
    /// Computed at each use against the synchronized time, so the end is noticed without any
    /// message from the server.
    /// </summary>
    bool IsEnded => ZVCSynchronizedTime.IsFinished(m_dtEndTime);

    /// <summary>Also for a dive that has been begun.</summary>
    public void SetDataForMyEventList(ZVMWorldMapCityData cityData, ZVCUIWorldMapCityEventPin.OnClickEvent onMove)
    {
        // The group is the player's live record and is cleared when the event is given up, so the
        // row copies the values that it needs.
        var eventGroupData = cityData.worldMapEventGroup;
        (m_TabState, dOnMove, m_cityID) = (eState.EventList, onMove, cityData.cityID);
        (m_eventID, m_eventUID, m_dtEndTime) = (eventGroupData.worldmapEventID, eventGroupData.eventUid, eventGroupData.eventGroupEndDate);
        m_objRootHelp.Hide();
        m_objRootCityInfo.Show();
        (m_lbCityLevel.Text, m_imgCityExp.FillAmount) = ($"{cityData.level}", ZVMWorldMapManager.GetCityExpPercent(cityData));
        m_lbCityName.Text = ZVMWorldMapManager.GetCityTemplet(cityData.cityID)?.GetName() ?? "";
        if (ZVMWorldMapEventTemplet.Find(m_eventID) is not { } found)
        {
            Log.Error($"Worldmap eventtemplet null! ID : {m_eventID}");
            return;
        }

        if (found.eventType == WET_DIVE)
        {
            SetDiveInfo(found.diveTemplet);
        }
        else
        {
            // A new raid may have no record yet. A fresh one stands in, so that SetRaidInfo needs
            // no case for null.
            var raid = Manager.GetZVCRaidDataMgr().Find(m_eventUID) ?? new();
            SetRaidInfo(found.stageID, raid.curHP, raid.maxHP, raid.raidJoinDataList, raid.seasonID);
        }

        ShowThumbnail(found);
    }

    public void SetDataForHelpList(ZVMCoopRaidData coopRaidData)
    {
        // A solo raid cannot be a call for help, so the slot is hidden before any of its fields
        // change. An unknown stage passes and is shown without name or points.
        if (ZVMRaidTemplet.Find(coopRaidData.stageID) is { IsSolo: true })
        {
            Log.Warn($"솔로레이드는 지원요청을 못함 - stageID : {coopRaidData.stageID}, category : {ZVM_DUNGEON_TYPE.NDT_SOLO_RAID}");
            Object.Hide();
            return;
        }

        (m_TabState, m_cZVMCoopRaidData) = (eState.HelpList, coopRaidData);
        (m_eventUID, m_dtEndTime) = (coopRaidData.raidUID, new DateTime(coopRaidData.expireDate));
        // The mode, end time and event UID are already stored above, as SetRaidInfo needs them.
        SetSupportReqUser(
            coopRaidData.userUID,
            coopRaidData.nickname,
            coopRaidData.mainUnitID,
            coopRaidData.mainUnitSkinID,
            coopRaidData.friendCode
        );
        var (stage, fighters) = (coopRaidData.stageID, coopRaidData.raidJoinDataList);
        SetRaidInfo(stage, coopRaidData.curHP, coopRaidData.maxHP, fighters, coopRaidData.seasonID);
        // The packet names no event, so the picture is found by way of the stage.
        ShowThumbnail(ZVMWorldMapManager.GetWorldMapEventTempletByStageID(stage));
    }

    public void SetDataForJoinList(ZVMRaidResultData raidResultData)
    {
        (m_TabState, m_cZVMRaidResultData, m_cityID) = (eState.JoinList, raidResultData, raidResultData.cityID);
        (m_eventUID, m_dtEndTime) = (raidResultData.raidUID, new DateTime(raidResultData.expireDate));
        // Shows who found the raid. This can be the player, who is then marked as such.
        SetSupportReqUser(
            raidResultData.userUID,
            raidResultData.nickname,
            raidResultData.mainUnitID,
            raidResultData.mainUnitSkinID,
            raidResultData.friendCode
        );
        var (stage, fighters) = (raidResultData.stageID, raidResultData.raidJoinDataList);
        SetRaidInfo(stage, raidResultData.curHP, raidResultData.maxHP, fighters, raidResultData.seasonID);
        ShowThumbnail(ZVMWorldMapManager.GetWorldMapEventTempletByStageID(stage));
    }

    protected override void OnFrame()
    {
        if (everySecond.IsDue())
        {
            // Only the clock and the buttons follow by themselves. HP, tries and names stay as
            // they are until the row is filled again.
            UpdateClock();
            SetButtonNEventStateByCurr();
        }
    }

    void UpdateClock()
    {
        // The countdown disappears at the end time, or at once when the boss is beaten.
        m_objTimeLeft.SetActive(m_bNeedTimeUpdate && !IsEnded);
        m_lbTimeLeft.Text = ZVCSynchronizedTime.GetTimeLeftString(m_dtEndTime);
    }

    void SetSupportReqUser(long userUID, string? nickName, int mainUnitID, int mainUnitSkinID, long friendCode)
    {
        // The reverse of what an own event does, since the same slot may have shown a city before.
        m_objRootCityInfo.Hide();
        m_objRootHelp.Show();
        m_imgHelpUserIcon.Sprite = ZVCResourceUtility.GetorLoadUnitSprite(
            ZVCResourceUtility.eUnitResourceType.INVEN_ICON,
            mainUnitID,
            mainUnitSkinID
        );
        // The player's own call stands out by a gold name and a separate mark.
        var isMe = userUID == User.m_UserUID;
        (m_lbHelpUserName.Text, m_lbHelpUserName.Color) = (nickName ?? "", isMe ? Palette.Gold : Palette.Text);
        m_lbHelpUserUID.Text = ZVCUtilString.GetFriendCode(friendCode);
        m_objMyHelp.SetActive(isMe);
    }

    void ShowThumbnail(ZVMWorldMapEventTemplet? found)
    {
        var picture = ZVCResourceUtility.GetOrLoadAssetResource<Sprite>(Thumbnails, found?.thumbnail ?? "");
        // Without a picture the image is hidden, so a reused slot does not keep that of its former
        // event.
        m_imgThumbnail.Object.SetActive(picture is not null);
        m_imgThumbnail.Sprite = picture;
    }

    void ShowLevel(int? of)
    {
        // Null and 0 both store 0, but only null leaves the label blank. A raid with an unknown
        // stage passes 0 and so shows a level of 0.
        level = of ?? 0;
        m_lbLevel.Text = of is null ? "" : GetString("SI_DP_LEVEL_ONE_PARAM", level);
    }
}
