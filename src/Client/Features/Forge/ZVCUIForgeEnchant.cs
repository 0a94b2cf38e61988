/*
 * Lets the player choose pieces to be consumed, and requests the enchant. The chosen uids live in
 * m_listCurrentMaterialEquipsToEnhance; automatic choice, the inventory picker, a click on a
 * filled slot and the reset button all change it through SetMaterials, which redraws. Show then
 * drops uids that are gone, fills the slots and recomputes preview and bill from Feed. InitUI must
 * run first, as it initialises the slots and binds the buttons.
 */
namespace Veltrane.Client;

/// <summary>Feeds other pieces into the one on the anvil.</summary>
public sealed partial class ZVCUIForgeEnchant : ForgePanel
{
    /// <summary>
    /// Limits the picker, whereas the automatic choice is limited by the number of slots.
    /// </summary>
    const int MostMaterials = 10;

    /// <summary>
    /// Uids rather than pieces, so that Show can look them up afresh; their order decides which
    /// slot shows which material.
    /// </summary>
    List<long> m_listCurrentMaterialEquipsToEnhance = [];

    public List<ZVCUISlot> m_listZVCUIEnhanceSlot = [];

    /// <summary>One for each slot.</summary>
    public List<SceneObject> m_listEffect = [];

    public ZVCUIComStateButton m_btn_ZVM_UI_FACTORY_ENCHANT_AUTOSELECT = null!;
    public ZVCUIComStateButton m_btn_ZVM_UI_FACTORY_ENCHANT_BUTTON_RESET = null!;
    public ZVCUIComStateButton m_btnZVM_UI_FACTORY_ENCHANT_BUTTON_ENCHANT = null!;

    /// <summary>
    /// Summed anew at each read, so preview, bill and payment check follow the current selection.
    /// </summary>
    int Feed => EquipGrowth.FeedExp(User.m_InventoryData, m_listCurrentMaterialEquipsToEnhance);

    /// <summary>Batteries, the best first; then what is plain and untouched, the poorest first.</summary>
    public static List<long> AutoSelect(ZVMEquipItemData target, IEnumerable<ZVMEquipItemData> owned, int most)
    {
        // The sign turns the order round for batteries: tiers 3 and 5 sort as -5, -3, ahead of
        // plain pieces of tiers 1 and 2. The uid settles ties, so the same inventory gives the
        // same choice. A piece without a templet matches neither pattern and is left out.
        var candidates =
            from piece in owned
            where piece is { m_OwnerUnitUID: <= 0, m_EnchantLevel: 0, m_bLock: false } && piece != target
            let kind = ZVMEquipTemplet.Find(piece.m_ItemEquipID)
            where kind is { m_ZVM_ITEM_GRADE: < ZVM_ITEM_GRADE.NIG_SR } or { m_EquipUnitStyleType: ZVM_UNIT_STYLE_TYPE.NUST_ENCHANT }
            let sign = kind.m_ItemEquipPosition == ITEM_EQUIP_POSITION.IEP_ENCHANT ? -1 : 1
            orderby sign, sign * kind.m_ZVM_ITEM_TIER, sign * (int)kind.m_ZVM_ITEM_GRADE, piece.m_ItemUid
            select piece;
        var (need, total) = (ZVMItemManager.GetNeedExpToMaxLevel(target), 0);
        List<long> taken = [];
        // The condition is evaluated lazily, after the body has added the previous piece. With 100
        // needed and 40 from each, the totals before each step are 0, 40 and 80, so three are
        // taken and the last overshoots. A need of zero takes nothing.
        foreach (var piece in candidates.Take(most).TakeWhile(_ => need > 0 && total <= need))
        {
            taken.Add(piece.m_ItemUid);
            total += ZVMItemManager.GetEquipEnchantFeedExp(piece);
        }

        return taken;
    }

    public void InitUI()
    {
        m_listZVCUIEnhanceSlot.ForEach(static slot => slot.Init());
        Bind(m_btn_ZVM_UI_FACTORY_ENCHANT_AUTOSELECT, ChooseSpares);
        Bind(m_btn_ZVM_UI_FACTORY_ENCHANT_BUTTON_RESET, (_, _) => ResetMaterialEquipSlotsToEnhance());
        Bind(m_btnZVM_UI_FACTORY_ENCHANT_BUTTON_ENCHANT, TrySendEquipEnchant);
    }

    /// <summary>
    /// Counts the materials still selected, so it has to be called before they are cleared or
    /// dropped by Show.
    /// </summary>
    public void PlayEnhanceEffect() => m_listEffect.Take(m_listCurrentMaterialEquipsToEnhance.Count).ToList().ForEach(Flash);

    public void ClearEnhanceEffect() => m_listEffect.ForEach(static effect => effect.Hide());

    public void ResetMaterialEquipSlotsToEnhance() => SetMaterials([]);

    protected override void Show(ZVMEquipItemData piece, ZVMEquipTemplet kind, bool bForce)
    {
        // A forced show starts with no materials; otherwise only uids no longer held go, such as
        // pieces already consumed. The rest move up, leaving no gap between filled slots.
        m_listCurrentMaterialEquipsToEnhance.RemoveAll(uid => bForce || Holdings.Equip(uid) is null);
        foreach (var (i, slot) in m_listZVCUIEnhanceSlot.Index())
        {
            // Beyond the end of the list the uid is 0; whenever no piece is found, the slot
            // becomes an empty one that opens the picker.
            if (Holdings.Equip(m_listCurrentMaterialEquipsToEnhance.ElementAtOrDefault(i)) is { } material)
            {
                var data = ZVCUISlot.SlotData.MakeEquipData(material);
                slot.SetData(data, false, true, false, (_, _) => OnClickMaterialEquipToEnhance(material.m_ItemUid));
            }
            else
            {
                slot.SetEmptyMaterial((_, _) => OnClickEmptyMaterialEquipToEnhance(piece, kind));
            }
        }

        ResetEnhanceStatUI(piece, kind, Feed);
        Bill.Show(
            m_lstCostSlot,
            FactoryPrices.OfEnchant(User, Feed),
            ZVCUIBaseSceneMenu.IsEventEnabled(ZVC_SCEN_BASE.eUIOpenReserve.Factory_Enchant)
        );
    }

