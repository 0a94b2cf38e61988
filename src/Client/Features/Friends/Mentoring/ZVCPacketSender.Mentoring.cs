/*
 * Builds the mentoring requests and hands each to Send with the same wait box type. Nothing comes
 * back to the caller: the answers arrive later in the OnRecv methods of ZVCPacketHandlersLobby,
 * which store them and redraw the views. Arguments go out as given, so callers check them first,
 * as ZVCUIMentoringSlot does for a uid of zero.
 */
using static Veltrane.Client.ZVC_OPEN_WAIT_BOX_TYPE;

namespace Veltrane.Client;

public static partial class ZVCPacketSender
{
    public static void Send_ZVMPacket_MENTORING_DATA_REQ() => Send(new ZVMPacket_MENTORING_DATA_REQ(), NOWBT_INVALID);

    /// <summary>
    /// Opening the mentee tab does not force; the refresh button does, and so does the panel when
    /// its mentees are of an earlier season.
    /// </summary>
    public static void Send_ZVMPacket_MENTORING_MATCH_LIST_REQ(bool bForce) =>
        Send(new ZVMPacket_MENTORING_MATCH_LIST_REQ { isForce = bForce }, NOWBT_INVALID);

    /// <summary>
    /// Here the identity is the asker's own role: a mentee looking for mentors sends Mentee.
    /// </summary>
    public static void Send_kZVMPacket_MENTORING_RECEIVE_LIST_REQ(MentoringIdentity mentoringIdentity, bool bForce) =>
        Send(new ZVMPacket_MENTORING_RECEIVE_LIST_REQ { identity = mentoringIdentity, isForce = bForce }, NOWBT_INVALID);

    public static void Send_ZVMPacket_MENTORING_SEARCH_LIST_REQ(MentoringIdentity mentoringIdentity, string keyword) =>
        Send(new ZVMPacket_MENTORING_SEARCH_LIST_REQ { identity = mentoringIdentity, keyword = keyword }, NOWBT_INVALID);

    public static void Send_ZVMPacket_MENTORING_DELETE_MENTEE_REQ(long deleteMenteeUID) =>
        Send(new ZVMPacket_MENTORING_DELETE_MENTEE_REQ { menteeUid = deleteMenteeUID }, NOWBT_INVALID);

    /// <summary>
    /// Here the identity is the role wanted of the other person: a mentee adding a mentor sends
    /// Mentor.
    /// </summary>
    public static void Send_ZVMPacket_MENTORING_ADD_REQ(MentoringIdentity mentoringType, long userUid) =>
        Send(new ZVMPacket_MENTORING_ADD_REQ { identity = mentoringType, userUid = userUid }, NOWBT_INVALID);

    public static void Send_ZVMPacket_MENTORING_ACCEPT_MENTOR_REQ(long userUid) =>
        Send(new ZVMPacket_MENTORING_ACCEPT_MENTOR_REQ { mentorUid = userUid }, NOWBT_INVALID);

    public static void Send_ZVMPacket_MENTORING_DISACCEPT_MENTOR_REQ(long userUid) =>
        Send(new ZVMPacket_MENTORING_DISACCEPT_MENTOR_REQ { mentorUid = userUid }, NOWBT_INVALID);

    public static void Send_ZVMPacket_MENTORING_INVITE_REWARD_LIST_REQ() =>
        Send(new ZVMPacket_MENTORING_INVITE_REWARD_LIST_REQ(), NOWBT_INVALID);

    /// <summary>
    /// A step is named by the number of mentees it requires, not by its place in the list.
    /// </summary>
    public static void Send_ZVMPacket_MENTORING_COMPLETE_INVITE_REWARD_REQ(int inviteSuccessRequireCnt) =>
        Send(new ZVMPacket_MENTORING_COMPLETE_INVITE_REWARD_REQ { inviteSuccessRequireCnt = inviteSuccessRequireCnt }, NOWBT_INVALID);

    public static void Send_ZVMPacket_MENTORING_COMPLETE_INVITE_REWARD_ALL_REQ() =>
        Send(new ZVMPacket_MENTORING_COMPLETE_INVITE_REWARD_ALL_REQ(), NOWBT_INVALID);

    public static void Send_ZVMPacket_MENTORING_SEASON_ID_REQ() => Send(new ZVMPacket_MENTORING_SEASON_ID_REQ(), NOWBT_INVALID);
}
