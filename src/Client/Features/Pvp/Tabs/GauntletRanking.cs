namespace Veltrane.Client;

/// <summary>The rankings of one mode: three lists of which one is shown. Each begins short, and is asked for whole when the player scrolls it.</summary>
public sealed class GauntletRanking : Component
{
    readonly Dictionary<RANK_TYPE, List<ZVMUserSimpleProfileData>> lists = [];

    /// <summary>Those that have come since the lobby was opened. One whose reply was lost is asked for at its next showing.</summary>
    readonly HashSet<RANK_TYPE> received = [];

    readonly HashSet<RANK_TYPE> whole = [];
    readonly PendingLists<RANK_TYPE> pending = new();
    readonly HashSet<RANK_TYPE> opened = [];
    Action<RANK_TYPE, bool>? ask;
    ZVM_GAME_TYPE type;

    /// <summary>By kind: my league, everyone, friends.</summary>
    public List<ZVCUIComToggle> m_lstToggle = [];
    public LoopingList m_List = null!;
    public ZVCUIGauntletLRSlot m_pfbSlot = null!;
    public SceneObject m_objEmptyList = null!;

    public RANK_TYPE Current { get; private set; }

    /// <summary>The player has chosen another list.</summary>
    [NotInLayout]
    public Action<RANK_TYPE>? Changed;

    /// <param name="request">Asks the server for a list; true for the whole of it.</param>
    public void Init(ZVM_GAME_TYPE gameType, Action<RANK_TYPE, bool> request)
    {
        (type, ask) = (gameType, request);
        _ = new CellPool<ZVCUIGauntletLRSlot>(
            m_List,
            m_pfbSlot,
            (slot, index) => slot.SetUI(lists[Current].ElementAtOrDefault(index), index + 1, type),
            slot => slot.Init(AskWhole)
        );
        m_List.Wheeled = (_, _, _) => AskWhole();
        ZVCUtil.SetScrollHotKey(m_List, onScroll: AskWhole);
        foreach (var (index, toggle) in m_lstToggle.Index())
        {
            ZVCUtil.SetToggleValueChangedDelegate(
                toggle,
                isOn =>
                {
                    if (isOn)
                    {
                        Show((RANK_TYPE)index);
                    }
                }
            );
        }
    }

    /// <summary>Called on closing, so that the next opening asks for the lists anew.</summary>
    public void Forget()
    {
        received.Clear();
        whole.Clear();
        pending.Clear();
        opened.Clear();
    }

    public void Open(RANK_TYPE kind)
    {
        m_List.PrepareCells();
        var toggle = m_lstToggle[(int)kind];
        toggle.Select(false, bForce: true);
        toggle.Select(true);
    }

    public void AskAgain()
    {
        received.Remove(Current);
        whole.Remove(Current);
        pending.End(Current);
        Show(Current);
    }

    public void Take(RANK_TYPE kind, List<ZVMUserSimpleProfileData> people)
    {
        received.Add(kind);
        lists[kind] = kind == RANK_TYPE.FRIEND ? [.. people.OrderByDescending(static one => one.pvpScore)] : people;
        if (pending.End(kind) || people.Count < ZVMPvpCommonConst.Instance.RANK_SIMPLE_COUNT)
        {
            whole.Add(kind);
        }

        if (kind == Current)
        {
            Refresh();
        }
    }

    void Show(RANK_TYPE kind)
    {
        Current = kind;
        Changed?.Invoke(kind);
        if (!received.Contains(kind))
        {
            ask?.Invoke(kind, false);
        }

        Refresh();
    }

    void AskWhole()
    {
        if (!whole.Contains(Current) && pending.Begin(Current))
        {
            ask?.Invoke(Current, true);
        }
    }

    void Refresh()
    {
        lists.TryAdd(Current, []);
        var count = lists[Current].Count;
        m_List.TotalCount = count;
        m_objEmptyList.SetActive(Current == RANK_TYPE.FRIEND && count == 0);
        if (count > 0 && opened.Add(Current))
        {
            m_List.StopMovement();
            m_List.Repopulate();
        }
        else
        {
            m_List.Refresh(force: true);
        }
    }
}
