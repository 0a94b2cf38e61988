namespace Veltrane.Model;

/// <summary>What a piece of equipment becomes in the factory: the screens preview what the server does.</summary>
public static class EquipGrowth
{
    /// <summary>Experience beyond the highest level is lost.</summary>
    public static (int Level, int Exp) Enchanted(ZVMEquipTemplet equip, int level, int exp)
    {
        for (; level < ZVMItemManager.GetMaxEquipEnchantLevel(equip.m_ZVM_ITEM_TIER); level++)
        {
            var needed = ZVMItemManager.GetEnchantRequireExp(equip.m_ZVM_ITEM_TIER, level, equip.m_ZVM_ITEM_GRADE);
            if (exp < needed)
            {
                return (level, exp);
            }

            exp -= needed;
        }

        return (level, 0);
    }

    /// <summary>Pieces that are gone, or are no material, give nothing.</summary>
    public static int FeedExp(ZVMInventoryData inventory, IEnumerable<long> materialUids) =>
        materialUids.Sum(uid => inventory.GetItemEquip(uid) is { } piece ? Math.Max(0, ZVMItemManager.GetEquipEnchantFeedExp(piece)) : 0);

    /// <summary>
    /// Those of the materials that are enough for the highest level: none is melted for nothing, and those that give most are spared first.
    /// </summary>
    public static List<long> Enough(ZVMInventoryData inventory, ZVMEquipItemData piece, IReadOnlyCollection<long> materialUids)
    {
        var surplus = FeedExp(inventory, materialUids) - ZVMItemManager.GetNeedExpToMaxLevel(piece);
        HashSet<long> spared = [];
        foreach (var uid in materialUids.OrderByDescending(uid => FeedExp(inventory, [uid])))
        {
            if (FeedExp(inventory, [uid]) is var feed && feed <= surplus)
            {
                surplus -= feed;
                spared.Add(uid);
            }
        }

        return [.. materialUids.Where(uid => !spared.Contains(uid))];
    }

    /// <summary>A copy. All the experience of the finished core goes into the new piece, which needs more for a level.</summary>
    public static ZVMEquipItemData Upgraded(ZVMEquipItemData core, ZVMEquipTemplet result)
    {
        var piece = core.DeepCopy();
        var (level, exp) = Enchanted(result, 0, ZVMItemManager.GetMaxEquipEnchantExp(core.m_ItemEquipID));
        piece.UpgradeEquip(result, level, exp);
        return piece;
    }

    // Options are counted from 1, as the lines of a piece's stats are.
    extension(ZVMEquipItemData piece)
    {
        public int PrecisionOf(int option) => option == 1 ? piece.m_Precision : piece.m_Precision2;

        /// <summary>None where the piece has no such option.</summary>
        public ZVMEquipStatGroupTemplet? GroupOf(int option) =>
            option is 1 or 2 && option < piece.m_Stat.Count ? ZVMEquipTemplet.Find(piece.m_ItemEquipID)?.StatGroups[option - 1] : null;
    }

    extension(ZVMUserData user)
    {
        /// <summary>What has been rolled for that option and waits to be confirmed.</summary>
        public ZVM_STAT_TYPE? RolledOption(long equipUid, int option) =>
            user.IsPossibleTuning(equipUid, option - 1) && user.m_EquipTuningCandidate is { } rolled
                ? (option == 1 ? rolled.option1 : rolled.option2)
                : null;
    }
}
