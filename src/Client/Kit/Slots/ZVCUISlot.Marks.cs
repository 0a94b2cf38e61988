/*
 * Switches the slot's overlays on and off: covers, notices, the count already owned and the
 * ribbon. The scene objects are optional, so a layout may leave some out. TurnOffExtraUI resets
 * the extras at the start of a filling, so callers set marks after SetData. Several marks share
 * the ribbon, and the ribbon field records which one holds it; the plate for the owned count is
 * shared too, but without such a record.
 */
namespace Veltrane.Client;

/// <remarks>Marks, covers and the ribbon. Every filling takes them off.</remarks>
public partial class ZVCUISlot
{
    /// <summary>
    /// The highest owned count written in full; 1000 reads "999+".
    /// </summary>
    const int MostHaveCount = 999;

    /// <summary>Which mark the ribbon shows: only that one may take it off.</summary>
    enum Ribbon
    {
        None,
        FirstGet,
        FirstAllClear,
        Onetime,
        Other,
    }

    /// <summary>
    /// Written by SetRibbon and the two marks that claim Other; hiding the extras does not reset
    /// it.
    /// </summary>
    Ribbon ribbon;

    public SceneObject? m_objCompleteMark;
    public SceneObject? m_objFirstClear;
    public Image? m_imgFirstClearBG;
    public Label? m_lbFirstClear;
    public SceneObject? m_objSelected;
    public SceneObject? m_objTier;
    public Label? m_lbTier;
    public SceneObject? m_AB_ICON_SLOT_DISABLE;
    public Label? m_lbDisable;
    public SceneObject? m_AB_ICON_SLOT_DENIED;
    public SceneObject? m_AB_ICON_SLOT_INDUCE_ARROW;

    /// <summary>A click opens what is in it.</summary>
    public SceneObject? m_objItemDetail;

    public SceneObject? m_objSeized;
    public SceneObject? m_objRewardFx;
    public SceneObject? m_objEventGet;
    public SceneObject? m_objTopNotice;
    public Label? m_lbTopNoticeText;
    public SceneObject? m_objHaveCount;
    public Label? m_lbHaveCount;
    public Image? m_AB_ICON_SLOT_EQUIP_SET_ICON;
    public SceneObject? m_EQUIP_FIERCE_BATTLE;
    public SceneObject? m_objRelic;
    public List<Image> m_lstImgRelic = [];
    public SceneObject? m_objTier_7;
    public SceneObject? m_objMatAdd;

    /// <summary>Glows for awakened units.</summary>
    public Animator? m_animAwakenFX;
    public SceneObject? m_objBGLock;

    /// <summary>
    /// An override has to call this one, or the extras listed here carry over from the former
    /// content.
    /// </summary>
    public virtual void TurnOffExtraUI()
    {
        ReadOnlySpan<SceneObject?> extras =
        [
            m_objCompleteMark,
            m_objFirstClear,
            m_objSelected,
            m_objTier,
            m_AB_ICON_SLOT_DISABLE,
            m_AB_ICON_SLOT_DENIED,
            m_AB_ICON_SLOT_INDUCE_ARROW,
            m_objItemDetail,
            m_objSeized,
            m_objRewardFx,
            m_objEventGet,
            m_objTopNotice,
            m_objHaveCount,
            m_objRelic,
            m_objTier_7,
            m_objMatAdd,
            m_objBGLock,
            m_lbItemAddCount?.Object,
            m_lbAdditionalText?.Object,
            m_objUpperRight,
            m_AB_ICON_SLOT_EQUIP_SET_ICON?.Object,
        ];
        foreach (var extra in extras)
        {
            extra?.Hide();
        }

        ZVCUtil.SetAwakenFX(m_animAwakenFX, null);
    }

    public void SetCompleteMark(bool bValue) => ZVCUtil.SetGameobjectActive(m_objCompleteMark, bValue);

    public void SetClear(bool bValue) => SetCompleteMark(bValue);

    public void SetSelected(bool bValue) => ZVCUtil.SetGameobjectActive(m_objSelected, bValue);

    /// <summary>
    /// Reads the scene object's own state, so a layout without the mark answers false even after
    /// SetSelected(true).
    /// </summary>
    public bool GetSelected() => m_objSelected?.ActiveSelf ?? false;

    /// <summary>
    /// The label appears only with a text and while the cover is on.
    /// </summary>
    public void SetDisable(bool bValue, string text = "")
    {
        ZVCUtil.SetGameobjectActive(m_AB_ICON_SLOT_DISABLE, bValue);
        ShowText(m_lbDisable, bValue && text.Length > 0, text);
    }

    /// <summary>
    /// Uses the disabled cover as well, so SetDenied(false) also lifts a plain SetDisable, and
    /// SetDenied(true) hides the text given to it.
    /// </summary>
    public void SetDenied(bool bValue)
    {
        SetDisable(bValue);
        ZVCUtil.SetGameobjectActive(m_AB_ICON_SLOT_DENIED, bValue);
    }

    public void SetUsable(bool bValue) => ZVCUtil.SetGameobjectActive(m_AB_ICON_SLOT_INDUCE_ARROW, bValue);

    public void SetItemDetailIcon(bool bValue) => ZVCUtil.SetGameobjectActive(m_objItemDetail, bValue);

