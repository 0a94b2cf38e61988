/*
 * Turns the state of the held room into screens: the ban screen up to BAN_COMPLETE, the main draft
 * screen from the first pick on, and the match screen at DRAFT_COMPLETE. InitDraftRoom stores a
 * room and asks for the room scene; when that scene calls OnRoomStarted, OnRoomStateChanged shows
 * the current step and a reserved room is replayed as an ordinary update. The screens are reached
 * through their loaded instances, so a step passes over one that is not loaded.
 */
using static Veltrane.Client.ZVCStringTable;
using static Veltrane.Model.DRAFT_PVP_ROOM_STATE;

namespace Veltrane.Client;

// Which screen shows a step, and what it says there.
public static partial class ZVCLeaguePVPMgr
{
    /// <summary>
    /// A missing scene manager counts as being elsewhere, because null never equals the scene id.
    /// </summary>
    static bool IsInRoomScene => ZVCScenManager.GetScenManager()?.GetNowScenID() == ZVM_SCEN_ID.NSI_GAUNTLET_LEAGUE_ROOM;

    static ZVCUIGauntletLeagueGlobalBan? GlobalBan => ZVCUIGauntletLeagueGlobalBan.LoadedInstance;

    static ZVCUIGauntletLeagueMain? Main => ZVCUIGauntletLeagueMain.LoadedInstance;

    static ZVCUIGauntletLeagueMatch? Match => ZVCUIGauntletLeagueMatch.LoadedInstance;

    /// <summary>The scene has started: it shows the step that it was entered with, and then what has come since.</summary>
    public static void OnRoomStarted()
    {
        m_LeagueRoomStarted = true;
        if (m_DraftPvpRoomData is not null)
        {
            OnRoomStateChanged();
        }

        UpdateReservedRoomData();
    }

    static void InitDraftRoom(DraftPvpRoomData room)
    {
        Log.Debug($"[DRAFT] InitDraftRoom [{room.roomState}]");
        (m_LeagueRoomStarted, m_DraftPvpRoomData, m_requestedBanIndex) = (false, room, -1);
        // Compares the user's id with both sides of the room stored just above, so it must follow
        // that assignment. It must also precede GetMyDraftTeamData, which gives null until the
        // team type is A1 or B1.
        UpdateMyTeamType();
        if (GetMyDraftTeamData() is { } own)
        {
            ZVCScenManager.GetScenManager()?.Get_ZVC_SCEN_FRIEND()?.m_UserProfileData = own.userProfileData;
        }

        EnterRoomScene();
    }

    static void EnterRoomScene()
    {
        // Skipped when the room scene is already showing, so a second room does not fade into the
        // same scene again.
        if (!IsInRoomScene)
        {
            ZVCScenManager.GetScenManager()?.ScenChangeFade(ZVM_SCEN_ID.NSI_GAUNTLET_LEAGUE_ROOM);
        }
    }

    static void UpdateReservedRoomData()
    {
        var reserved = m_ReservedPvpRoomData;
        // Cleared before the room is handed on, so that it is replayed once only, and a room that
        // OnRecv might reserve in turn is not wiped afterwards.
        m_ReservedPvpRoomData = null;
        if (reserved is not null)
        {
            Log.Info($"[League][Relogin] RoomState[{reserved.roomState}]");
            OnRecv(new ZVMPacket_LEAGUE_PVP_UPDATED_NOT { roomData = reserved });
        }
    }

    static void OnRoomStateChanged()
    {
        CheckLeaveRoomState();
        switch (State)
        {
            // State also falls back to INIT when no room is held, so this case does not prove that
            // there is one.
            case INIT:
                LogStep("OpenGlobalBan");
                GlobalBan?.RefreshBanProgress();
                break;
            case BAN_ALL:
                LogStep("OpenCandidateList");
                GlobalBan?.OpenCandidateList();
                // Whoever comes back may have banned somebody already.
                RefreshBanProgress();
                break;
            case BAN_COMPLETE:
                LogStep("OpenFinalResult");
                GlobalBan?.ShowFinalResult();
                break;
            case PICK_UNIT_1:
                LogStep("OpenPickSequence");
                ShowPicks();
                // Repeated because ShowPicks may only now have opened the main screen, after the
                // call at the top.
                CheckLeaveRoomState();
                ShowPickNotice();
                break;
            // Depends on the numeric order of the enum: a state added between PICK_UNIT_2 and
            // PICK_UNIT_8 would be handled here too.
            case >= PICK_UNIT_2 and <= PICK_UNIT_8:
                LogStep("RefreshPickProgress");
                RefreshPickProgress(roomStateChanged: true);
                ShowPickNotice();
                break;
            case BAN_OPPONENT:
                LogStep("RefreshPickProgress");
                RefreshPickProgress(roomStateChanged: true);
                // The observer test comes first, because HasBannedOpponent looks at the right
                // side, which exists for an observer too.
                Guide(
                    IsObserver() ? "SI_DP_GAUNTLET_LEAGUE_PICK_SEQUENCE_BAN_OBSERVER"
                    : HasBannedOpponent ? "SI_DP_GAUNTLET_LEAGUE_PICK_SEQUENCE_WAIT"
                    : "SI_DP_GAUNTLET_LEAGUE_PICK_SEQUENCE_LOCAL_BAN"
                );
                break;
            case PICK_ETC:
                LogStep("RefreshPickProgress");
                RefreshPickProgress(roomStateChanged: true);
                break;
            case DRAFT_COMPLETE:
                LogStep("RefreshPickProgress");
                RefreshPickProgress(roomStateChanged: true);
                Main?.HideSequenceGuidePopup();
                Main?.Close();
                // The room cannot be null here: without one State would be INIT and not
                // DRAFT_COMPLETE.
                Match?.Open(m_DraftPvpRoomData!.stateEndTime);
                break;
        }
    }

