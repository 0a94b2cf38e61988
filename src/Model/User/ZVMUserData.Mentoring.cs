/*
 * Keeps the player's mentoring state in one private struct: the season, the mentees, the
 * recommended and inviting mentors, the player's own mentor and the notice flags. The Update
 * methods replace whole parts, the Delete methods take one entry out of a list in place, and the
 * rest answer questions from the lists. A list may be null before its first update, which counts
 * as empty.
 */
namespace Veltrane.Model;

public sealed partial class ZVMUserData
{
    [NotWired]
    strMentoringData m_MyMentoringData;

    /// <summary>A copy, though its lists are shared.</summary>
    public strMentoringData MentoringData => m_MyMentoringData;

    /// <summary>
    /// The given list is stored itself, so DeleteMentee later removes the entry from the caller's
    /// list too.
    /// </summary>
    public void UpdateMyMenteeMatchList(List<MenteeInfo>? lstMatch) => m_MyMentoringData.lstMenteeMatch = lstMatch;

    public void UpdateReceiveList(List<FriendListData>? recommend, List<FriendListData>? invited)
    {
        m_MyMentoringData.lstRecommend = recommend;
        m_MyMentoringData.lstInvited = invited;
    }

    /// <summary>
    /// Both values change together, so a call with a null mentor also sets the graduation flag
    /// anew.
    /// </summary>
    public void UpdateMyMentor(FriendListData? myMentor, bool bGraduate)
    {
        m_MyMentoringData.MyMentor = myMentor;
        m_MyMentoringData.bMenteeGraduate = bGraduate;
    }

    public void UpdateMentoringSeasonID(int seasonID) => m_MyMentoringData.SeasonId = seasonID;

    public void SetMentoringNotify(bool bSet) => m_MyMentoringData.bMentoringNotify = bSet;

    /// <summary>
    /// Sets both flags to the same value; passing false therefore also clears a notice raised
    /// through SetMentoringNotify.
    /// </summary>
    public void SetMentorReward(bool isDue) => m_MyMentoringData.bMentorReward = m_MyMentoringData.bMentoringNotify = isDue;

    /// <summary>
    /// An entry without data compares null with the uid and is passed over.
    /// </summary>
    public void DeleteMentee(long deleteMenteeUID) =>
        RemoveFirst(m_MyMentoringData.lstMenteeMatch, mentee => mentee.data?.commonProfile.userUid == deleteMenteeUID);

    /// <summary>
    /// Matched by user uid, so another object for the same user will do.
    /// </summary>
    public void DeleteRecommandMentee(FriendListData menteeInfo) =>
        RemoveFirst(m_MyMentoringData.lstRecommend, one => one.commonProfile.userUid == menteeInfo.commonProfile.userUid);

    public void DeleteInvitedMentor(long deleteMentorUID) =>
        RemoveFirst(m_MyMentoringData.lstInvited, mentor => mentor.commonProfile.userUid == deleteMentorUID);

    /// <summary>
    /// Counts only mentees in the Graduated state.
    /// </summary>
    public int GetMenteeMissionCompletCnt() =>
        m_MyMentoringData.lstMenteeMatch?.Count(mentee => mentee.state == MentoringState.Graduated) ?? 0;

    /// <summary>
    /// Gives an empty string, not null, when the mentee is unknown or has no data.
    /// </summary>
    public string GetMenteeName(long menteeUID) =>
        m_MyMentoringData.lstMenteeMatch?.Find(mentee => mentee.data?.commonProfile.userUid == menteeUID)?.data?.commonProfile.nickname
        ?? "";

    /// <summary>
    /// The invitations are searched first. An empty nickname there counts as not found, so a name
    /// from the recommendations can still be returned.
    /// </summary>
    public string GetMentorName(long _mentorUID)
    {
        var invited = NameIn(m_MyMentoringData.lstInvited, _mentorUID);
        return string.IsNullOrEmpty(invited) ? NameIn(m_MyMentoringData.lstRecommend, _mentorUID) ?? "" : invited;
    }

    static string? NameIn(List<FriendListData>? list, long uid) =>
        list?.Find(one => one.commonProfile.userUid == uid)?.commonProfile.nickname;

    static void RemoveFirst<T>(List<T>? list, Predicate<T> match)
    {
        // The pattern rejects both the null of a missing list and the -1 of no match. Only the
        // first match goes; a duplicate further on stays.
        if (list?.FindIndex(match) is >= 0 and var index)
        {
            list.RemoveAt(index);
        }
    }

    /// <summary>
    /// Being a struct, it needs no set-up: the default value has null lists and false flags, which
    /// the methods above accept.
    /// </summary>
    public struct strMentoringData
    {
        public int SeasonId;
        public List<MenteeInfo>? lstMenteeMatch;

        /// <summary>Mentors that the server recommends.</summary>
        public List<FriendListData>? lstRecommend;

        /// <summary>Mentors that invited the player.</summary>
        public List<FriendListData>? lstInvited;

        public FriendListData? MyMentor;
        public bool bMenteeGraduate;
        public bool bMentoringNotify;

        /// <summary>A mentor's reward waits.</summary>
        public bool bMentorReward;
    }
}
