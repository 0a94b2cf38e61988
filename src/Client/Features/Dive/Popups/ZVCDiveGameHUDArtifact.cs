/*
 * Drives the folding panel that lists the carried artifacts, either as cells or as one summed
 * text. InitUI binds the buttons and ties the cells to ProvideArtifactSlotData; ResetUI brings the
 * panel back to folded, total view and first cell. A new artifact goes through two steps:
 * SetDummySlot scrolls to a last cell that is left empty and then reports back, and
 * InvalidDummySlot fills it once the artifact has arrived. The artifacts are read from the current
 * user's run at each use, so the caller refreshes the panel after they change.
 */
using System.Numerics;

namespace Veltrane.Client;

/// <summary>The artifacts of the run, one by one or all that they do together. It unfolds over the board.</summary>
public sealed class ZVCDiveGameHUDArtifact : Component
{
    /// <summary>
    /// The shared start of the motion names; the callers append the rest, such as OPEN or
    /// CLOSE_EACH.
    /// </summary>
    const string Motion = "ZVM_UI_DIVE_PROCESS_SQUAD_LEFT_ARTIFACT_CONTENT_";
    const float SecondsToDummy = 0.2f;

    bool m_bClosed = true;
    /// <summary>
    /// Kept while the panel is folded, so Open unfolds the view that was last chosen.
    /// </summary>
    bool m_bEachView;

    /// <summary>The last cell is empty until its artifact has flown in.</summary>
    bool m_bDummySlot;
    Action? m_dOnFinishScrollToArtifactDummySlot;

    public Animator m_Animator = null!;
    public ZVCUIComStateButton m_csbtnOpen = null!;
    public ZVCUIComStateButton m_csbtnClose = null!;
    public ZVCUIComToggle m_csbtnTabChange = null!;
    public ZVCUIComStateButton m_csbtnHelp = null!;
    public LoopingList m_LoopScrollRect = null!;
    public ZVCUIDiveGameArtifactSlot m_pfbZVCUIDiveGameArtifactSlot = null!;
    public Label m_lbTotalViewDesc = null!;
    public Label m_lbCount = null!;

    static List<int>? Artifacts => ZVCScenManager.CurrentUserData()?.m_DiveGameData?.Player?.PlayerBase.Artifacts;

    /// <param name="onFinishScrollToDummy">The empty last cell is in view.</param>
    public void InitUI(Action onFinishScrollToDummy)
    {
        m_dOnFinishScrollToArtifactDummySlot = onFinishScrollToDummy;
        ZVCUtil.SetBindFunction(m_csbtnOpen, Open);
        ZVCUtil.SetBindFunction(m_csbtnClose, CloseWithAnimate);
        ZVCUtil.SetBindFunction(m_csbtnHelp, static () => ZVCUIPopUpGuide.Instance?.Open("ARTICLE_DIVE_ARTIFACT"));
        m_csbtnTabChange.OnValueChanged.Add(OnChangedViewTab);
        m_Animator.KeepsState = true;
        _ = new CellPool<ZVCUIDiveGameArtifactSlot>(
            m_LoopScrollRect,
            m_pfbZVCUIDiveGameArtifactSlot,
            ProvideArtifactSlotData,
            static slot => slot.InitUI()
        );
        // Follows the pool, which has to be tied to the list before its cells are prepared.
        m_LoopScrollRect.PrepareCells();
    }

    public void ResetUI()
    {
        (m_bClosed, m_bEachView, m_bDummySlot) = (true, false, false);
        // True is the total view, in agreement with m_bEachView being false.
        m_csbtnTabChange.Select(true, bForce: true);
        m_LoopScrollRect.Show(Artifacts?.Count ?? 0, fromFirst: true);
        UpdateTotalViewTextUI();
    }

    public void Open()
    {
        // A panel that is already open is left alone, so a second call does not restart its
        // motion. On an inactive object nothing happens and the panel still counts as folded.
        if (m_bClosed && Object.IsActive)
        {
            m_bClosed = false;
            ShowButtons();
            m_Animator.Play(Motion + (m_bEachView ? "OPEN_EACH" : "OPEN"));
        }
    }

