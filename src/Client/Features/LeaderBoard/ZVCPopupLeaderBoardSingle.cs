/*
 * Shows one board as a popup with its own banner and texts. OpenSingle fills these from the
 * templet and then calls Open of the base screen for the ranking itself. While it is open,
 * ZVCLeaderBoardManager finds it through OpenedInstance and refreshes it with each saved reply.
 */
namespace Veltrane.Client;

/// <summary>A single ranking, over the screen that it belongs to.</summary>
[ScreenLayout("ab_ui_zvm_ui_leader_board", "ZVM_UI_POPUP_LEADER_BOARD", ZVCUIManager.eUIBaseRect.UIFrontPopup)]
public sealed class ZVCPopupLeaderBoardSingle : LeaderBoardScreen<ZVCPopupLeaderBoardSingle>
{
    public Image m_imgSingleBanner = null!;
    public Label m_lbSingleTitle = null!;
    public Label m_lbSingleSubTitle = null!;
    public Label m_lbSingleDesc = null!;
    public ZVCUIComStateButton m_btnClose = null!;

    public override eMenutype eUIType => eMenutype.Popup;

    public void OpenSingle(ZVMLeaderBoardTemplet board)
    {
        // A named picture wins, even if it then fails to load; the boss is tried only when the
        // templet names none. If neither gives a sprite, the banner is disabled.
        var picture = board.m_BoardPopupImg is { Length: > 0 } name
            ? ZVCResourceUtility.GetOrLoadAssetResource<Sprite>("AB_UI_ZVM_UI_LEADER_BOARD_TEXTURE", name)
            : BossOf(board);
        SetImageSprite(m_imgSingleBanner, picture, bDisableIfSpriteNull: true);
        Show(m_lbSingleTitle, board.m_BoardPopupTitle);
        Show(m_lbSingleSubTitle, board.m_BoardPopupName);
        Show(m_lbSingleDesc, board.m_BoardPopupDesc);
        Open(board);
    }

    protected override void InitUI()
    {
        ZVCUtil.SetBindFunction(m_btnClose, Close);
        base.InitUI();
    }

    /// <summary>A hunt's ranking shows whom this season hunts.</summary>
    static Sprite? BossOf(ZVMLeaderBoardTemplet board) =>
        board.m_BoardTab == LeaderBoardType.BT_FIERCE
        && ZVCScenManager.GetScenManager()?.GetZVCFierceBattleSupportDataMgr().GetBossGroupTemplet() is { } boss
            ? ZVCUIFierceBattleBossListSlot.PictureOf(boss)
            : null;

    static void Show(Label label, string? key)
    {
        // An empty key is caught before the lookup. The label is hidden for any empty text, so
        // that a board may leave out a title or a description.
        var text = string.IsNullOrEmpty(key) ? "" : ZVCStringTable.GetString(key);
        label.Text = text;
        label.Object.SetActive(text.Length > 0);
    }
}
