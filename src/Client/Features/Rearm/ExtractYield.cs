/*
 * Previews what extracting the chosen units would yield. SetData can be called again whenever the
 * choice changes: it works everything out anew from the army and the uids, fills the sure rewards,
 * and shows the synergy bonus as lit or unlit.
 */
namespace Veltrane.Client;

/// <summary>What the extraction of some units gives for sure, and its chance of a bonus.</summary>
public sealed class ExtractYield : Component
{
    public List<ZVCUISlot> m_lstExtractItem = [];
    public SceneObject? m_objRightReady;
    public ZVCUISlot m_SynergyBonusSlot = null!;
    /// <summary>
    /// The two codes only pick which item the bonus slot shows, with synergy or without.
    /// </summary>
    public int m_MiscItemCode = 1053;
    public int m_MiscItemCodeDisable = 1054;
    public Label m_lbSynergyBonus = null!;

    public void SetData(List<long> uids)
    {
        // An empty army stands in while there is no user data, so the calls below need no null
        // check.
        var army = ZVCScenManager.CurrentUserData()?.m_ArmyData ?? new();
        // False sorts before true, so pieces come last; the sort is stable and otherwise keeps the
        // given order.
        var items = ZVCRearmamentUtil
            .GetExtractRewards(army, uids)
            .OrderBy(static item => ZVMItemMiscTemplet.Find(item.ItemId)?.m_ItemMiscType == ZVM_ITEM_MISC_TYPE.IMT_PIECE)
            .Select(static item => ZVCUISlot.SlotData.MakeMiscItemData(item.ItemId, item.Count))
            .ToList();
        m_lstExtractItem.ForEach(static slot => slot.Init());
        ZVCUISlot.SetSlotListData(
            m_lstExtractItem,
            items,
            bShowName: false,
            bShowNumber: true,
            false,
            null,
            ZVCUISlot.SlotClickType.Tooltip
        );
        m_objRightReady?.SetActive(items.Count == 0);

        var hasSynergy = ZVCRearmamentUtil.HasSynergy(army, uids);
        m_SynergyBonusSlot.Init();
        m_SynergyBonusSlot.SetMiscItemData(
            hasSynergy ? m_MiscItemCode : m_MiscItemCodeDisable,
            1,
            bShowName: false,
            bShowCount: false,
            bEnableLayoutElement: false,
            static (_, _) => ZVCUIPopupRearmamentExtractSynergyInfo.Instance?.Open()
        );
        m_lbSynergyBonus.Color = hasSynergy ? Palette.Good : Palette.Muted;
        m_lbSynergyBonus.Text = hasSynergy
            ? ZVCStringTable.GetString(
                "SI_PF_REARM_RECORD_CONFIRM_SYNERGY_TEXT",
                ZVCRearmamentUtil.GetSynergyIncreasePercentage(army, uids)
            )
            : ZVCStringTable.GetString("SI_PF_REARM_RECORD_CONFIRM_SYNERGY_DISABLE_TEXT");
    }
}
