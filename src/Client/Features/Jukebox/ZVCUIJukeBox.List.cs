/*
 * Keeps the jukebox's list of pieces in playing order, fills its slots and finds the next or
 * previous piece. ShowList rebuilds m_lstBGMData from all pieces or the favourites, shuffled if
 * asked, and queues pieces of unknown length, which MeasureNext takes one at a time. The player
 * part calls GetPlayMusicID, which walks this same list, so what is shown is also what is played.
 */
namespace Veltrane.Client;

public sealed partial class ZVCUIJukeBox
{
    const float ScrollSeconds = 0.4f;

    public ZVCUIComToggle m_ctglTotalList = null!;
    public ZVCUIComToggle m_ctglFavoriteList = null!;
    public ZVCUIComToggle m_ctglRandom = null!;
    public LoopingList m_LoopScroll = null!;
    public SceneObject m_objNone = null!;
    public ZVCJukeBoxSlot m_pfbJukeBoxSlot = null!;

    /// <summary>In the order of playing.</summary>
    List<ZVCBGMInfoTemplet> m_lstBGMData = [];
    List<int> m_lstNewOpendBGMKeys = [];
    LIST_TYPE m_curListType;

    /// <summary>Measured one a frame, or the opening would wait for all of them.</summary>
    Queue<ZVCBGMInfoTemplet> unmeasured = [];

    public enum LIST_TYPE
    {
        TOTAL,
        FAVORITE,
    }

    /// <summary>The next open piece after the one at <paramref name="start"/>, or before it; 0 if there is none.</summary>
    /// <param name="wraps">Forward only: backward it always does.</param>
    public static int FindNeighbour(IReadOnlyList<(int ID, bool IsOpen)> list, int start, bool forward, bool wraps)
    {
        // Without wrapping only the rows after start count: in a list of 5 with start 3 that is
        // one step, and from the last row none. Otherwise there are as many steps as rows, so the
        // last one lands on start itself and a lone open piece is its own neighbour.
        var steps = forward && !wraps ? list.Count - 1 - start : list.Count;
        // Going back adds Count - step to keep the index from turning negative: in a list of 5
        // with start 1, the steps reach 0, 4, 3, 2 and 1. If no piece is open, the default tuple
        // supplies the 0.
        return Enumerable
            .Range(1, steps)
            .Select(step => list[(start + (forward ? step : list.Count - step)) % list.Count])
            .FirstOrDefault(static track => track.IsOpen)
            .ID;
    }

    void InitList()
    {
        _ = new CellPool<ZVCJukeBoxSlot>(m_LoopScroll, m_pfbJukeBoxSlot, ProvideSlot, static slot => slot.Init());
        m_LoopScroll.PrepareCells();
        ZVCUtil.SetScrollHotKey(m_LoopScroll);
        m_ctglTotalList.OnValueChanged.Add(OnClickTotalListToggle);
        m_ctglFavoriteList.OnValueChanged.Add(OnClickFavoriteListToggle);
        m_ctglRandom.OnValueChanged.Add(OnClickRandomToggle);
    }

    void OnClickTotalListToggle(bool isOn)
    {
        if (isOn)
        {
            ShowList(LIST_TYPE.TOTAL);
        }
    }

    void OnClickFavoriteListToggle(bool isOn)
    {
        if (isOn)
        {
            ShowList(LIST_TYPE.FAVORITE);
        }
    }

    void OnClickRandomToggle(bool _)
    {
        // Rebuilds the current list, since the order of playing changes with the toggle, then
        // scrolls back to the current piece.
        ShowList(m_curListType);
        PointOut(m_CurBGMInfoTemplet);
    }

    void ShowList(LIST_TYPE type)
    {
        m_curListType = type;
        var tracks = type == LIST_TYPE.TOTAL ? Tracks : Favourites.Read().Select(ZVCBGMInfoTemplet.Find).OfType<ZVCBGMInfoTemplet>();
        // False sorts before true and OrderBy is stable, so in the total list the current piece
        // moves to the front and the rest stay shuffled. Playing forward from it then passes
        // through all the others. For favourites the key is true throughout and the shuffle
        // stands.
        m_lstBGMData = m_ctglRandom.m_bChecked
            ? [.. tracks.Shuffle().OrderBy(track => type != LIST_TYPE.TOTAL || track != m_CurBGMInfoTemplet)]
            : [.. tracks];
        if (m_lstBGMData.Count == 0)
        {
            Log.Info($"<color=red>m_curListType : {type} 리스트가 0</color>");
        }

        // Locked pieces are left out because their slots show no time. Replacing the queue drops
        // whatever was still waiting from the previous list.
        unmeasured = new(m_lstBGMData.Where(static track => KnownLengthOf(track) is null && CheckOpenCond(track)));
        m_objNone.SetActive(m_lstBGMData.Count == 0);
        m_LoopScroll.TotalCount = m_lstBGMData.Count;
        m_LoopScroll.JumpTo(0);
    }

    void MeasureNext()
    {
        // A piece that yields no length leaves the queue too and is not tried again until the list
        // is rebuilt.
        if (unmeasured.TryDequeue(out var track) && LengthOf(track) is not null)
        {
            m_LoopScroll.Refresh();
        }
    }

    void ProvideSlot(ZVCJukeBoxSlot slot, int index)
    {
        var track = m_lstBGMData[index];
        slot.SetData(
            track,
            OnClickJukeBoxSlot,
            Favourites.Read().Contains(track.Key),
            CheckOpenCond(track),
            m_lstNewOpendBGMKeys.Contains(track.Key)
        );
        slot.SetStat(track == m_CurBGMInfoTemplet);
    }

    void PointOut(ZVCBGMInfoTemplet? track)
    {
        m_LoopScroll.Refresh();
        // FindIndex gives -1 when the piece is not in this list, and then nothing scrolls.
        if (m_lstBGMData.FindIndex(row => row == track) is >= 0 and var index)
        {
            m_LoopScroll.ScrollTo(index, ScrollSeconds, centered: true);
        }
    }

    void OnClickJukeBoxSlot(int musicID)
    {
        // A click on the current piece is ignored, so it does not start over.
        if (musicID != m_CurBGMInfoTemplet?.Key)
        {
            OnSelectedMusic(musicID);
            PlayMusic();
        }
    }

    int GetPlayMusicID(bool forward)
    {
        var start = m_lstBGMData.FindIndex(row => row == m_CurBGMInfoTemplet);
        // The current piece may be missing from the list, for instance after a change to
        // favourites. Favourites then begin with their first row; the total list gives 0, which
        // makes Step stop.
        if (start < 0)
        {
            return m_curListType == LIST_TYPE.FAVORITE && m_lstBGMData.Count > 0 ? m_lstBGMData[0].Key : 0;
        }

        var list = m_lstBGMData.ConvertAll(static track => (track.Key, CheckOpenCond(track)));
        return FindNeighbour(list, start, forward, wraps: m_curRepeatStatus == REPEAT_STATUS.TOTAL_REPEAT);
    }
}
