/*
 * Previews what the chosen materials would do to the piece. ResetEnhanceStatUI asks EquipGrowth
 * which level and remaining experience the feed leads to, fills the level labels, both bars and
 * the experience text, then hands the old and new level to ShowMainStat. Nothing is stored here,
 * so the preview must be drawn again whenever the materials change.
 */
namespace Veltrane.Client;

// Level, experience and main stat, before and after.
public sealed partial class ZVCUIForgeEnchant
{
    public Label m_ENCHANT_BEFORE_TEXT = null!;
    public Label m_ENCHANT_AFTER_TEXT = null!;
    public SceneObject m_ENCHANT_ARROW = null!;
    public Label m_ZVM_UI_FACTORY_ENCHANT_EXP_BG_TEXT = null!;
    public Image m_ZVM_UI_FACTORY_ENCHANT_EXP_SLIDER = null!;

    /// <summary>Lies behind the other bar, and reaches beyond it by what the materials add.</summary>
    public Image m_ZVM_UI_FACTORY_ENCHANT_EXP_SLIDER_NEW = null!;

    public Label m_ZVM_UI_ITEM_EQUIP_SLOT_ITEM_STAT_TEXT_01_Before = null!;
    public Label m_ZVM_UI_ITEM_EQUIP_SLOT_ITEM_STAT_TEXT_01_After = null!;

    void ResetEnhanceStatUI(ZVMEquipItemData piece, ZVMEquipTemplet kind, int feed)
    {
        var (level, exp) = EquipGrowth.Enchanted(kind, piece.m_EnchantLevel, piece.m_EnchantExp + feed);
        var (rises, isAtMost) = (level > piece.m_EnchantLevel, level >= ZVMItemManager.GetMaxEquipEnchantLevel(kind.m_ZVM_ITEM_TIER));
        m_ENCHANT_BEFORE_TEXT.Text = string.Format(ZVCUtilString.GET_STRING_FORGE_ENCHANT_LEVEL_ONE_PARAM, piece.m_EnchantLevel);
        m_ENCHANT_AFTER_TEXT.Text = rises ? $"+{level}" : "";
        m_ENCHANT_ARROW.SetActive(rises);

        float needed = ZVMItemManager.GetEnchantRequireExp(kind.m_ZVM_ITEM_TIER, level, kind.m_ZVM_ITEM_GRADE);
        // After a level gain the old experience no longer belongs to the level shown, so this bar
        // empties and leaves the view to the one behind it.
        m_ZVM_UI_FACTORY_ENCHANT_EXP_SLIDER.FillAmount =
            rises ? 0
            : isAtMost ? 1
            : piece.m_EnchantExp / needed;
        m_ZVM_UI_FACTORY_ENCHANT_EXP_SLIDER_NEW.FillAmount = isAtMost ? 1 : exp / needed;
        // Levels gained are not subtracted from the total: with 80 held, 150 fed and 100 required,
        // the text reads 230/100.
        var (total, next) = (piece.m_EnchantExp + feed, ZVMItemManager.GetEnchantRequireExp(piece));
        m_ZVM_UI_FACTORY_ENCHANT_EXP_BG_TEXT.Text =
            isAtMost && !rises ? "MAX"
            : feed > 0 ? $"<color=#FFDB00>{total:N0}</color>/{next:N0}"
            : $"{total:N0}/{next:N0}";
        ShowMainStat(piece.m_Stat[0], piece.m_EnchantLevel, level);
    }

    void ShowMainStat(EQUIP_ITEM_STAT stat, int before, int after)
    {
        var isPercent = ZVMUnitStatManager.IsPercentStat(stat.type);
        // With 5 per level, going from +2 to +4 gives a gain of 10, written as (+10).
        var gain = stat.stat_level_value * (after - before);
        var gainText = isPercent ? $"{gain:+#.0%;-#.0%;0%}" : $"{gain:+#;-#;''}";
        m_ZVM_UI_ITEM_EQUIP_SLOT_ITEM_STAT_TEXT_01_Before.Text = At(before);
        m_ZVM_UI_ITEM_EQUIP_SLOT_ITEM_STAT_TEXT_01_After.Text =
            after > before ? $"{At(after)} <color=#FFDB00>({gainText})</color>" : At(after);

        string At(int level) => ZVCUtilString.GetStatShortString(stat.type, stat.stat_value + (stat.stat_level_value * level), isPercent);
    }
}
