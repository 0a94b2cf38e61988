/*
 * Draws a piece of equipment in full and remembers which one it is. SetData is the way in: it
 * stores the piece, then fills the card from two sources, the template for what all pieces of the
 * kind share and the item for its level, lock, sockets, wearer and set. ShowKind, ShowStats and
 * ShowWearer each draw one part of that. The getters answer from the stored piece, which the popup
 * uses to know what to enhance.
 */
namespace Veltrane.Client;

/// <summary>The large card that tells all about one piece of equipment.</summary>
public sealed partial class ZVCUIInvenEquipSlot : Component
{
    public enum EQUIP_SLOT_STATE
    {
        ESS_NONE,
        ESS_SELECTED,
        ESS_DELETE,
    }

    /// <summary>
    /// The last piece given to SetData; null until the first one comes.
    /// </summary>
    ZVMEquipItemData? m_cZVMEquipItemData;

    /// <summary>Take the colour of the grade.</summary>
    public List<Graphic> m_lstGraded = [];

    public Label m_lbGrade = null!;
    public Image m_ZVM_UI_ITEM_EQUIP_SLOT_ICON = null!;
    public Label m_ZVM_UI_ITEM_EQUIP_SLOT_ITEM_NAME = null!;
    public Label m_ZVM_UI_ITEM_EQUIP_SLOT_TIER_TEXT = null!;
    public SceneObject m_objTier_7 = null!;
    public Label m_lbEquipType = null!;
    public Label m_lbEquipReqUnit = null!;
    public Label m_ZVM_UI_ITEM_EQUIP_SLOT_REINFORCE_TEXT = null!;
    public SceneObject m_objRelic = null!;
    public List<Image> m_lstRelicImg = [];
    public SceneObject m_ZVM_UI_ITEM_EQUIP_SLOT_USED = null!;
    public Image m_ZVM_UI_ITEM_EQUIP_SLOT_ITEM_USED_UNIT = null!;
    public Label m_ZVM_UI_ITEM_EQUIP_SLOT_ITEM_USED_UNIT_DESC = null!;
    public ZVCPopupEquipSetOptionListSlot m_SetInfo = null!;
    public Label m_lbEquipDesc = null!;
    public ScrollView m_srDetail = null!;
    public SceneObject m_ZVM_UI_ITEM_EQUIP_SLOT_LOCK = null!;

    public ZVMEquipItemData? GetZVMEquipItemData() => m_cZVMEquipItemData;

    public ZVMEquipTemplet? GetZVMEquipTemplet() => m_cZVMEquipItemData?.Templet;

    public long GetEquipItemUID() => m_cZVMEquipItemData?.m_ItemUid ?? 0;

    public void SetActive(bool bSet) => Object.SetActive(bSet);

    public void SetData(ZVMEquipItemData? cZVMEquipItemData)
    {
        // Null does not clear the card: the earlier piece stays, both in what is drawn and in what
        // the getters return.
        m_cZVMEquipItemData = cZVMEquipItemData ?? m_cZVMEquipItemData;
        // Everything below needs the template, so without one nothing is redrawn.
        if (cZVMEquipItemData is not { Templet: { } templet } item)
        {
            return;
        }

        ShowKind(templet);
        m_ZVM_UI_ITEM_EQUIP_SLOT_REINFORCE_TEXT.Text = item.m_EnchantLevel > 0 ? $"+{item.m_EnchantLevel}" : "";
        m_ZVM_UI_ITEM_EQUIP_SLOT_LOCK.SetActive(item.m_bLock);
        m_objRelic.SetActive(templet.m_bRelic);
        // An image is lit if the socket of the same index has an entry. With three images and one
        // entry, the first is on and the other two are off; a piece with no potentialOption lights
        // none.
        foreach (var (i, socket) in m_lstRelicImg.Index())
        {
            socket.Object.SetActive(item.IsSocketOpen(i));
        }

        ShowStats(item, templet);
        ShowWearer(item.WearerTemplet);
        // An enchant module belongs to no set. Its set block is hidden below, so the "no set" text
        // that a null set produces is not seen.
        var set = item.IsEnchantModule ? null : ZVMItemEquipSetOptionTemplet.Find(item.m_SetOptionId);
        m_SetInfo.Object.SetActive(!item.IsEnchantModule);
        // Parts are counted only for a worn piece; any other shows 0, as in "(0/4)".
        m_SetInfo.SetData(set, item.IsWorn ? ZVMItemManager.GetMatchingSetOptionItem(item) : 0, ZVMItemManager.IsActiveSetOptionItem(item));
        // The card is reused, so the scroll position of the last piece must not carry over to this
        // one.
        m_srDetail.VerticalPosition = 1;
    }

    /// <summary>
    /// Takes everything from the template, so two pieces of one kind look alike here. A grade
    /// without a case of its own is drawn as N.
    /// </summary>
    void ShowKind(ZVMEquipTemplet templet)
    {
        (var color, m_lbGrade.Text) = templet.m_ZVM_ITEM_GRADE switch
        {
            ZVM_ITEM_GRADE.NIG_SSR => (Palette.GradeSSR, "SSR"),
            ZVM_ITEM_GRADE.NIG_SR => (Palette.GradeSR, "SR"),
            ZVM_ITEM_GRADE.NIG_R => (Palette.GradeR, "R"),
            _ => (Palette.GradeN, "N"),
        };
        m_lstGraded.ForEach(part => part.Color = color);
        m_ZVM_UI_ITEM_EQUIP_SLOT_ICON.Sprite = ZVCResourceUtility.GetOrLoadEquipIcon(templet);
        m_ZVM_UI_ITEM_EQUIP_SLOT_ITEM_NAME.Text = templet.GetItemName();
        m_ZVM_UI_ITEM_EQUIP_SLOT_TIER_TEXT.Text = ZVCUtilString.GetItemEquipTier(templet.m_ZVM_ITEM_TIER);
        m_objTier_7.SetActive(templet.m_bShowEffect);
        m_lbEquipType.Text = ZVCUtilString.GetEquipPositionStringByUnitStyle(templet, skipPrivateUnit: true);
        m_lbEquipReqUnit.Text = ZVCUtilString.GetEquipPositionStringByUnitStyle(templet);
        // The label's text is set in any case, but it is seen only on a piece that is private to
        // certain units.
        m_lbEquipReqUnit.Object.SetActive(templet.IsPrivateEquip());
        m_lbEquipDesc.Text = templet.GetItemDesc();
    }

    /// <summary>
    /// The wearer is null if nobody wears the piece, and also if its unit or the unit's template is
    /// not found. The mark is then hidden and its old picture left alone.
    /// </summary>
    void ShowWearer(ZVMUnitTempletBase? wearer)
    {
        m_ZVM_UI_ITEM_EQUIP_SLOT_USED.SetActive(wearer is not null);
        if (wearer is not null)
        {
            m_ZVM_UI_ITEM_EQUIP_SLOT_ITEM_USED_UNIT.Sprite = ZVCResourceUtility.GetOrLoadMinimapFaceIcon(wearer);
            m_ZVM_UI_ITEM_EQUIP_SLOT_ITEM_USED_UNIT_DESC.Text =
                $"{wearer.GetUnitName()} {ZVCStringTable.GetString("SI_PF_FILTER_EQUIP_2")}";
        }
    }
}
