/*
 * Shows the pictures of a group one by one, either as a still sprite or as a moving layout. Open
 * starts at the first picture, and the buttons and arrow keys go through UpdateBG, which releases
 * the old picture before it loads the next. At most one of the two kinds is shown at a time.
 * Closing the screen releases what is loaded, so each new way to show a picture must also be
 * undone in CloseBG.
 */
namespace Veltrane.Client;

/// <summary>A group's pictures, one at a time over the whole screen. A touch hides all that lies on them.</summary>
[ScreenLayout("ab_ui_zvm_ui_collection", "ZVM_UI_COLLECTION_ILLUST_VIEW", ZVCUIManager.eUIBaseRect.UIFrontCommon)]
public sealed class ZVCUICollectionIllustView : SingleScreen<ZVCUICollectionIllustView>
{
    /// <summary>Part of the names of those pictures that are layouts and move.</summary>
    const string MovingPicture = "AB_UI_ZVM_UI_CUTSCEN";

    /// <summary>
    /// Collects the resources opened for the still picture, so that CloseBG can release them.
    /// </summary>
    readonly List<ZVCAssetResourceData> stills = [];
    ZVCAssetInstanceData? moving;
    List<ZVCIllustFileData> m_lstIllust = [];
    int m_iSelectIndex;

    /// <summary>Whoever looks at bare pictures does so for the next group too, until the collection closes.</summary>
    bool m_bShowSubUI = true;

    public SceneObject m_objMoving = null!;
    public Image m_imgStill = null!;
    public SceneObject m_objSubUI = null!;
    public Label m_lbTitle = null!;
    public Label m_lbText = null!;
    public Label m_lbPlace = null!;
    public ZVCUIComStateButton m_btnPrev = null!;
    public ZVCUIComStateButton m_btnNext = null!;
    public ZVCUIComStateButton m_btnSubUI = null!;

    /// <summary>
    /// The menu follows the bare-picture mode, so OnSubUI has to call UpdateUpsideMenu after each
    /// change.
    /// </summary>
    public override ZVCUIUpsideMenu.eMode eUpsideMenuMode =>
        m_bShowSubUI ? ZVCUIUpsideMenu.eMode.BackButtonOnly : ZVCUIUpsideMenu.eMode.Disable;

    public override string MenuName => "";

    public void Open(ZVCCollectionIllustData group)
    {
        (m_lstIllust, m_lbTitle.Text, m_lbText.Text) = (group.m_FileData, group.m_BGGroupTitle, group.m_BGGroupText);
        UpdateBG(0);
        UIOpened();
    }

    public override void CloseInternal()
    {
        // Releases the picture here, as no further UpdateBG will do it once the screen is closed.
        CloseBG();
        base.CloseInternal();
    }

    public override void OnScreenResolutionChanged()
    {
        base.OnScreenResolutionChanged();
        // The scale depends on the screen's size, so a moving picture would no longer cover it
        // after a change.
        FitMoving();
    }

    protected override void InitUI()
    {
        ZVCUtil.SetBindFunction(m_btnPrev, () => UpdateBG(m_iSelectIndex - 1));
        ZVCUtil.SetBindFunction(m_btnNext, () => UpdateBG(m_iSelectIndex + 1));
        ZVCUtil.SetHotkey(m_btnPrev, HotkeyEventType.Left);
        ZVCUtil.SetHotkey(m_btnNext, HotkeyEventType.Right);
        ZVCUtil.SetBindFunction(m_btnSubUI, OnSubUI);
    }

    void OnSubUI()
    {
        m_bShowSubUI = !m_bShowSubUI;
        m_objSubUI.SetActive(m_bShowSubUI);
        UpdateUpsideMenu();
    }

    void UpdateBG(int selIdx)
    {
        // Index -1, an index past the end or a picture without a file name changes nothing. The
        // check comes before CloseBG, so the current picture stays.
        if (m_lstIllust.ElementAtOrDefault(selIdx) is not { m_BGFileName: { } name } picture)
        {
            return;
        }

        CloseBG();
        m_iSelectIndex = selIdx;
        // The file name alone decides the kind. Turning the image off also keeps it from lying
        // over a moving picture.
        m_imgStill.Enabled = !name.Contains(MovingPicture, StringComparison.Ordinal);
        if (m_imgStill.Enabled)
        {
            m_imgStill.Sprite = CutPictures.Open(CutPictures.Background(name), stills);
        }
        else
        {
            Play(picture);
        }

        // The first of three pictures locks the way back and reads 1/3; a single picture locks
        // both buttons.
        m_btnPrev.SetLock(selIdx == 0);
        m_btnNext.SetLock(selIdx == m_lstIllust.Count - 1);
        m_lbPlace.Text = $"{selIdx + 1}/{m_lstIllust.Count}";
    }

    void Play(ZVCIllustFileData picture)
    {
        FitMoving();
        moving = ZVCAssetResourceManager.OpenInstance<Layout>(picture.m_BGFileName, picture.m_BGFileName, parent: m_objMoving);
        // If the layout can't be opened, the still image is already off, so the screen shows no
        // picture, but the buttons go on working.
        if (moving?.m_Instant is null)
        {
            Log.Error("Create 실패! 썸네일!");
        }
        else if (picture.m_GameObjectBGAniName.Length > 0)
        {
            // Plays in a loop on track 0. A layout without a skeleton just stands still.
            moving.m_Instant.GetComponentBelow<SkeletonGraphic>()?.State?.SetAnimation(0, picture.m_GameObjectBGAniName, true);
        }
    }

    void FitMoving() => m_objMoving.LocalScale = CutPictures.ScaleToCover(Object.Size);

    void CloseBG()
    {
        ZVCAssetResourceManager.CloseInstance(moving);
        (moving, m_imgStill.Sprite) = (null, null);
        // The image has already let go of its sprite, so it does not draw from a resource released
        // here.
        CutPictures.CloseAll(stills);
    }
}
