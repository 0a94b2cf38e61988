/*
 * Shows an episode's acts as books on a carousel and one open book with its chapters beside it.
 * Two static fields, the act's ID and the chapter's index, say what is open, and the rest of the
 * page is derived from them. Choosing a book away from the middle scrolls to it; choosing the
 * middle one sets the fields and SetRightInfo redraws books, chapters and details. Choosing a
 * chapter changes the index and redraws just the details through SetMissionUI. A drag or a scroll
 * to another book closes the open one.
 */
namespace Veltrane.Client;

/// <summary>The sealed cases: a shelf of files. The one in the middle opens, and offers its chapters.</summary>
[ScreenLayout(ZVCUIEpisodeViewerVC.Bundle, "ZVM_EPISODE_VCS_Panel", ZVCUIManager.eUIBaseRect.UIFrontCommon)]
public sealed class ZVCUIEpisodeViewerVCS : SingleScreen<ZVCUIEpisodeViewerVCS>
{
    /// <summary>
    /// Serves as ID and as index; as an index it finds no chapter.
    /// </summary>
    const int None = -1;

    // Kept over a battle, so that the player comes back to the open page.
    static int m_ActID = None;
    static int m_LastStageIndex = None;

    readonly List<ZVCUIVCSecretSlot> m_listZVCUIVCSecretSlot = [];
    List<ZVMActTemplet> acts = [];

    public Animator m_Animator = null!;
    public SnapCarousel m_Carousel = null!;
    public ZVCUIVCSecretSlot m_pfbSlot = null!;
    public SceneObject m_AB_UI_ZVM_UI_VELTRANE_CASE_SECRET_INFO2 = null!;
    public Label m_AB_UI_ZVM_UI_VELTRANE_CASE_SECRET_INFO_TITLE_TEXT = null!;
    public Label m_AB_UI_ZVM_UI_VELTRANE_CASE_SECRET_INFO_SUBTITLE_TEXT = null!;
    public Label m_AB_UI_ZVM_UI_VELTRANE_CASE_SECRET_INFO_CONTENT_TEXT = null!;
    public List<ZVCUIComToggle> m_lst_AB_UI_ZVM_UI_VELTRANE_CASE_SECRET_INFO_BOOK = [];
    public List<SceneObject> m_lst_AB_UI_ZVM_UI_VELTRANE_CASE_SECRET_INFO_BOOK_CLEAR = [];
    public Image m_imgPlace = null!;
    public StageRewardIcon m_ZVCUISlot = null!;

    /// <summary>Flares up when the chapter has been bought.</summary>
    public Image m_imgFlash = null!;
    public ZVCUIComStateButton m_AB_UI_ZVM_UI_VELTRANE_CASE_SECRET_INFO2_START_BUTTON = null!;
    public Label m_AB_UI_ZVM_UI_VELTRANE_CASE_SECRET_INFO2_START_BUTTON_TEXT = null!;
    public SceneObject m_AB_UI_ZVM_UI_VELTRANE_CASE_SECRET_INFO2_START_BUTTON_COST = null!;
    public Label m_AB_UI_ZVM_UI_VELTRANE_CASE_SECRET_INFO2_START_BUTTON_COST_TEXT = null!;

    public override string MenuName => ZVCStringTable.GetString("SI_DP_MENU_NAME_VCS");

    public override IReadOnlyList<int> UpsideMenuShowResourceList => ZVMEpisodeMgr.GetEPTabLstID(EPISODE_CATEGORY.EC_VELTRANECASE);

    /// <summary>
    /// Looked up in the present acts, so an ID kept from another episode counts as no open book.
    /// </summary>
    ZVMActTemplet? OpenAct => acts.Find(static act => act.m_ActID == m_ActID);

    /// <summary>
    /// Null when no book is open, and also when the index is -1 or beyond the stages.
    /// </summary>
    ZVMStageTemplet? Chapter => OpenAct?.Stages.ElementAtOrDefault(m_LastStageIndex);

    List<ZVCUIComToggle> Chapters => m_lst_AB_UI_ZVM_UI_VELTRANE_CASE_SECRET_INFO_BOOK;

    /// <summary>
    /// Resets the state alone; the screen is not redrawn. Both fields go together, since an index
    /// means nothing without its act.
    /// </summary>
    public static void ForgetBook() => (m_ActID, m_LastStageIndex) = (None, None);

    public void Open(ZVMEpisodeTemplet episode)
    {
        acts = [.. episode.GetActTemplets(EPISODE_DIFFICULTY.NORMAL).Values];
        UIOpened();
        // Book i belongs to act i, an order that the carousel and SetRightInfo depend on.
        foreach (var (book, act) in m_listZVCUIVCSecretSlot.ShowCopies(acts, m_pfbSlot, m_Carousel.m_SREPList.Content!))
        {
            book.SetData(act, OnSelectedActSlot);
        }

        // Takes as many books as there are acts, so that spare copies don't become cards.
        m_Carousel.SetCards([.. m_listZVCUIVCSecretSlot.Take(acts.Count).Select(static book => book.Object)]);
        // Goes back to the book that was left open, or to the first; this comes before
        // SetRightInfo, which opens the book on the page.
        m_Carousel.JumpTo(OpenAct is { } open ? acts.IndexOf(open) : 0);
        SetRightInfo();
    }

    public override void OnBackButton() => Operations.GoTo(ZVM_SCEN_ID.NSI_OPERATION);

    /// <summary>
    /// After a purchase the details are redrawn, so that price and button text follow, while the
    /// book and its animation stay as they are.
    /// </summary>
    public void OnUnsealed()
    {
        SetMissionUI();
        ZVCUIVCNormalSlot.Celebrate(m_imgFlash);
    }

