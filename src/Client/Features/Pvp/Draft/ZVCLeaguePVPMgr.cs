using static Veltrane.Model.DRAFT_PVP_ROOM_STATE;
using static Veltrane.Model.ZVM_TEAM_TYPE;

namespace Veltrane.Client;

/// <summary>
/// The client's side of a draft, in the league and between friends. The server owns the room and its clock, and sends it whole after every
/// change; this class keeps the last one, answers what the screens ask about it, and leads them from step to step.
/// </summary>
public static partial class ZVCLeaguePVPMgr
{
    public const int MaxGlobalBanCount = ZVMMain.LEAGUE_PVP_GLOBAL_BAN_UNIT_COUNT;

    static DraftPvpRoomData? m_DraftPvpRoomData;

    /// <summary>Waits for the scene, which has not started yet.</summary>
    static DraftPvpRoomData? m_ReservedPvpRoomData;
    static ZVM_TEAM_TYPE m_myTeamType;
    static bool m_LeagueRoomStarted;

    /// <summary>The opponent's pick that the player has asked to take away; -1 for none.</summary>
    static int m_requestedBanIndex = -1;

    public static DraftPvpRoomData? DraftRoomData => m_DraftPvpRoomData;

    /// <summary>Invalid for somebody who watches.</summary>
    public static ZVM_TEAM_TYPE MyTeamType => m_myTeamType;

    public static ZVM_TEAM_TYPE OponentTeamType => m_myTeamType == NTT_A1 ? NTT_B1 : NTT_A1;

    /// <summary>Also for whoever comes back after it.</summary>
    public static bool HasBannedOpponent => GetRightDraftTeamData() is { banishedUnitIndex: >= 0 };

    static DRAFT_PVP_ROOM_STATE State => m_DraftPvpRoomData?.roomState ?? INIT;

    public static DraftPvpRoomData.DraftTeamData? GetDraftTeamData(ZVM_TEAM_TYPE targetTeamType) =>
        m_DraftPvpRoomData?.draftTeamDataA.teamType == targetTeamType
            ? m_DraftPvpRoomData.draftTeamDataA
            : m_DraftPvpRoomData?.draftTeamDataB;

    public static DraftPvpRoomData.DraftTeamData? GetMyDraftTeamData() =>
        m_myTeamType is NTT_A1 or NTT_B1 ? GetDraftTeamData(m_myTeamType) : null;

    /// <summary>The player's own side, and for somebody who watches the one that begins.</summary>
    public static DraftPvpRoomData.DraftTeamData? GetLeftDraftTeamData() =>
        m_myTeamType == NTT_B1 ? m_DraftPvpRoomData?.draftTeamDataB : m_DraftPvpRoomData?.draftTeamDataA;

    public static DraftPvpRoomData.DraftTeamData? GetRightDraftTeamData() =>
        m_myTeamType == NTT_B1 ? m_DraftPvpRoomData?.draftTeamDataA : m_DraftPvpRoomData?.draftTeamDataB;

    public static ZVMAsyncUnitData? GetTeamLeaderUnit(bool isLeft) =>
        (isLeft ? GetLeftDraftTeamData() : GetRightDraftTeamData()) is { } team
            ? team.pickUnitList.ElementAtOrDefault(team.leaderIndex)
            : null;

    /// <summary>Whether somebody can still be banned or picked. Another form of the same person counts as the same.</summary>
    public static ZVCUnitSortSystem.eUnitState GetUnitSlotState(ZVM_UNIT_TYPE unitType, int unitID, bool checkMyTeamOnly)
    {
        if (unitType != ZVM_UNIT_TYPE.NUT_NORMAL)
        {
            return ZVCUnitSortSystem.eUnitState.NONE;
        }

        var (left, right) = (GetLeftDraftTeamData(), checkMyTeamOnly ? null : GetRightDraftTeamData());
        return IsBanned(left) || IsBanned(right) ? ZVCUnitSortSystem.eUnitState.LEAGUE_BANNED
            : IsPicked(left) ? ZVCUnitSortSystem.eUnitState.LEAGUE_DECKED_LEFT
            : IsPicked(right) ? ZVCUnitSortSystem.eUnitState.LEAGUE_DECKED_RIGHT
            : ZVCUnitSortSystem.eUnitState.NONE;

        bool IsBanned(DraftPvpRoomData.DraftTeamData? team) => team?.globalBanUnitIdList.Exists(IsSame) == true;

        bool IsPicked(DraftPvpRoomData.DraftTeamData? team) => team?.pickUnitList.Exists(pick => IsSame(pick.unitId)) == true;

        bool IsSame(int other) => ZVMUnitTempletBase.HasSameBaseUnit(other, unitID);
    }

    /// <summary>The places that the side fills in this turn.</summary>
    public static IReadOnlyList<int> GetPickEnabledSlot(ZVM_TEAM_TYPE teamType) => DraftTurns.PlacesOf(State, teamType);

    public static bool CanPickUnit(ZVM_TEAM_TYPE teamType) => teamType != NTT_INVALID && DraftTurns.SideOf(State) == teamType;

    /// <summary>Ship, operator and leader.</summary>
    public static bool CanPickETC() => State == PICK_ETC;

    /// <summary>The place that the side fills next; -1 unless it is its turn.</summary>
    public static int GetCurrentSelectedSlot(ZVM_TEAM_TYPE teamType) =>
        CanPickUnit(teamType) ? GetDraftTeamData(teamType)?.pickUnitList.Count ?? -1 : -1;

    public static bool IsObserver() =>
        ZVMOpenTagManager.IsSystemOpened(SystemOpenTagType.PVP_PRIVATE_OBSERVE_MODE) && m_myTeamType is not (NTT_A1 or NTT_B1);

    public static bool IsPlayer(long userUid) =>
        m_DraftPvpRoomData is { } room
        && (
            room.draftTeamDataA.userProfileData.commonProfile.userUid == userUid
            || room.draftTeamDataB.userProfileData.commonProfile.userUid == userUid
        );

    public static bool IsPrivate() => m_DraftPvpRoomData?.gameType == ZVM_GAME_TYPE.NGT_PVP_PRIVATE;

    public static bool CanLeaveRoom() => State is >= BAN_ALL and <= BAN_OPPONENT;

    [DropsPlayer]
    public static void ResetData()
    {
        (m_DraftPvpRoomData, m_ReservedPvpRoomData) = (null, null);
        (m_myTeamType, m_LeagueRoomStarted, m_requestedBanIndex) = (NTT_INVALID, false, -1);
    }

    static void UpdateMyTeamType()
    {
        var uid = ZVCScenManager.CurrentUserData()?.m_UserUID;
        m_myTeamType =
            m_DraftPvpRoomData is not { } room ? NTT_INVALID
            : room.draftTeamDataA.userProfileData.commonProfile.userUid == uid ? room.draftTeamDataA.teamType
            : room.draftTeamDataB.userProfileData.commonProfile.userUid == uid ? room.draftTeamDataB.teamType
            : NTT_INVALID;
    }
}
