namespace Veltrane.Client;

/// <summary>
/// The tracks that leave one sector. They lie ready in the layout, a bundle for each place that a sector can have in its column, with the
/// tracks of a bundle from above; the screen puts the whole to where they begin.
/// </summary>
public sealed class ZVCDiveGameSectorLines : Component
{
    List<List<SceneObject>> m_dlstLinesEven = [];
    List<List<SceneObject>> m_dlstLinesOdd = [];

    public Color m_Color = Palette.Foam;
    public Animator? m_Animator;
    public List<SceneObject> m_lstLinesEven = [];
    public List<SceneObject> m_lstLinesOdd = [];
    public List<SceneObject> m_lstBossLinesEven = [];
    public List<SceneObject> m_lstBossLinesOdd = [];
    public List<SceneObject> m_lstStartLinesEven = [];
    public List<SceneObject> m_lstStartLinesOdd = [];

    public void Init()
    {
        m_dlstLinesEven = [.. m_lstLinesEven.Select(static bundle => bundle.Children.ToList())];
        m_dlstLinesOdd = [.. m_lstLinesOdd.Select(static bundle => bundle.Children.ToList())];
        foreach (var rail in Object.GetComponentsBelow<DiveRail>(withInactive: true))
        {
            rail.Color = m_Color;
        }
    }

    /// <param name="size">Sectors in the column that the tracks leave.</param>
    /// <param name="uiIndex">The sector's place in the layout.</param>
    /// <param name="realIndex">Its place in the column.</param>
    public void OpenFromSelected(int size, int uiIndex, int realIndex, bool bToBoss)
    {
        Clear();
        Show(size, uiIndex, realIndex, bToBoss);
        m_Animator?.Play("ZVM_UI_DIVE_PROCESS_SECTOR_LINES_INTRO");
    }

    public void OpenFromMyPos(int size, int nextSize, int uiIndex, int realIndex, bool bFromStart, bool bToBoss)
    {
        Clear();
        if (bFromStart)
        {
            var starts = Of(nextSize, m_lstStartLinesEven, m_lstStartLinesOdd);
            SetActiveList(starts.Skip((starts.Count / 2) - (nextSize / 2)).Take(nextSize));
        }
        else
        {
            Show(size, uiIndex, realIndex, bToBoss);
        }

        m_Animator?.Play("ZVM_UI_DIVE_PROCESS_SECTOR_LINES_INTRO");
    }

    /// <summary>The one track between the squads and the selected sector.</summary>
    public void OpenFromSelectedMyPos(int size, int targetSize, int uiIndex, int targetUIIndex, bool bFromStart, bool bToBoss)
    {
        Clear();
        if (bFromStart)
        {
            SetActiveGO(Of(targetSize, m_lstStartLinesEven, m_lstStartLinesOdd), targetUIIndex);
        }
        else if (bToBoss)
        {
            SetActiveGO(Of(size, m_lstBossLinesEven, m_lstBossLinesOdd), uiIndex);
        }
        else
        {
            // The uppermost bundle has no track that leads up.
            var track = size == 1 ? 1 : targetUIIndex - uiIndex + (uiIndex > 0 ? 1 : 0);
            SetActiveGO(Of(size, m_lstLinesEven, m_lstLinesOdd), uiIndex);
            var tracks = Of(size, m_dlstLinesEven, m_dlstLinesOdd).ElementAtOrDefault(uiIndex) ?? [];
            SetInActiveList(tracks);
            SetActiveGO(tracks, track);
        }
    }

    public void Close() => Object.Hide();

    static List<T> Of<T>(int size, List<T> even, List<T> odd) => size % 2 == 0 ? even : odd;

    static void SetInActiveList(IEnumerable<SceneObject> objects)
    {
        foreach (var each in objects)
        {
            each.Hide();
        }
    }

    static void SetActiveList(IEnumerable<SceneObject> objects)
    {
        foreach (var each in objects)
        {
            each.Show();
        }
    }

    static void SetActiveGO(List<SceneObject> objects, int index) => objects.ElementAtOrDefault(index)?.Show();

    void Clear()
    {
        Object.Show();
        SetInActiveList([
            .. m_lstLinesEven,
            .. m_lstLinesOdd,
            .. m_lstBossLinesEven,
            .. m_lstBossLinesOdd,
            .. m_lstStartLinesEven,
            .. m_lstStartLinesOdd,
        ]);
    }

    void Show(int size, int uiIndex, int realIndex, bool bToBoss)
    {
        if (bToBoss)
        {
            SetActiveGO(Of(size, m_lstBossLinesEven, m_lstBossLinesOdd), uiIndex);
            return;
        }

        var bundles = Of(size, m_lstLinesEven, m_lstLinesOdd);
        if (Of(size, m_dlstLinesEven, m_dlstLinesOdd).ElementAtOrDefault(uiIndex) is not { } tracks)
        {
            return;
        }

        bundles[uiIndex].Show();
        SetActiveList(tracks);
        if (uiIndex == 0 || uiIndex == bundles.Count - 1)
        {
            return;
        }

        // Nothing leads out of the column, which may use only the middle of its layout.
        if (realIndex == 0)
        {
            tracks[0].Hide();
        }

        if (realIndex == size - 1)
        {
            tracks[^1].Hide();
        }
    }
}