    public void Close(bool bAnimate)
    {
        // Set even on an inactive object, where no motion is played, so that a later Open is let
        // through.
        m_bClosed = true;
        if (Object.IsActive)
        {
            ShowButtons();
            // Without animation the view does not matter and CLOSE_IDLE is played; otherwise the
            // motion must fit the view that is being folded.
            m_Animator.Play(
                Motion
                    + (
                        !bAnimate ? "CLOSE_IDLE"
                        : m_bEachView ? "CLOSE_EACH"
                        : "CLOSE"
                    )
            );
        }
    }

    public void CloseWithAnimate() => Close(bAnimate: true);

    /// <param name="bTotal">All effects summed up; otherwise each artifact by itself.</param>
    public void OnChangedViewTab(bool bTotal)
    {
        m_bEachView = !bTotal;
        m_Animator.Play(Motion + (m_bEachView ? "EACHTOOPEN" : "OPENTOEACH"));
    }

    public void UpdateTotalViewTextUI()
    {
        // Without a run an empty list is summed up and the count shows 0.
        m_lbTotalViewDesc.Text = ZVCUtilString.DressArtifacts(ZVCUtilString.GetDiveArtifactTotalViewDesc(Artifacts ?? []));
        m_lbCount.Text = $"{Artifacts?.Count ?? 0}";
    }

    public void RefreshInvenry()
    {
        // Keeps the scroll position, unlike ResetUI, so that the player does not lose the place in
        // the list.
        m_LoopScrollRect.Show(Artifacts?.Count ?? 0, fromFirst: false);
        UpdateTotalViewTextUI();
    }

    public void SetDummySlot()
    {
        // Must be set before Show, because ProvideArtifactSlotData reads it when it fills the
        // cells.
        m_bDummySlot = true;
        var count = Artifacts?.Count ?? 0;
        m_LoopScrollRect.Show(count, fromFirst: false);
        // The new artifact has to be in the run's list already: with 4 artifacts the scroll goes
        // to index 3, the empty cell. The callback from InitUI runs only when the scroll has
        // ended.
        m_LoopScrollRect.ScrollTo(count - 1, SecondsToDummy, done: () => m_dOnFinishScrollToArtifactDummySlot?.Invoke());
    }

    /// <summary>Called when the artifact has arrived.</summary>
    public void InvalidDummySlot()
    {
        // Cleared before the refresh, which then fills the last cell with its artifact.
        m_bDummySlot = false;
        RefreshInvenry();
    }

    /// <summary>In the world. While the panel is folded, or shows the sum, that is where the artifacts are counted.</summary>
    public Vector3 GetLastItemSlotImgPos() =>
        !m_bClosed
        && m_bEachView
        && m_LoopScrollRect.CellAt((Artifacts?.Count ?? 0) - 1)?.GetComponent<ZVCUIDiveGameArtifactSlot>() is { } last
            ? last.m_ZVCUISlot.Object.Position
            : m_lbCount.Object.Position;

    /// <summary>
    /// Reads m_bClosed, so callers change that first. The open button and the close button are
    /// never shown together.
    /// </summary>
    void ShowButtons()
    {
        m_csbtnOpen.Object.SetActive(m_bClosed);
        m_csbtnClose.Object.SetActive(!m_bClosed);
        m_csbtnTabChange.Object.SetActive(!m_bClosed);
    }

    void ProvideArtifactSlotData(ZVCUIDiveGameArtifactSlot slot, int index)
    {
        // With 4 artifacts only index 3 can be the awaited one. Without a list the count is null,
        // the comparison is false, and id 0 is looked up.
        var isAwaited = m_bDummySlot && index == Artifacts?.Count - 1;
        slot.SetData(isAwaited ? null : ZVMDiveArtifactTemplet.Find(Artifacts?.ElementAtOrDefault(index) ?? 0));
    }
}
