/*
 * Decides which marks and buttons an event row shows, and what its buttons do.
 * SetButtonNEventStateByCurr asks one of the LookOf methods for a top state, a bottom state and a
 * set of marks, then applies all three to the scene objects. It runs when the row gets its data
 * and again every second, so a row can change from running to ended without new data. Clicks lead
 * to the raid scene, the popup's callback or a request to the server, and deleting asks for
 * confirmation first.
 */
using static Veltrane.Client.ZVCPopupWorldMapEventList;
using static Veltrane.Client.ZVCStringTable;
using static Veltrane.Model.ZVM_WORLDMAP_EVENT_TYPE;

namespace Veltrane.Client;

// How the event stands, and what can be done about it.
public sealed partial class ZVCPopupWorldMapEventListSlot
{
    public SceneObject m_objProgress_R = null!;
    public SceneObject m_objFail_R = null!;
    public Label m_lbFail_R = null!;
    public SceneObject m_objMyMVP = null!;
    public SceneObject m_objComplete_R = null!;

    public ZVCUIComStateButton m_csbtnOnProgress = null!;
    public SceneObject m_objCoop = null!;
    public SceneObject m_objResult = null!;
    public ZVCUIComStateButton m_csbtnDelete = null!;
    public ZVCUIComStateButton m_csbtnPlay = null!;
    public SceneObject m_objBtnBlue = null!;
    public Label m_lbBtnBlue = null!;
    public SceneObject m_objBtnOK = null!;

    public enum eButtonState_Top
    {
        None,
        Process,
        Help,
        Result,
        Delete,
    }

    public enum eButtonState_Bottom
    {
        None,
        Help,
        Move,
        OK,
    }

    public enum eEventState
    {
        None,
        Fail,
        MVP,
        Progress,
        Complete,
        Expired,
    }

    public void Init()
    {
        // The play button is missing here because its action depends on the state and is bound
        // with it.
        ZVCUtil.SetBindFunction(m_csbtnOnProgress, static () => Prompts.Say("SI_DP_WORLDMAP_PROGRESS_BUTTON_POPUP"));
        ZVCUtil.SetBindFunction(m_csbtnDelete, OnDelete);
    }

    void SetButtonNEventStateByCurr()
    {
        // Dives on the join tab are filled by SetDataForMyEventList and carry the state EventList,
        // so they too take the look of an own event.
        var (top, bottom, states) = m_TabState switch
        {
            eState.HelpList when m_cZVMCoopRaidData is { } call => LookOf(call),
            eState.JoinList when m_cZVMRaidResultData is { } result => LookOf(result),
            _ => LookOfOwn(),
        };
        // Of two that use the same mark, the later one.
        var failure = states.LastOrDefault(static state => state is eEventState.Fail or eEventState.Expired);
        // Each mark is switched both on and off, because a slot is reused for other rows and may
        // still show theirs.
        m_objProgress_R.SetActive(states.Contains(eEventState.Progress));
        m_objFail_R.SetActive(failure != eEventState.None);
        m_lbFail_R.Text = GetString(
            failure == eEventState.Fail ? "SI_DP_WORLDMAP_EVENT_STATE_FAIL" : "SI_DP_WORLDMAP_EVENT_STATE_TIME_EXPIRED"
        );
        m_objMyMVP.SetActive(states.Contains(eEventState.MVP));
        m_objComplete_R.SetActive(states.Contains(eEventState.Complete));

        m_csbtnOnProgress.Object.SetActive(top == eButtonState_Top.Process);
        m_objCoop.SetActive(top == eButtonState_Top.Help);
        m_objResult.SetActive(top == eButtonState_Top.Result);
        m_csbtnDelete.Object.SetActive(top == eButtonState_Top.Delete);

        // Help and Move share the blue button and differ only in its label and action.
        m_objBtnBlue.SetActive(bottom is eButtonState_Bottom.Help or eButtonState_Bottom.Move);
        m_objBtnOK.SetActive(bottom == eButtonState_Bottom.OK);
        m_lbBtnBlue.Text = GetString(bottom == eButtonState_Bottom.Help ? "SI_DP_WORLDMAP_HELP_BUTTON" : "SI_DP_WORLDMAP_GO_BUTTON");
        // Bound anew at each update, so that the click always fits the label shown.
        ZVCUtil.SetBindFunction(
            m_csbtnPlay,
            bottom switch
            {
                eButtonState_Bottom.Help => OpenRaid,
                eButtonState_Bottom.Move => OnClickBtn_Move,
                _ => OnClickBtn_OK,
            }
        );
    }

    (eButtonState_Top, eButtonState_Bottom, eEventState[]) LookOfOwn()
    {
        // Lost means that the boss still has HP and AreSoloTriesUsed is true for the held record.
        // This is tested before the end time, so a lost raid whose time has also run out reads as
        // failed, not expired.
        var isLost = m_ZVM_WORLDMAP_EVENT_TYPE == WET_RAID && HeldRaid is { curHP: > 0 } raid && raid.AreSoloTriesUsed();
        return isLost ? (eButtonState_Top.None, eButtonState_Bottom.OK, [eEventState.Fail])
            : IsEnded ? (eButtonState_Top.None, eButtonState_Bottom.OK, [eEventState.Expired])
            : (eButtonState_Top.Delete, eButtonState_Bottom.Move, []);
    }