    public void SetSeized(bool bValue) => ZVCUtil.SetGameobjectActive(m_objSeized, bValue);

    public void SetRewardFx(bool bValue) => ZVCUtil.SetGameobjectActive(m_objRewardFx, bValue);

    public void SetEventGet(bool bValue) => ZVCUtil.SetGameobjectActive(m_objEventGet, bValue);

    public void SetUsedMark(bool bValue) => ZVCUtil.SetGameobjectActive(m_EQUIP_FIERCE_BATTLE, bValue);

    public void SetEquipEffect(bool bValue) => ZVCUtil.SetGameobjectActive(m_objTier_7, bValue);

    public void SetTopNotice(string text, bool bValue)
    {
        ZVCUtil.SetLabelText(m_lbTopNoticeText, text);
        ZVCUtil.SetGameobjectActive(m_objTopNotice, bValue);
    }

    /// <summary>
    /// Leaves the ribbon's holder unchanged. A ribbon shown this way while the holder is None is
    /// not taken off by SetFirstGetMark(false).
    /// </summary>
    public void SetShowArrowBGText(bool bSet) => ZVCUtil.SetGameobjectActive(m_objFirstClear, bSet);

    public void SetArrowBGText(string text, Color color)
    {
        ZVCUtil.SetImageColor(m_imgFirstClearBG, color);
        ZVCUtil.SetLabelText(m_lbFirstClear, text);
    }

    public void SetFirstGetMark(bool bValue) => SetRibbon(bValue, Ribbon.FirstGet, "SI_DP_OPERATION_FIRST_CLEAR_REWARD", Palette.Good);

    public void SetFirstAllClearMark(bool bValue) => SetRibbon(bValue, Ribbon.FirstAllClear, "SI_DP_WARFARE_FIRST_ALL_CLEAR", Palette.Good);

    public void SetOnetimeMark(bool bValue) => SetRibbon(bValue, Ribbon.Onetime, "SI_DP_REWARD_CHANCE_UP", Palette.Good);

    /// <summary>The main reward has no count.</summary>
    public void SetMainRewardMark(bool bValue)
    {
        // Claiming the ribbon first lets the holder check in SetRibbon pass, so false hides the
        // ribbon whichever mark had put it up.
        ribbon = Ribbon.Other;
        SetRibbon(bValue, Ribbon.Other, "SI_DP_POPUP_DUNGEON_GET_MAIN_REWARD", Palette.Gold);
        DisableItemCount();
    }

    public void SetEventDropMark(bool bValue)
    {
        // Claimed beforehand as in SetMainRewardMark, with which this mark shares the value Other.
        ribbon = Ribbon.Other;
        SetRibbon(bValue, Ribbon.Other, "SI_PF_EVENT_BADGE_TEXT_EVENT", Palette.Info);
    }

    /// <summary>How many of it the player has already.</summary>
    public void SetHaveCount(long count, bool bInfinite = false)
    {
        var shown =
            bInfinite ? ZVCUtilString.GET_STRING_FORGE_CRAFT_COUNT_INFINITE_SYMBOL
            : count > MostHaveCount ? "999+"
            : $"{count}";
        // A count of 0 hides the plate unless the stock is infinite, in which case the count is
        // ignored.
        SetHaveCountString(bInfinite || count > 0, ZVCStringTable.GetString("SI_DP_ICON_SLOT_HAVE", shown));
    }

    public void SetHaveCountString(bool bShow, string text)
    {
        ZVCUtil.SetGameobjectActive(m_objHaveCount, bShow);
        if (bShow)
        {
            ZVCUtil.SetLabelText(m_lbHaveCount, text);
        }
    }

    /// <summary>
    /// Shares plate and label with SetHaveCount and SetDuplicateSelection, so the last call wins
    /// and false also hides a count shown before.
    /// </summary>
    public void SetRedudantMark(bool bValue) => SetHaveCountString(bValue, ZVCStringTable.GetString("SI_DP_ICON_SLOT_ALREADY_HAVE"));

    public void SetDuplicateSelection(bool bValue) => SetHaveCountString(bValue, ZVCStringTable.GetString("SI_DP_SHOP_CUSTOM_DUPLICATE"));

    /// <summary>
    /// Showing always takes the ribbon over, while hiding works only for its holder. After
    /// SetFirstGetMark(true), SetOnetimeMark(false) changes nothing; after SetOnetimeMark(true),
    /// SetFirstGetMark(false) no longer does. Callers can thus set marks in turn without a false
    /// wiping out another's ribbon.
    /// </summary>
    void SetRibbon(bool show, Ribbon mark, string key, Color color)
    {
        if (show)
        {
            SetArrowBGText(ZVCStringTable.GetString(key), color);
        }
        else if (ribbon != mark)
        {
            return;
        }

        ribbon = show ? mark : Ribbon.None;
        SetShowArrowBGText(show);
    }

    /// <summary>
    /// When hiding, the old text stays in the label, so it must be shown through a call that brings
    /// its text.
    /// </summary>
    static void ShowText(Label? label, bool show, string text)
    {
        ZVCUtil.SetGameobjectActive(label, show);
        if (show)
        {
            ZVCUtil.SetLabelText(label, text);
        }
    }
}