    protected override void InitUI()
    {
        // A book stays open only while it rests in the middle, so the start of a drag closes it.
        m_Carousel.DragStarted += ResetBook;
        ZVCUtil.SetBindFunction(m_AB_UI_ZVM_UI_VELTRANE_CASE_SECRET_INFO2_START_BUTTON, OnStartButton);
        foreach (var (index, toggle) in Chapters.Index())
        {
            // The handler ignores the new value and goes by the toggle's place in the list, which
            // is the index of its stage.
            ZVCUtil.SetToggleValueChangedDelegate(
                toggle,
                _ =>
                {
                    // Has to be set before SetMissionUI, which finds the chapter through it.
                    m_LastStageIndex = index;
                    SetMissionUI();
                    m_Animator.Play("AB_UI_ZVM_UI_VELTRANE_CASE_SECRET_INFO2_OPEN");
                }
            );
        }
    }

    void SetMissionUI()
    {
        // Without a chapter the panel is hidden and its old texts remain, unseen.
        m_AB_UI_ZVM_UI_VELTRANE_CASE_SECRET_INFO2.SetActive(Chapter is not null);
        if (Chapter is not { } stage)
        {
            return;
        }

        m_AB_UI_ZVM_UI_VELTRANE_CASE_SECRET_INFO_SUBTITLE_TEXT.Text = stage.GetDungeonName();
        m_AB_UI_ZVM_UI_VELTRANE_CASE_SECRET_INFO_CONTENT_TEXT.Text = stage.GetDungeonDesc();
        m_imgPlace.Sprite = stage.Still;
        m_ZVCUISlot.Show(FirstClearData.Of(stage), isTaken: stage.IsCleared);
        m_AB_UI_ZVM_UI_VELTRANE_CASE_SECRET_INFO2_START_BUTTON_TEXT.Text = ZVCStringTable.GetString(
            ZVCUIVCNormalSlot.IsBought(stage) ? "SI_DP_VELTRANE_CASE_UNLOCK_BUTTON" : "SI_DP_VELTRANE_CASE_LOCK_BUTTON"
        );
        ZVCUIVCNormalSlot.ShowPrice(
            stage,
            m_AB_UI_ZVM_UI_VELTRANE_CASE_SECRET_INFO2_START_BUTTON_COST,
            m_AB_UI_ZVM_UI_VELTRANE_CASE_SECRET_INFO2_START_BUTTON_COST_TEXT
        );
    }

    void OnStartButton()
    {
        if (Chapter is { } stage)
        {
            ZVCUIVeltraneCaseNormal.OnSelectedSlot(stage);
        }
    }

    /// <summary>A locked file says on its cover what opens it.</summary>
    void OnSelectedActSlot(ZVMActTemplet act)
    {
        // One reached stage is enough to open the file; otherwise the click does nothing.
        if (act.Stages.Any(static stage => stage.IsReached))
        {
            OnSlotSelected(act);
        }
    }

    void OnSlotSelected(ZVMActTemplet act)
    {
        // The pattern just names the index. A click on a book beside the middle closes the open
        // one and scrolls, so it takes a second click to open that book.
        if (acts.IndexOf(act) is var place && place != m_Carousel.Candidate)
        {
            ResetBook();
            m_Carousel.ScrollForCenter(place);
        }
        else if (act != OpenAct)
        {
            // At the chapter that is next to be read.
            (m_ActID, m_LastStageIndex) = (act.m_ActID, act.Stages.ToList().FindLastIndex(static stage => stage.IsReached));
            // Follows the last reached stage: with stages 0 to 2 reached out of 5, the book opens
            // at index 2. The caller has checked that one is reached, so the index is not -1.
            SetRightInfo();
        }
    }

    void ResetBook()
    {
        // Without this test, each drag along the closed shelf would play the closing animation.
        if (OpenAct is not null)
        {
            // The page keeps its words while it leaves.
            ForgetBook();
            m_listZVCUIVCSecretSlot.ForEach(static book => book.SetBookOpen(false));
            m_Animator.Play("AB_UI_ZVM_UI_VELTRANE_CASE_SECRET_CLOSE");
        }
    }

    /// <summary>
    /// Redraws the page from the static fields, for an open book as well as for none; set them
    /// before the call.
    /// </summary>
    void SetRightInfo()
    {
        var act = OpenAct;
        m_Animator.Play(act is null ? "SHELF" : "AB_UI_ZVM_UI_VELTRANE_CASE_SECRET");
        m_AB_UI_ZVM_UI_VELTRANE_CASE_SECRET_INFO_TITLE_TEXT.Text = act?.GetActName() ?? "";
        // Pairs books with acts by position and stops at the shorter list. With no act open, each
        // book is closed.
        foreach (var (book, own) in m_listZVCUIVCSecretSlot.Zip(acts))
        {
            book.SetBookOpen(own == act);
        }

        // The chapter toggles are fixed in number: those beyond the act's stages are hidden, and
        // those not yet reached are locked.
        foreach (var (i, toggle) in Chapters.Index())
        {
            var stage = act?.Stages.ElementAtOrDefault(i);
            toggle.Object.SetActive(stage is not null);
            toggle.SetLock(stage?.IsReached != true, bForce: true);
            toggle.Select(i == m_LastStageIndex, bForce: true);
            // The list of clear marks is read with the toggles' index, so it needs at least as
            // many entries as there are toggles.
            m_lst_AB_UI_ZVM_UI_VELTRANE_CASE_SECRET_INFO_BOOK_CLEAR[i].SetActive(stage?.IsCleared == true);
        }

        SetMissionUI();
    }
}
