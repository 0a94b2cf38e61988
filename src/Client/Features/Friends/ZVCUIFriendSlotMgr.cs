/*
 * Keeps the people of one list and feeds them to the rows of a looping list. Set replaces them
 * all, Add and Remove change single ones, and Select marks one; each ends in Refresh, which hands
 * the new count to the list and has it redrawn. Sort keeps the people in the chosen order, so that
 * a row's index is also its index in people.
 */
namespace Veltrane.Client;

/// <summary>The people of the list that is shown, in the order that the player has chosen.</summary>
sealed class ZVCUIFriendSlotMgr
{
    readonly LoopingList list;
    List<FriendListData> people = [];
    /// <summary>
    /// The type of the list as replied, so it can be FST_FRIEND_SEARCH_RECOMMEND while the top menu
    /// counts the same list as FST_FRIEND_SEARCH.
    /// </summary>
    ZVCUIFriendSlot.FRIEND_SLOT_TYPE type;
    bool m_bAscend = true;
    FRIEND_SORT_TYPE m_FRIEND_SORT_TYPE;
    long selected;

    public ZVCUIFriendSlotMgr(LoopingList list, ZVCUIFriendSlot template)
    {
        this.list = list;
        // The callback reads type, people and selected when a row is filled. So Sort and Set may
        // put a new list in place of people without telling the pool.
        _ = new CellPool<ZVCUIFriendSlot>(
            list,
            template,
            (slot, index) => slot.SetData(type, people[index], people[index].commonProfile.friendCode == selected),
            static slot => slot.Init()
        );
    }

    public enum FRIEND_SORT_TYPE
    {
        FST_LAST_LOGIN,
        FST_LEVEL,
    }

    public int Count => people.Count;

    /// <summary>
    /// Setting it reorders the people at once, even if the value is the same.
    /// </summary>
    public FRIEND_SORT_TYPE SortType
    {
        get => m_FRIEND_SORT_TYPE;
        set
        {
            m_FRIEND_SORT_TYPE = value;
            Sort();
        }
    }

    /// <summary>Ascending begins with whoever was here last, or has the lowest level.</summary>
    public bool Ascend
    {
        set
        {
            m_bAscend = value;
            Sort();
        }
    }

    public void Set(ZVCUIFriendSlot.FRIEND_SLOT_TYPE slotType, IEnumerable<FriendListData> entries)
    {
        (type, people) = (slotType, [.. entries]);
        Sort();
        list.PrepareCells();
    }

    public void Add(FriendListData person)
    {
        // An entry with the same friend code goes first, so a person is listed once and with the
        // newest data.
        people.RemoveAll(other => other.commonProfile.friendCode == person.commonProfile.friendCode);
        people.Add(person);
        Sort();
    }

    public bool Remove(long friendCode)
    {
        // False tells the caller that nothing has changed, and the top menu then leaves its count
        // alone. After a removal the rest are still in order, so Refresh is enough.
        if (people.RemoveAll(person => person.commonProfile.friendCode == friendCode) == 0)
        {
            return false;
        }

        Refresh();
        return true;
    }

    /// <summary>Marks the one whose profile is open; 0 for nobody.</summary>
    public void Select(long friendCode)
    {
        // Kept apart from the people, so the mark survives sorting and a new list, and shows again
        // if that person is in it.
        selected = friendCode;
        Refresh();
    }

    void Sort()
    {
        // Levels 30, 10, 20 become 10, 20, 30 when ascending. For the last login it is the other
        // way round: ascending puts the latest date first, as it means the shortest absence. Equal
        // entries keep their order, as OrderBy is stable.
        people =
        [
            .. (m_FRIEND_SORT_TYPE, m_bAscend) switch
            {
                (FRIEND_SORT_TYPE.FST_LEVEL, true) => people.OrderBy(static person => person.commonProfile.level),
                (FRIEND_SORT_TYPE.FST_LEVEL, false) => people.OrderByDescending(static person => person.commonProfile.level),
                (_, true) => people.OrderByDescending(static person => person.lastLoginDate),
                _ => people.OrderBy(static person => person.lastLoginDate),
            },
        ];
        Refresh();
    }

    void Refresh()
    {
        list.TotalCount = people.Count;
        list.Refresh(force: true);
    }
}
