/*
 * Lets the player browse the palaces, start an attempt or go on with the running one. Open sorts
 * the palaces and picks one; from then on m_selectPalaceID is the shared state that the panel, the
 * multiplier and the ranking follow. Touching a slot or scrolling to it goes through
 * OnTouchPalaceSlot, which changes the selection and redraws the panel with SetPalaceInfo. A start
 * is requested from the server after a confirmation, while a running attempt leads straight to its
 * battles.
 */
using System.Collections;

namespace Veltrane.Client;

/// <summary>The choice of a palace.</summary>
[ScreenLayout("AB_UI_ZVM_UI_WORLD_MAP_SHADOW", "ZVM_UI_SHADOW", ZVCUIManager.eUIBaseRect.UIFrontCommon)]
public sealed partial class ZVCUIShadowPalace : SingleScreen<ZVCUIShadowPalace>
{
    const string ShopTab = "TAB_EXCHANGE_SHADOW_COIN";
    const float ScrollSeconds = 0.2f;

    /// <summary>Also for the choice of a squad.</summary>
    internal static readonly IReadOnlyList<int> m_lstUpsideResource =
    [
        ZVMMain.IMI_CREDIT,
        ZVMMain.SHADOW_PALACE_TICKET,
        ZVMMain.SHADOW_PALACE_COIN,
    ];

    /// <summary>
    /// Kept, unlike the pool of the battle screen, because OnTouchPalaceSlot has to reach the cells
    /// on show.
    /// </summary>
    CellPool<ZVCUIShadowPalaceSlot> slots = null!;
    List<ZVMShadowPalaceTemplet> m_lstPalaceTemplet = [];
    int m_selectPalaceID;

    public LoopingList m_scrollRect = null!;
    public ZVCUIShadowPalaceSlot m_pfbSlot = null!;
    public ZVCUIShadowPalaceInfo m_palaceInfo = null!;
    public ZVCUIComStateButton m_btnShortcut = null!;
    public ZVCUIComStateButton m_btnShop = null!;

    public override string MenuName => ZVCStringTable.GetString("SI_DP_SHADOW_PALACE_TITLE");

    public override string GuideTempletID => "ARTICLE_SHADOW_PALACE_INFO";

    public override IReadOnlyList<int> UpsideMenuShowResourceList => m_lstUpsideResource;

    static ZVMUserData? User => ZVCScenManager.CurrentUserData();

    static ZVMShadowPalace Run => User?.m_ShadowPalace ?? new();

    /// <summary>
    /// Null before Open has filled the list or if the chosen id isn't in it, so callers have to
    /// check.
    /// </summary>
    ZVMShadowPalaceTemplet? Selected => m_lstPalaceTemplet.Find(palace => palace.PALACE_ID == m_selectPalaceID);

    /// <param name="currentPalaceID">The one in progress; 0 for none.</param>
    public void Open(int currentPalaceID)
    {
        // Sorted by displayed number; FirstChoice relies on this when it takes the last open
        // palace.
        m_lstPalaceTemplet = [.. ZVMTempletContainer<ZVMShadowPalaceTemplet>.Values.OrderBy(static palace => palace.PALACE_NUM_UI)];
        if (m_lstPalaceTemplet.Count == 0)
        {
            Log.Error("Can't Find Shadow Palace Templet");
            return;
        }

        // A running attempt takes precedence. The choice has to stand before the list is shown,
        // because ShowSlot marks the chosen cell.
        m_selectPalaceID = currentPalaceID != 0 ? currentPalaceID : FirstChoice();
        m_scrollRect.Show(m_lstPalaceTemplet.Count, fromFirst: true);
        SetPalaceInfo(playsIntro: true);
        UIOpened();
        StartRoutine(Intro());
    }

    /// <summary>For the tutorial, which points at it.</summary>
    public SceneObject? GetPalaceSlot(int palaceID)
    {
        if (m_lstPalaceTemplet.FindIndex(palace => palace.PALACE_ID == palaceID) is not (>= 0 and var index))
        {
            return null;
        }

        // The jump comes first, so that the wanted row is in view when its cell is asked for.
        m_scrollRect.JumpTo(index);
        return m_scrollRect.CellAt(index);
    }

    public override void UnHide()
    {
        base.UnHide();
        // Does more than scroll: it selects the palace again, which also refreshes the multiplier
        // and the panel.
        MovePalaceSlot(m_selectPalaceID);
    }

    /// <summary>
    /// While the ranking is open, the first press only closes it; the next one leaves the screen.
    /// </summary>
    public override void OnBackButton()
    {
        if (m_palaceRank.IsOpen)
        {
            m_palaceRank.PlayAni(isOpen: false);
        }
        else
        {
            ModeDoor.Leave(ZVC_SCEN_WORLDMAP.Surface);
        }
    }

    /// <summary>
    /// Redraws the panel without its intro, as the palace itself hasn't changed.
    /// </summary>
    public override void RefreshPrices() => SetPalaceInfo(playsIntro: false);

    protected override void InitUI()
    {
        m_palaceInfo.Init(OnTouchPalaceStart, OnTouchPalaceProgress, OnTouchRank);
        slots = new(m_scrollRect, m_pfbSlot, ShowSlot, static slot => slot.Init());
        ZVCUtil.SetScrollHotKey(m_scrollRect, this);
        ZVCUtil.SetBindFunction(m_btnShortcut, MoveToRank);
        ZVCUtil.SetBindFunction(m_btnShop, static () => ZVCUIShop.ShopShortcut(ShopTab));
        InitMultiply();
        InitRanking();
    }