    (eButtonState_Top, eButtonState_Bottom, eEventState[]) LookOf(ZVMCoopRaidData call)
    {
        // The order matters: a beaten boss is complete even if the raid is no longer going on, and
        // a held record means progress only while it is.
        var state =
            call.curHP <= 0 ? eEventState.Complete
            : !call.IsOnGoing() ? eEventState.Fail
            : HeldRaid is not null ? eEventState.Progress
            : eEventState.None;
        // Expired comes first so that a following Fail replaces it on their shared mark. Expired
        // with Complete shows both marks.
        return IsEnded
            ? (eButtonState_Top.None, eButtonState_Bottom.OK, [eEventState.Expired, state])
            : (eButtonState_Top.Help, eButtonState_Bottom.Help, [state]);
    }

    (eButtonState_Top, eButtonState_Bottom, eEventState[]) LookOf(ZVMRaidResultData result)
    {
        // Out of time, or no longer going on with HP left: the remaining HP alone decides between
        // Fail and Complete.
        if (IsEnded || (result.curHP > 0 && !result.IsOnGoing()))
        {
            var end = result.curHP > 0 ? eEventState.Fail : eEventState.Complete;
            return (eButtonState_Top.Result, eButtonState_Bottom.OK, [end]);
        }

        // The first fighter is the best one only because SetRaidInfo has sorted this same list in
        // place before. A missing list gives no MVP.
        var isBest = result.raidJoinDataList?.FirstOrDefault()?.userUID == User.m_UserUID;
        var best = isBest ? eEventState.MVP : eEventState.None;
        // Within the time limit, a beaten boss offers its result. An unbeaten one offers deletion
        // only while isCoop is false; otherwise the progress button stands in its place.
        return result.curHP <= 0 ? (eButtonState_Top.Result, eButtonState_Bottom.OK, [best, eEventState.Complete])
            : result.isCoop ? (eButtonState_Top.Process, eButtonState_Bottom.Move, [best, eEventState.Progress])
            : (eButtonState_Top.Delete, eButtonState_Bottom.Move, [best, eEventState.Progress]);
    }

    /// <summary>
    /// Looked up at each use, so the next update sees a record that was added, changed or removed.
    /// Null means that the client holds none.
    /// </summary>
    ZVMRaidDetailData? HeldRaid => Manager.GetZVCRaidDataMgr().Find(m_eventUID);

    void OnClickBtn_Move()
    {
        if (m_ZVM_WORLDMAP_EVENT_TYPE == WET_RAID)
        {
            OpenRaid();
        }
        else
        {
            // Only SetDataForMyEventList sets the callback. Help and join rows are raids and take
            // the other branch.
            dOnMove?.Invoke(m_cityID, m_eventID, m_eventUID);
        }
    }

    void OpenRaid()
    {
        // The raid scene has to know its raid before the change to it begins.
        Manager.Get_ZVC_SCEN_RAID()?.SetRaidUID(m_eventUID);
        Manager.ScenChangeFade(ZVM_SCEN_ID.NSI_RAID);
    }

    void OnClickBtn_OK()
    {
        // The type is tested first because a dive row also carries the state EventList, which
        // would otherwise lead it to the raid branches.
        if (m_ZVM_WORLDMAP_EVENT_TYPE == WET_DIVE)
        {
            ZVCPacketSender.Send_ZVMPacket_WORLDMAP_REMOVE_EVENT_DUNGEON_REQ(m_cityID);
        }
        else if (m_TabState == eState.JoinList && m_cZVMRaidResultData is { curHP: <= 0 } result)
        {
            // A beaten raid shows its fighters instead of opening the raid scene. If the stage is
            // unknown, nothing opens.
            if (ZVMRaidTemplet.Find(result.stageID) is { } stage)
            {
                ZVC_SCEN_WORLDMAP.OpenTopPlayerPopup(stage, result.raidJoinDataList ?? [], result.raidUID);
            }
        }
        else if (m_TabState == eState.JoinList || (m_TabState == eState.EventList && HeldRaid is { curHP: > 0 }))
        {
            OpenRaid();
        }
        else if (m_TabState == eState.HelpList)
        {
            // The call is over, and the new list no longer has it.
            ZVCPacketSender.Send_ZVMPacket_RAID_COOP_LIST_REQ();
        }
    }

    void OnDelete()
    {
        if (User.m_WorldmapData.GetCityData(m_cityID) is not { } city)
        {
            return;
        }

        // A join row has been begun by definition. A begun dive carries the state EventList, so
        // its city's event group has to tell.
        var isBegun = m_TabState == eState.JoinList || city.worldMapEventGroup.IsDiveUnderWay(User);
        // Gives the middle of the warning's key, such as ON_GOING_DIVE or NEW_RAID.
        var which = (isBegun ? "ON_GOING_" : "NEW_") + (m_ZVM_WORLDMAP_EVENT_TYPE == WET_DIVE ? "DIVE" : "RAID");
        // The request is sent only on confirmation. It uses the city captured here, since the slot
        // may show another row by then.
        ZVCPopupWorldmapEventOKCancel.Instance?.Open(
            GetString($"SI_DP_WORLDMAP_EVENT_POPUP_OK_CANCEL_{which}_DELETE_WARN"),
            city,
            m_ZVM_WORLDMAP_EVENT_TYPE,
            level,
            () => ZVCPacketSender.Send_ZVMPacket_WORLDMAP_EVENT_CANCEL_REQ(city.cityID)
        );
    }
}
