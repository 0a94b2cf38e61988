using static Veltrane.Client.ZVCStringTable;
using static Veltrane.Client.ZVCUtil;

namespace Veltrane.Client;

// The special mode: for the mileage of several draws the player picks a tile. The first click chooses it, the second asks.
public sealed partial class ZVCUIEventSubUIBingo
{
    const int NoTile = -1;

    public ZVCUIComStateButton m_btnSpecialTry = null!;
    public Label m_txtSpecialBtn = null!;
    public SceneObject? m_objSpecialBtnEnable;
    public SceneObject? m_objSpecialBtnDisable;
    public SceneObject? m_objSpecialBtnCancel;
    public Color m_colorSpecialEnable = Palette.Text;
    public Color m_colorSpecialDisable = Palette.Muted;
    public Color m_colorSpecialCancel = Palette.Text;
    public Label? m_txtMileage;
    public Slider? m_sliderMileage;
    public SceneObject? m_objSpacialMode;

    bool m_specialMode;
    int m_specialIndex = NoTile;

    void LeaveSpecialMode() => (m_specialMode, m_specialIndex) = (false, NoTile);

    void ShowSpecialButton(ZVMEventBingoTemplet bingo, EventBingo board)
    {
        var (mileage, needed) = (board.m_bingoInfo.mileage, bingo.m_BingoSpecialTryRequireCnt);
        var canPick = mileage >= needed && board.IsRemainNum();
        m_txtSpecialBtn.Text = GetString(
            m_specialMode ? "SI_DP_EVENT_BINGO_SELECT_BUTTON_ON_TO_OFF" : "SI_DP_EVENT_BINGO_SELECT_BUTTON_OFF_TO_ON"
        );
        m_txtSpecialBtn.Color =
            m_specialMode ? m_colorSpecialCancel
            : canPick ? m_colorSpecialEnable
            : m_colorSpecialDisable;
        SetGameobjectActive(m_objSpecialBtnCancel, m_specialMode);
        SetGameobjectActive(m_objSpecialBtnEnable, !m_specialMode && canPick);
        SetGameobjectActive(m_objSpecialBtnDisable, !m_specialMode && !canPick);
        SetLabelText(
            m_txtMileage,
            GetString(
                "SI_DP_EVENT_BINGO_SELECT_MILLAGE_INFORMATION",
                mileage < needed ? $"<color=harm-text>{mileage}</color>" : mileage,
                needed
            )
        );
        m_sliderMileage?.Value = (float)mileage / Math.Max(needed, 1);
    }

    void ShowSpecialMode()
    {
        SetGameobjectActive(m_objSpacialMode, m_specialMode);
        foreach (var (index, slot) in m_listSlot.Index())
        {
            slot.SetSpecialMode(m_specialMode);
            slot.SetSelectFx(index == m_specialIndex);
        }
    }

    void OnTouchSpecialTry()
    {
        if (
            draw is not null
            || m_bingoTemplet is not { } bingo
            || Board is not { } board
            || board.m_bingoInfo.mileage < bingo.m_BingoSpecialTryRequireCnt
            || !CheckEventTime()
        )
        {
            return;
        }

        if (!board.IsRemainNum())
        {
            Prompts.Report("SI_PF_EVENT_BINGO_ALL_CLEAR_TOAST_MESSAGE");
            return;
        }

        (m_specialMode, m_specialIndex) = (!m_specialMode, NoTile);
        Refresh();
    }

    void OnMarkTile(int tileIndex)
    {
        // The tiles are buttons all the time.
        if (
            !m_specialMode
            || !m_listSlot[tileIndex].CanBePicked
            || m_bingoTemplet is not { } bingo
            || Board is not { } board
            || !CheckEventTime()
        )
        {
            return;
        }

        if (tileIndex != m_specialIndex)
        {
            m_specialIndex = tileIndex;
            ShowSpecialMode();
            return;
        }

        ZVCPopupResourceTextConfirmBox.Instance?.Open(
            ZVCUtilString.GET_STRING_NOTICE,
            GetString(
                "SI_DP_EVENT_BINGO_GET_QUESTION_NUMBER_SELECT_POPUP",
                bingo.m_BingoSpecialTryRequireCnt,
                board.GetTileValue(tileIndex)
            ),
            GetString("SI_DP_EVENT_BINGO_GET_INFOMATION_HAVE_POINT", board.m_bingoInfo.mileage),
            () => ZVCPacketSender.Send_ZVMPacket_EVENT_BINGO_INDEX_MARK_REQ(EventID, tileIndex)
        );
    }
}