    static void LogStep(string step) => Log.Debug($"[DRAFT] {step} [{State}]");

    static void CheckLeaveRoomState()
    {
        GlobalBan?.SetLeaveRoomState();
        Main?.SetLeaveRoomState();
    }

    static void RefreshBanProgress()
    {
        if (GetLeftDraftTeamData() is { } left && GetRightDraftTeamData() is { } right)
        {
            // The left side's bans are passed as a list, but of the right side's only the number.
            GlobalBan?.RefreshMyBanUnitList(left.globalBanUnitIdList, right.globalBanUnitIdList.Count);
        }

        GlobalBan?.RefreshBanProgress();
    }

    /// <summary>The bans make room for the picks, wherever in the draft the player comes in.</summary>
    static void ShowPicks()
    {
        ZVCUIGauntletLeagueGlobalBan.CheckInstanceAndClose();
        // An open screen is left alone, so this can run on every refresh without starting the unit
        // selection anew.
        if (Main is { IsOpen: false } main)
        {
            main.Open(m_DraftPvpRoomData!.stateEndTime);
            if (!IsObserver())
            {
                main.OpenUnitSelect();
            }
        }
    }

    static void RefreshPickProgress(bool roomStateChanged)
    {
        // Whoever comes back at PICK_UNIT_5, say, has not passed through PICK_UNIT_1 here, so the
        // pick screen must be opened on this path as well.
        ShowPicks();
        Main?.RefreshDraftData(m_DraftPvpRoomData!.stateEndTime, roomStateChanged);
        // A change within a step only refreshes the data; the animation and the ship selection
        // belong to the start of a step.
        if (!roomStateChanged)
        {
            return;
        }

        Main?.UpdatePickAnimation();
        if (State == PICK_ETC)
        {
            // Whoever comes back with a leader chosen has nothing left to choose.
            if (GetMyDraftTeamData() is { leaderIndex: >= 0 })
            {
                ShowChoicesMade();
            }
            else
            {
                // Somebody who watches also lands here, since GetMyDraftTeamData gives null for
                // him.
                Main?.OpenShipSelect(IsObserver());
            }
        }
    }

    static void ShowChoicesMade()
    {
        Main?.ApplyPickETCResults();
        // A leader index of -1 means that the other side has not chosen yet, so the player is told
        // to wait.
        if (GetRightDraftTeamData() is { leaderIndex: -1 })
        {
            Guide("SI_DP_GAUNTLET_LEAGUE_PICK_SEQUENCE_WAIT");
        }
    }

    /// <summary>Whose turn it is, and how many units of how many they have.</summary>
    static void ShowPickNotice()
    {
        if (IsObserver())
        {
            Guide("SI_DP_GAUNTLET_LEAGUE_PICK_SEQUENCE_OBSERVER");
            return;
        }

        var isOwn = CanPickUnit(m_myTeamType);
        var side = isOwn ? m_myTeamType : OponentTeamType;
        // An empty list of places fits no pattern here, and then no notice is shown. The count is
        // the side's picks so far less its first place of the turn: with places 1 and 2 and one
        // unit picked it is 1 - 1, shown as 0/2, and after the next pick 1/2. Math.Min keeps it
        // from passing the number of places.
        if (GetPickEnabledSlot(side) is [var first, ..] places)
        {
            var text = GetString(isOwn ? "SI_DP_GAUNTLET_LEAGUE_PICK_SEQUENCE_USER" : "SI_DP_GAUNTLET_LEAGUE_PICK_SEQUENCE_OPPONENT");
            Main?.ShowSequenceGuidePopup($"{text} {Math.Min(GetCurrentSelectedSlot(side) - first, places.Count)}/{places.Count}");
        }
    }

    static void Guide(string key) => Main?.ShowSequenceGuidePopup(GetString(key));
}
