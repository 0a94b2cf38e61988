/*
 * Calculates the power of a piece and its fit for a unit, and remembers both by the piece's uid.
 * UpdateCaches empties all three dictionaries, fills the two value caches on request and rebuilds
 * the map from units to decks each time. The comparisons read through PowerOf, PriorityOf and
 * DeckOf, which answer null or ZVMDeckIndex.None where there is no entry. The public formulas are
 * static and need no cache.
 */
namespace Veltrane.Client;

// The sort keys that have to be worked out: once a sort, and only those that it asks for.
public sealed partial class ZVCEquipSortSystem
{
    /// <summary>
    /// Pieces with the same uid share one value, so uids must be distinct within a list.
    /// </summary>
    readonly Dictionary<long, float> m_dicCacheOperationPower = [];
    readonly Dictionary<long, float> m_dicCachePriorityByClassValue = [];
    /// <summary>
    /// Keyed by the uid of the unit that wears the piece, unlike the two caches above.
    /// </summary>
    readonly Dictionary<long, ZVMDeckIndex> deckByUnit = [];

    /// <summary>A ranking for lists; the power that a piece adds to its unit is another formula.</summary>
    public static float GetEquipOperationPower(int Tier, int Grade, int level, int Precision1, int Precision2)
    {
        // Tier 5 and grade 2 give 600 + 2 * 90 = 780. At level 2 the next line makes that 780 *
        // 1.15 = 897.
        var quality = (100 * Tier) + 100 + (Grade * ((15 * Tier) + 15));
        var power = quality * (1 + (0.075f * level));
        // A second precision below 1 means that the first share scales a smaller flat amount: 897
        // + 1 * 232 = 1129 at precision 100. With both precisions at 100 each share adds the full
        // quality, 897 + 780 + 780 = 2457.
        return Precision2 < 1
            ? power + (Share(Precision1) * ((40 * Tier) + 32))
            : power + (Share(Precision1) * quality) + (Share(Precision2) * quality);

        // Maps precision 0 to 0.5 and 100 to 1, so even the poorest roll counts for half.
        static float Share(int precision) => 0.5f + (precision * 0.01f * 0.5f);
    }

    /// <summary>The main stat, weighted by how well it and the two sub stats suit the unit.</summary>
    public static float GetEquipPriorityValueByClass(
        ZVMUnitTempletBase unitTemplet,
        ZVMEquipItemData itemData,
        ZVMEquipTemplet equipTemplet
    )
    {
        // The first stat is the main one. Without any stat there is nothing to weigh.
        if (itemData.m_Stat is not [var main, ..])
        {
            return 0;
        }

        var value = main.stat_value + (main.stat_level_value * itemData.m_EnchantLevel);
        if (ZVMUnitStatManager.IsPercentStat(main.type))
        {
            // Rounds to three places with ties to the even digit, so 0.0125 becomes 0.012. The
            // detour through decimal avoids binary noise deciding such ties.
            value = (float)Math.Round((decimal)value, 3, MidpointRounding.ToEven);
        }

        var isAccessory = equipTemplet.m_ItemEquipPosition is ITEM_EQUIP_POSITION.IEP_ACC or ITEM_EQUIP_POSITION.IEP_ACC2;
        var shoots = unitTemplet.m_ZVM_UNIT_ROLE_TYPE is ZVM_UNIT_ROLE_TYPE.NURT_RANGER or ZVM_UNIT_ROLE_TYPE.NURT_SNIPER;
        // Only accessories can lose half. Rangers and snipers want hit as the main stat, other
        // roles want evade.
        var fit = isAccessory && main.type != (shoots ? ZVM_STAT_TYPE.NST_HIT : ZVM_STAT_TYPE.NST_EVADE) ? 0.5f : 1;
        // Sub stats sit at indexes 1 and 2. With fit 1, weights 0.5 and 0.2 and precisions 80 and
        // 50, the factor is 1 + 0.4 + 0.1 = 1.5.
        return value
            * (
                fit
                + (WeightOf(itemData, 1, unitTemplet) * (itemData.m_Precision * 0.01f))
                + (WeightOf(itemData, 2, unitTemplet) * (itemData.m_Precision2 * 0.01f))
            );
    }

