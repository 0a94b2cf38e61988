/*
 * Lists the people the player can answer or ask, and requests new ones from the server. Init must
 * come first, as it sets the role and connects the list and buttons. Request and Search just send;
 * Refresh later rebuilds people from the user's mentoring data, and Fill draws the rows from it. A
 * mentor's row reports whom it has asked, and Refresh leaves those out until ForgetAsked is
 * called.
 */
namespace Veltrane.Client;

/// <summary>Those who might become the player's mentor or, for a mentor, his mentee: found, recommended or inviting him.</summary>
public sealed class MentoringCandidates : Component
{
    /// <summary>
    /// Adding a uid does not touch the rows on display; it takes effect at the next Refresh.
    /// </summary>
    readonly HashSet<long> asked = [];
    List<(FriendListData Person, bool Invites)> people = [];
    MentoringIdentity own;

    public InputField m_ZVM_UI_FRIEND_TOP_SEARCH_INPUT_TEXT = null!;
    public ZVCUIComStateButton m_btnSearch = null!;
    public ZVCUIComStateButton m_ZVM_UI_FRIEND_TOP_SUBMENU_REFRESH = null!;
    public LoopingList m_MENTORING_INVITE_LIST_ScrollRect = null!;
    public ZVCUIMentoringSlot m_pfbSlot = null!;
    public SceneObject m_objEmpty = null!;

    /// <param name="identity">What the player is here.</param>
    public void Init(MentoringIdentity identity)
    {
        own = identity;
        _ = new CellPool<ZVCUIMentoringSlot>(m_MENTORING_INVITE_LIST_ScrollRect, m_pfbSlot, Fill, static row => row.Init());
        ZVCUtil.SetScrollHotKey(m_MENTORING_INVITE_LIST_ScrollRect);
        ZVCUtil.SetBindFunction(m_btnSearch, Search);
        ZVCUtil.SetBindFunction(m_ZVM_UI_FRIEND_TOP_SUBMENU_REFRESH, () => Request(bForce: true));
        m_ZVM_UI_FRIEND_TOP_SEARCH_INPUT_TEXT.Submitted.Add(_ => Search());
    }

    public void Request(bool bForce) => ZVCPacketSender.Send_kZVMPacket_MENTORING_RECEIVE_LIST_REQ(own, bForce);

    /// <summary>Whoever has been asked may be shown again.</summary>
    public void ForgetAsked() => asked.Clear();

    /// <summary>The lists that the server sent last. Those who invite the player come first, and once.</summary>
    public void Refresh()
    {
        // Without a user this is a default value whose lists can be null, so both are replaced by
        // empty ones below.
        var data = ZVCScenManager.CurrentUserData()?.MentoringData ?? default;
        var invited = data.lstInvited ?? [];
        var others = (data.lstRecommend ?? []).Where(one => !invited.Exists(other => Uid(other) == Uid(one)));
        // With 1 and 2 inviting and 2 and 3 recommended, the result is 1 and 2 as inviting, then
        // 3. Had 3 been asked already, it would be left out.
        people =
        [
            .. invited
                .Select(static one => (one, true))
                .Concat(others.Select(static one => (one, false)))
                .Where(one => !asked.Contains(Uid(one.Item1))),
        ];
        m_objEmpty.SetActive(people.Count == 0);
        // Set after people has been replaced, so that Fill receives indices that lie within the
        // new list.
        m_MENTORING_INVITE_LIST_ScrollRect.TotalCount = people.Count;
        m_MENTORING_INVITE_LIST_ScrollRect.JumpTo(0);
    }

    static long Uid(FriendListData person) => person.commonProfile.userUid;

    void Search()
    {
        var keyword = m_ZVM_UI_FRIEND_TOP_SEARCH_INPUT_TEXT.Text;
        // A blank keyword falls back to a forced request for the usual list.
        if (string.IsNullOrWhiteSpace(keyword))
        {
            Request(bForce: true);
        }
        else
        {
            ZVCPacketSender.Send_ZVMPacket_MENTORING_SEARCH_LIST_REQ(own, keyword);
        }
    }

    void Fill(ZVCUIMentoringSlot row, int index)
    {
        var (person, invites) = people[index];
        row.Object.Name = $"Person{Uid(person)}";
        // A mentee's row needs to know whether the person invites him; a mentor's row instead gets
        // a callback that records whom he asks.
        if (own == MentoringIdentity.Mentee)
        {
            row.SetData(person.commonProfile, person.lastLoginDate, invites);
        }
        else
        {
            row.SetDataForSearch(person.commonProfile, person.lastLoginDate, uid => asked.Add(uid));
        }
    }
}