    /// <summary>
    /// Also tells the player when the limit is reached, so call it only where that message is
    /// wanted.
    /// </summary>
    static bool SaysIsAtMost(ZVMEquipItemData piece, ZVMEquipTemplet kind)
    {
        var isAtMost = piece.m_EnchantLevel >= ZVMItemManager.GetMaxEquipEnchantLevel(kind.m_ZVM_ITEM_TIER);
        if (isAtMost)
        {
            Prompts.TellText(ZVCUtilString.GET_STRING_FORGE_ENCHANT_ALREADY_MAX);
        }

        return isAtMost;
    }

    void ChooseSpares(ZVMEquipItemData piece, ZVMEquipTemplet kind)
    {
        var spares = AutoSelect(piece, User.m_InventoryData.EquipItems.Values, m_listZVCUIEnhanceSlot.Count);
        // AutoSelect may hand over more than is needed, so Enough has the last word on the list.
        SetMaterials(EquipGrowth.Enough(User.m_InventoryData, piece, spares));
        // The level check comes second, so its message appears only when nothing was chosen, and
        // it replaces the notice about lacking spares.
        if (m_listCurrentMaterialEquipsToEnhance.Count == 0 && !SaysIsAtMost(piece, kind))
        {
            Prompts.Say("SI_EQUIP_NONE_TO_SPARE");
        }
    }

    void OnClickMaterialEquipToEnhance(long uid) => SetMaterials(m_listCurrentMaterialEquipsToEnhance.FindAll(other => other != uid));

    void SetMaterials(List<long> listEquipSlot)
    {
        // Copies the list, so later changes here do not reach the one the caller holds.
        m_listCurrentMaterialEquipsToEnhance = [.. listEquipSlot];
        Redraw();
    }

    void OnClickEmptyMaterialEquipToEnhance(ZVMEquipItemData piece, ZVMEquipTemplet kind)
    {
        if (SaysIsAtMost(piece, kind) || ZVCUIInventory.OpenNewInstance() is not { } picker)
        {
            return;
        }

        // Worn pieces are excluded by uid together with the target itself, while locked ones are
        // hidden by the list option.
        var worn = User.m_InventoryData.EquipItems.Values.Where(static one => one.m_OwnerUnitUID > 0).Select(static one => one.m_ItemUid);
        picker.Open(
            new ZVCUIInventory.EquipSelectListOptions(ZVC_INVENTORY_OPEN_TYPE.NIOT_EQUIP_SELECT, true)
            {
                lstSortOption = ZVCEquipSortSystem.FORGE_MATERIAL_SORT_LIST,
                setExcludeEquipUID = [piece.m_ItemUid, .. worn],
                m_hsSelectedEquipUIDToShow = [.. m_listCurrentMaterialEquipsToEnhance],
                m_EquipListOptions = { bHideLockItem = true },
                iMaxMultipleSelect = MostMaterials,
                strEmptyMessage = ZVCUtilString.GET_STRING_FORGE_ENCHANT_NO_EXIST_CONSUME,
                m_dOnFinishMultiSelection = OnFinishMultiSelectionToEnhance,
            }
        );

        void OnFinishMultiSelectionToEnhance(List<long> listEquipSlot)
        {
            SetMaterials(EquipGrowth.Enough(User.m_InventoryData, piece, listEquipSlot));
            picker.Close();
            // Fewer materials than were picked means that Enough left some out, and the player is
            // told why the selection shrank.
            if (m_listCurrentMaterialEquipsToEnhance.Count < listEquipSlot.Count)
            {
                Prompts.Report("SI_FORGE_ENCHANT_ENOUGH");
            }
        }
    }

    void TrySendEquipEnchant(ZVMEquipItemData piece, ZVMEquipTemplet kind)
    {
        if (SaysIsAtMost(piece, kind))
        {
            return;
        }

        // That rule counts credits before discounts; the bill judges them.
        var answer = ZVMItemManager.CanEnchantItem(User, piece, m_listCurrentMaterialEquipsToEnhance);
        // Tested before the answer is looked at, so an empty selection gets its own message
        // instead of an error code.
        if (m_listCurrentMaterialEquipsToEnhance.Count == 0)
        {
            Prompts.TellText(ZVCUtilString.GET_STRING_FORGE_ENCHANT_NEED_CONSUME);
        }
        else if (answer is not (ZVM_ERROR_CODE.NEC_OK or ZVM_ERROR_CODE.NEC_FAIL_INSUFFICIENT_CREDIT))
        {
            ZVCPopupOKCancel.OpenOKBox(answer);
        }
        else if (Bill.Check(FactoryPrices.OfEnchant(User, Feed)))
        {
            ZVCPacketSender.Send_ZVMPacket_EQUIP_ITEM_ENCHANT_REQ(piece.m_ItemUid, m_listCurrentMaterialEquipsToEnhance);
        }
    }
}