    /// <summary>
    /// Without a user each palace counts as locked.
    /// </summary>
    static bool IsUnlocked(ZVMShadowPalaceTemplet palace) =>
        User is { } user && ZVMContentUnlockManager.IsContentUnlocked(user, palace.UnlockInfo);

    static void OnTouchPalaceProgress()
    {
        // An attempt without lives left can't be continued, so it is logged and the scene stays.
        if (Run.life < 1)
        {
            Log.Error($"그림자 전당 - 라이프 부족한데 들어가려고 함 - life {Run.life}");
            return;
        }

        ZVC_SCEN_SHADOW_BATTLE.GoTo(Run.currentPalaceId);
    }

    /// <summary>What was cleared last on this device, or else the last one that is open.</summary>
    int FirstChoice()
    {
        var cleared = ZVMShadowPalaceManager.GetLastClearedPalace();
        var open = m_lstPalaceTemplet.Where(IsUnlocked).ToList();
        // With palaces 1 to 4 open and 2 cleared last, 2 is chosen; without a match among the open
        // ones it is 4. If none is open, the first of the list is taken, which exists because Open
        // has turned an empty list away.
        return (open.Find(palace => palace.PALACE_ID == cleared) ?? open.LastOrDefault() ?? m_lstPalaceTemplet[0]).PALACE_ID;
    }

    IEnumerator Intro()
    {
        // Scrolling and the tutorial wait for the routine's next turn, after Open has shown the
        // list and the screen.
        yield return null;
        MovePalaceSlot(m_selectPalaceID);
        ZVCTutorialManager.TutorialRequired(TutorialPoint.ShadowPalace);
    }

    void MovePalaceSlot(int palaceID)
    {
        // An id that isn't in the list gives -1, and then neither the scroll position nor the
        // selection changes.
        if (m_lstPalaceTemplet.FindIndex(palace => palace.PALACE_ID == palaceID) is >= 0 and var index)
        {
            m_scrollRect.ScrollTo(index, ScrollSeconds, centered: true);
            OnTouchPalaceSlot(palaceID);
        }
    }

    void ShowSlot(ZVCUIShadowPalaceSlot slot, int index)
    {
        var palace = m_lstPalaceTemplet[index];
        slot.SetData(palace, Run.palaceDataList.Find(record => record.palaceId == palace.PALACE_ID), OnTouchPalaceSlot);
        slot.SetLock(!IsUnlocked(palace));
        // Ids are compared with the running attempt's palace, so no cell is marked while that is
        // 0.
        slot.SetProgress(palace.PALACE_ID == Run.currentPalaceId);
        slot.SetLine(index == 0, index == m_lstPalaceTemplet.Count - 1);
        slot.PlaySelect(palace.PALACE_ID == m_selectPalaceID, withEffect: false);
    }

    void OnTouchPalaceSlot(int palaceID)
    {
        // Runs before m_selectPalaceID changes, since it needs the old choice too. Going from
        // palace 3 to 5, both play their change with the effect, and the other cells are set
        // without it.
        foreach (var slot in slots.Shown)
        {
            slot.PlaySelect(slot.PalaceID == palaceID, withEffect: slot.PalaceID == palaceID || slot.PalaceID == m_selectPalaceID);
        }

        // Also has to be worked out before the assignment. Touching the same palace again gives
        // false, so a multiplier already chosen can stay.
        var isOther = palaceID != m_selectPalaceID;
        m_selectPalaceID = palaceID;
        ShowMultiply(isOther);
        SetPalaceInfo(playsIntro: true);
    }

    void SetPalaceInfo(bool playsIntro)
    {
        if (Selected is not { } palace)
        {
            return;
        }

        // While another palace is in progress, the price is shown for a single attempt, whatever
        // the multiplier says.
        var isElsewhere = Run.currentPalaceId != 0 && Run.currentPalaceId != palace.PALACE_ID;
        m_palaceInfo.SetData(
            palace,
            isElsewhere ? 1 : m_CurrMultiplyRewardCount,
            palace.PALACE_ID == Run.currentPalaceId,
            IsUnlocked(palace)
        );
        if (playsIntro)
        {
            m_palaceInfo.PlayIntroAni();
        }
    }

    void OnTouchPalaceStart()
    {
        // Only one attempt can run at a time, so a start is refused even in the palace that is
        // already in progress.
        if (Run.currentPalaceId != 0)
        {
            Prompts.TellText(ZVCPacketHandlers.GetErrorMessage(ZVM_ERROR_CODE.NED_FAIL_SHADOW_PALACE_DOING));
            return;
        }

        // HasMultiplyCost opens its own popup when something is lacking, so nothing more has to be
        // said here.
        if (Selected is not { } palace || !HasMultiplyCost())
        {
            return;
        }

        // The entry price grows with the whole multiplier: 2 keys at a multiplier of 3 make 6. The
        // request is sent only from the popup's callback.
        ZVCPopupResourceConfirmBox.Instance?.Open(
            ZVCUtilString.GET_STRING_NOTICE,
            ZVCStringTable.GetString("SI_DP_SHADOW_PALACE_ENTER_POPUP_DESC", palace.PALACE_NUM_UI, palace.PalaceName),
            palace.STAGE_REQ_ITEM_ID,
            palace.STAGE_REQ_ITEM_COUNT * m_CurrMultiplyRewardCount,
            () => ZVCPacketSender.Send_ZVMPacket_SHADOW_PALACE_START_REQ(palace.PALACE_ID, m_CurrMultiplyRewardCount)
        );
    }
}