    /// <summary>Damage to what the unit cannot hit is worth nothing.</summary>
    static float WeightOf(ZVMEquipItemData piece, int line, ZVMUnitTempletBase unit) =>
        piece.m_Stat.ElementAtOrDefault(line)?.type switch
        {
            null => 0,
            ZVM_STAT_TYPE.NST_MOVE_TYPE_LAND_DAMAGE_RATE when unit.m_ZVM_FIND_TARGET_TYPE == ZVM_FIND_TARGET_TYPE.NFTT_NEAR_ENEMY_AIR => 0,
            ZVM_STAT_TYPE.NST_MOVE_TYPE_AIR_DAMAGE_RATE when unit.ShownTargetType == ZVM_FIND_TARGET_TYPE.NFTT_NEAR_ENEMY_LAND => 0,
            { } stat => ZVMItemManager.GetOptionWeight(stat, unit.m_ZVM_UNIT_ROLE_TYPE),
        };

    float? PowerOf(ZVMEquipItemData piece) => m_dicCacheOperationPower.TryGetValue(piece.m_ItemUid, out var power) ? power : null;

    float? PriorityOf(ZVMEquipItemData piece) => m_dicCachePriorityByClassValue.TryGetValue(piece.m_ItemUid, out var value) ? value : null;

    ZVMDeckIndex DeckOf(ZVMEquipItemData piece) => deckByUnit.TryGetValue(piece.m_OwnerUnitUID, out var deck) ? deck : ZVMDeckIndex.None;

    void UpdateCaches(List<ZVMEquipItemData> pieces, HashSet<eSortCategory> asked)
    {
        // Cleared even when not asked for, so values of an earlier list or owner unit cannot
        // linger.
        m_dicCacheOperationPower.Clear();
        m_dicCachePriorityByClassValue.Clear();
        if (asked.Contains(eSortCategory.OperationPower))
        {
            UpdateCacheOperationPowerData(pieces);
        }

        if (asked.Contains(eSortCategory.OptionWeightByClassType))
        {
            UpdateCachePriorityByClassData(pieces);
        }

        deckByUnit.Clear();
        // The deck's number is its position in the list, from 0. Without a user the map stays
        // empty.
        foreach (var (number, deck) in (ZVCScenManager.CurrentUserData()?.m_ArmyData.GetDeckList(ZVM_DECK_TYPE.NDT_NORMAL) ?? []).Index())
        {
            foreach (var uid in deck.m_listDeckUnitUID.Where(static uid => uid != 0))
            {
                // A unit that appears in several decks keeps the lowest number, because TryAdd
                // ignores later ones.
                deckByUnit.TryAdd(uid, new(ZVM_DECK_TYPE.NDT_NORMAL, number));
            }
        }
    }

    void UpdateCacheOperationPowerData(List<ZVMEquipItemData> lstEquipData)
    {
        foreach (var piece in lstEquipData)
        {
            if (TempletOf(piece) is { } templet)
            {
                m_dicCacheOperationPower[piece.m_ItemUid] = GetEquipOperationPower(
                    templet.m_ZVM_ITEM_TIER,
                    (int)templet.m_ZVM_ITEM_GRADE,
                    piece.m_EnchantLevel,
                    piece.m_Precision,
                    piece.m_Precision2
                );
            }
        }
    }

    /// <summary>Only pieces that the player owns get a value.</summary>
    void UpdateCachePriorityByClassData(List<ZVMEquipItemData> lstEquipData)
    {
        // With no such unit or no user the cache stays empty, and the pieces all compare with null
        // keys.
        if (ZVMUnitManager.GetUnitTempletBase(m_Options.OwnerUnitID) is not { } unit || ZVCScenManager.CurrentUserData() is not { } user)
        {
            return;
        }

        foreach (var piece in lstEquipData)
        {
            // The value comes from the inventory's piece with this uid, not from the list's own
            // object.
            if (user.m_InventoryData.GetItemEquip(piece.m_ItemUid) is { } owned && TempletOf(owned) is { } templet)
            {
                m_dicCachePriorityByClassValue[piece.m_ItemUid] = GetEquipPriorityValueByClass(unit, owned, templet);
            }
        }
    }
}
