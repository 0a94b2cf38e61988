/*
 * Shows the decks that others lend, keeps one of them selected by its friend code and reports the
 * confirmed one to the owner. Init wires the cells and buttons once; Open then takes a list, sorts
 * it and fills the cells through ProvideData. A tap only stores the code and calls the owner back.
 * The marks on the cells and the lock of the confirm button change in UpdateSelectUI, which the
 * owner is to call after opening or selecting.
 */
using static Veltrane.Client.ZVCUnitSortSystem;

namespace Veltrane.Client;

/// <summary>The decks that friends, guild members and strangers lend for a warfare map.</summary>
public sealed class ZVCDeckViewSupportList : Component
{
    /// <summary>
    /// Only the right-hand number of the count label. Open does not shorten a longer list.
    /// </summary>
    const int MostSupporters = 60;

    List<WarfareSupporterListData> m_dataList = [];
    CellPool<ZVCUIDeckViewSupportSlot>? cells;
    Action? dOnSelectSlot;
    /// <summary>
    /// May be null, and then no supporter is refused for lack of a place.
    /// </summary>
    Func<long, bool>? dIsValidSupport;
    /// <summary>
    /// The power option has no key of its own in Sorted: each supporter gets 0 there, so army power
    /// decides. The low and high variants of level and login time sort alike, highest or latest
    /// first.
    /// </summary>
    eSortOption m_currentSortOption = eSortOption.Power_High;
    /// <summary>
    /// A friend code, with 0 for nobody. It outlives Close and is reset only by Clear.
    /// </summary>
    long m_selectedCode;

    public LoopingList m_scrollList = null!;
    public ZVCUIDeckViewSupportSlot m_pfbSlot = null!;
    public ZVCUIComStateButton m_btnConfirm = null!;
    public Label m_lbCount = null!;
    public ZVCUIComToggle m_tglSort = null!;
    public Label m_lbSort = null!;
    public ZVCPopupSort m_popupSort = null!;

    public bool IsOpen { get; private set; }

    /// <summary>
    /// Exactly zero time left already counts as rested.
    /// </summary>
    public static bool IsCooltime(WarfareSupporterListData friend) =>
        ZVCUIDeckViewSupportSlot.RestLeft(friend.lastUsedDate) > TimeSpan.Zero;

    /// <summary>Friends first, then guild members, then those who have rested; within these by the option, then by power.</summary>
    public static List<WarfareSupporterListData> Sorted(IEnumerable<WarfareSupporterListData> supporters, eSortOption option) =>
        [
            .. supporters
                .OrderBy(IsGuest)
                .ThenByDescending(static one => ZVCGuildManager.IsGuildMember(CodeOf(one)))
                .ThenBy(IsCooltime)
                .ThenByDescending(one =>
                    option switch
                    {
                        eSortOption.LoginTime_Latly or eSortOption.LoginTime_Old => one.lastLoginDate.Ticks,
                        eSortOption.Player_Level_Low or eSortOption.Player_Level_High => one.commonProfile.level,
                        _ => 0,
                    }
                )
                .ThenByDescending(static one => one.deckData?.CalculateArmyPower())
                .ThenBy(CodeOf),
        ];

    public void Init(ZVCUIDeckViewer deckViewer, Action onSelectSlot, Action<long> onConfirmBtn)
    {
        dOnSelectSlot = onSelectSlot;
        cells = new(m_scrollList, m_pfbSlot, ProvideData, static slot => slot.Init());
        ZVCUtil.SetScrollHotKey(m_scrollList, deckViewer);
        // Lets a press on the locked button still reach OnConfirmButton, which then tells the
        // reason.
        m_btnConfirm.m_bGetCallbackWhileLocked = true;
        ZVCUtil.SetBindFunction(m_btnConfirm, () => OnConfirmButton(onConfirmBtn));
        ZVCUtil.SetToggleValueChangedDelegate(m_tglSort, OnSortMenuOpen);
        m_popupSort.m_Menu.Closed = _ => m_tglSort.Select(false, bForce: true);
        Object.Hide();
    }

