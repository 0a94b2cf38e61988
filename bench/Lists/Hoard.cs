/*
 * Fills a player with 2,000 units, 3,000 pieces of equipment and ten decks for the list figures.
 * Units come first, because the pieces are put on them by their uid. Kinds, levels and sets are
 * drawn at random from the loaded tables, so those have to be loaded before Fill is called.
 */
namespace Veltrane.Bench;

/// <summary>The belongings of a player who has never thrown anything away.</summary>
static class Hoard
{
    public const int Units = 2000;
    public const int Pieces = 3000;

    /// <summary>Half of the pieces are worn, four to a unit.</summary>
    public static void Fill(ZVMUserData user)
    {
        // The fixed seed repeats the same draws, so two runs sort the same hoard.
        var random = new Random(1);
        var kinds = ZVMUnitTempletBase
            .Values.Where(static kind => kind is { m_ZVM_UNIT_TYPE: ZVM_UNIT_TYPE.NUT_NORMAL, m_bMonster: false })
            .ToList();
        for (var uid = 1; uid <= Units; uid++)
        {
            user.m_ArmyData.m_dicMyUnit[uid] = new()
            {
                m_UnitUID = uid,
                m_UnitID = kinds[random.Next(kinds.Count)].m_UnitID,
                m_UnitLevel = random.Next(1, 101),
                m_LimitBreakLevel = (short)random.Next(4),
            };
        }

        var equipment = ZVMTempletContainer<ZVMEquipTemplet>.Values.ToList();
        for (var place = 0; place < Pieces; place++)
        {
            var kind = equipment[random.Next(equipment.Count)];
            // A kind whose list of sets is null or empty gets set 0.
            var piece = ZVCEquipSortSystem.MakeTempEquipData(
                kind.m_ItemEquipID,
                kind.SetGroupList is [_, ..] sets ? sets[random.Next(sets.Count)] : 0
            );
            (piece.m_ItemUid, piece.m_EnchantLevel, piece.m_Precision) = (place + 1, random.Next(11), random.Next(101));
            user.m_InventoryData.InitItemEquip(piece);
            if (place < Pieces / 2)
            {
                // Place 0 goes to unit 1, place 4 to unit 2 and place 1,499 to unit 375 in
                // position 3. EquipItem gets only the uid, so the piece must be in the inventory
                // already.
                user.m_ArmyData.m_dicMyUnit[1 + (place / 4)]
                    .EquipItem(user.m_InventoryData, piece.m_ItemUid, out _, (ITEM_EQUIP_POSITION)(place % 4));
            }
        }

        for (var deck = 0; deck < 10; deck++)
        {
            // Deck 0 holds units 1 to 8, deck 9 units 73 to 80.
            user.m_ArmyData.AddDeck(
                ZVM_DECK_TYPE.NDT_NORMAL,
                new() { m_listDeckUnitUID = [.. Enumerable.Range(1 + (8 * deck), 8).Select(static uid => (long)uid)] }
            );
        }
    }
}
