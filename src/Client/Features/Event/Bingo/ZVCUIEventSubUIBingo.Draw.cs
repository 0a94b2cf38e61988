using System.Collections;
using static Veltrane.Client.ZVCStringTable;
using static Veltrane.Client.ZVCUtil;

namespace Veltrane.Client;

// The draw. Its number is shown large before its tile lights up; a press of anything cuts that short.
public sealed partial class ZVCUIEventSubUIBingo
{
    const string DEFAULT_SHOP_TAB = "TAB_HR,7";
    const float WAIT_TIME = 2;

    public ZVCUIComStateButton m_btnTry = null!;
    public Label m_txtTryBtn = null!;
    public SceneObject? m_objTryBtnEnable;
    public SceneObject? m_objTryBtnDisable;
    public Color m_colorTryEnable = Palette.Text;
    public Color m_colorTryDisable = Palette.Muted;

    /// <summary>On the button, which costs nothing once it leads to the shop.</summary>
    public SceneObject? m_objTryPrice;
    public Image? m_imgTryItemIcon;
    public Label? m_txtTryItemCount;
    public Label? m_lbTryItemTotalCount;

    /// <summary>Where the draw's item buys something once all numbers are drawn.</summary>
    public string m_strMoveShopTabWhenComplete = DEFAULT_SHOP_TAB;

    public SceneObject? m_objGetNum;
    public Animator? m_aniGetNum;
    public Label? m_txtGetNum;

    /// <summary>The number had been drawn before.</summary>
    public SceneObject? m_objAlreadyGetNum;

    Routine? draw;
    bool m_bTouch;

    public void MarkBingo(List<ZVMBingoTile> tiles, bool bRandom)
    {
        if (tiles.Find(tile => tile.eventId == EventID) is not { tileIndex: var index })
        {
            return;
        }

        if (!bRandom)
        {
            ShowGained(index);
            return;
        }

        var number = Board?.GetTileValue(index) ?? 0;
        SetGameobjectActive(m_objGetNum, number > 0);
        if (number > 0)
        {
            var wasMarked = m_listSlot.ElementAtOrDefault(index)?.IsHas() == true;
            SetGameobjectActive(m_objAlreadyGetNum, wasMarked);
            SetLabelText(m_txtGetNum, $"{number}");
            StopDraw();
            draw = StartRoutine(ProcessGetNum(index, wasMarked));
        }
    }

    public override bool OnBackButton()
    {
        m_bTouch |= draw is not null;
        return draw is not null;
    }

    protected override void OnFrame() => m_bTouch |= Input.IsAnyPressed;

    void SetPrice(ZVMEventBingoTemplet bingo)
    {
        if (ZVMItemManager.GetItemMiscTempletByID(bingo.m_BingoTryItemID) is { } item)
        {
            SetImageSprite(m_imgTryItemIcon, ZVCResourceUtility.GetOrLoadMiscItemSmallIcon(item));
        }

        SetLabelText(m_txtTryItemCount, $"{bingo.m_BingoTryItemValue}");
    }

    void ShowTryButton(ZVMEventBingoTemplet bingo, EventBingo board)
    {
        var canTry =
            !board.IsRemainNum() || (!m_specialMode && User?.CheckPrice(bingo.m_BingoTryItemValue, bingo.m_BingoTryItemID) == true);
        var color = canTry ? m_colorTryEnable : m_colorTryDisable;
        SetLabelText(
            m_lbTryItemTotalCount,
            GetString("SI_DP_HAVE_COUNT_ONE_PARAM", User?.m_InventoryData.GetCountMiscItem(bingo.m_BingoTryItemID) ?? 0)
        );
        SetGameobjectActive(m_objTryBtnEnable, canTry);
        SetGameobjectActive(m_objTryBtnDisable, !canTry);
        SetGameobjectActive(m_objTryPrice, board.IsRemainNum());
        m_txtTryBtn.Text = GetString(board.IsRemainNum() ? "SI_BINGO_BUTTON_GACHA_TEXT" : "SI_BINGO_BUTTON_SHOP");
        m_txtTryItemCount?.Color = color;
    }

    void OnTouchTry()
    {
        if (m_specialMode || draw is not null || m_bingoTemplet is not { } bingo || !CheckEventTime())
        {
            return;
        }

        if (Board?.IsRemainNum() == false)
        {
            OfferShop(bingo);
        }
        else if (User?.CheckPrice(bingo.m_BingoTryItemValue, bingo.m_BingoTryItemID) != true)
        {
            ZVCShopManager.OpenItemLackPopup(bingo.m_BingoTryItemID, bingo.m_BingoTryItemValue);
        }
        else
        {
            ZVCPacketSender.Send_ZVMPacket_EVENT_BINGO_RANDOM_MARK_REQ(EventID);
        }
    }

    void OfferShop(ZVMEventBingoTemplet bingo)
    {
        if (ZVMItemManager.GetItemMiscTempletByID(bingo.m_BingoTryItemID) is not { } item || m_strMoveShopTabWhenComplete.Length == 0)
        {
            Prompts.Report("SI_PF_EVENT_BINGO_ALL_CLEAR_TOAST_MESSAGE");
            return;
        }

        Prompts.AskText(
            GetString("SI_DP_BINGO_MOVETO_SHOP_REMAIN_EXCHANGE", item.GetItemName()),
            () => ZVCContentManager.MoveToShortCut(ZVM_SHORTCUT_TYPE.SHORTCUT_SHOP, m_strMoveShopTabWhenComplete)
        );
    }

    IEnumerator ProcessGetNum(int tileIndex, bool wasMarked)
    {
        m_bTouch = false;
        ZVCSoundManager.PlaySound("FX_UI_CONTRACT_SLOT_OPEN", 1, 0, 0);
        ZVCUIManager.SetScreenInputBlock(true);
        if (m_aniGetNum is { } animator)
        {
            yield return Play(animator, "ZVM_UI_EVENT_BINGO_GACHA_INTRO");
            animator.Play("ZVM_UI_EVENT_BINGO_GACHA_ROOP");
            for (var held = 0f; held < WAIT_TIME && !m_bTouch; held += Time.Delta)
            {
                yield return null;
            }

            yield return Play(animator, "ZVM_UI_EVENT_BINGO_GACHA_OUTRO");
        }

        StopDraw();
        Refresh();
        if (!wasMarked)
        {
            SetSlotGetFx(tileIndex);
        }
    }

    IEnumerator Play(Animator animator, string state)
    {
        animator.Play(state);
        yield return null;
        yield return Wait.Until(() => m_bTouch || animator.Current.NormalizedTime >= 1);
    }

    void StopDraw()
    {
        if (draw is { } running)
        {
            draw = null;
            StopRoutine(running);
            ZVCUIManager.SetScreenInputBlock(false);
        }
    }
}