    public void Open(List<WarfareSupporterListData> list, Func<long, bool>? validSupport)
    {
        // While the list is open, a second call is ignored together with its list and check; Close
        // has to come first.
        if (IsOpen)
        {
            return;
        }

        (IsOpen, dIsValidSupport, m_dataList) = (true, validSupport, list);
        Object.Show();
        RefreshList();
        m_lbCount.Text = $"{list.Count}/{MostSupporters}";
        // RefreshList has sorted by now, so this picks the top cell. A code kept from the last
        // time is not replaced, even if nobody in the new list has it.
        if (m_selectedCode == 0 && m_dataList is [var first, ..])
        {
            m_selectedCode = CodeOf(first);
        }
    }

    /// <summary>The selection is kept for the next time.</summary>
    public void Close()
    {
        IsOpen = false;
        Object.Hide();
    }

    public void Clear() => (m_selectedCode, m_dataList) = (0, []);

    /// <summary>
    /// Null when the stored code is not in the current list, which also locks the confirm button.
    /// </summary>
    public WarfareSupporterListData? GetSelectedData() => m_dataList.Find(one => CodeOf(one) == m_selectedCode);

    public void UpdateSelectUI()
    {
        // Only the cells in view need this; the others get their mark from ProvideData when they
        // scroll in.
        foreach (var slot in cells?.Shown ?? [])
        {
            slot.SelectUI(slot.SuppoterCode == m_selectedCode);
        }

        UpdateButtonUI();
    }

    static long CodeOf(WarfareSupporterListData supporter) => supporter.commonProfile.friendCode;

    static bool IsGuest(WarfareSupporterListData supporter) => !ZVCFriendManager.IsFriend(CodeOf(supporter));

    void UpdateButtonUI() =>
        m_btnConfirm.SetLock(GetSelectedData() is not { } chosen || IsCooltime(chosen) || dIsValidSupport?.Invoke(m_selectedCode) == false);

    void OnConfirmButton(Action<long> onConfirmed)
    {
        // A press on the locked button names the cooldown before the missing place, and stays
        // silent if nobody is selected.
        if (!m_btnConfirm.m_bLock)
        {
            onConfirmed(m_selectedCode);
        }
        else if (GetSelectedData() is { } chosen)
        {
            Prompts.Say(IsCooltime(chosen) ? "NEC_FAIL_WARFARE_FRIEND_ON_COOLDOWN" : "SI_WARFARE_SUPPORT_NO_PLACE");
        }
    }

    void ProvideData(ZVCUIDeckViewSupportSlot slot, int index)
    {
        slot.SetData(m_dataList[index], IsGuest(m_dataList[index]), SelectSlot);
        slot.SelectUI(slot.SuppoterCode == m_selectedCode);
    }

    void SelectSlot(long selectedCode)
    {
        // Stored before the callback, so that the owner already reads the new choice from
        // GetSelectedData.
        m_selectedCode = selectedCode;
        dOnSelectSlot?.Invoke();
    }

    void OnSortMenuOpen(bool bValue) => m_popupSort.OpenSquadSortMenu(m_currentSortOption, OnSort, bValue);

    void OnSort(List<eSortOption> sortOptionList)
    {
        // Only the first option counts; the later sort keys are fixed in Sorted.
        m_currentSortOption = sortOptionList[0];
        m_popupSort.Close();
        RefreshList();
        UpdateSelectUI();
    }

    void RefreshList()
    {
        m_lbSort.Text = GetSortName(m_currentSortOption);
        // Sorted builds a new list, so the one given to Open keeps its order.
        m_dataList = Sorted(m_dataList, m_currentSortOption);
        m_scrollList.TotalCount = m_dataList.Count;
        m_scrollList.PrepareCells();
        m_scrollList.JumpTo(0);
    }
}
