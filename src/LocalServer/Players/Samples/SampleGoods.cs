namespace Veltrane.LocalServer;

/// <summary>Level, roster and bags of the sample players. All of it is drawn from the tables, so that it grows with the content.</summary>
static class SampleGoods
{
    const int VeteranLevel = 60;

    /// <summary>Whoever has this place in the collection, or a multiple of it, is still unknown to the veteran.</summary>
    const int Strangers = 9;
    const int HoardedUnits = 2000;
    const int HoardedEquipment = 3000;

    static IEnumerable<ZVMUnitTempletBase> Playable => ZVMTempletContainer<ZVMUnitTempletBase>.Values.Where(NewUnits.IsPlayable);

    public static void Fill(Player player, SamplePlayer sample)
    {
        if (sample == SamplePlayer.Rookie)
        {
            return;
        }

        player.User.m_UserLevel = VeteranLevel;
        FillArmy(player);
        FillBags(player);
        if (sample == SamplePlayer.Hoarder)
        {
            Hoard(player);
        }
    }

    static bool IsStranger(ZVMUnitTempletBase unit) =>
        unit is { m_ZVM_UNIT_TYPE: ZVM_UNIT_TYPE.NUT_NORMAL, CollectionUnitTemplet: { } entry } && entry.Idx % Strangers == 0;

    static ZVM_REWARD_TYPE RewardTypeOf(ZVMUnitTempletBase unit) =>
        unit.m_ZVM_UNIT_TYPE switch
        {
            ZVM_UNIT_TYPE.NUT_NORMAL => ZVM_REWARD_TYPE.RT_UNIT,
            ZVM_UNIT_TYPE.NUT_SHIP => ZVM_REWARD_TYPE.RT_SHIP,
            ZVM_UNIT_TYPE.NUT_OPERATOR => ZVM_REWARD_TYPE.RT_OPERATOR,
            _ => ZVM_REWARD_TYPE.RT_NONE,
        };

    /// <summary>One more of everybody, so that the starting roster has duplicates to spend. That roster is the trained one.</summary>
    static void FillArmy(Player player)
    {
        var army = player.User.m_ArmyData;
        foreach (var (place, unit) in army.m_dicMyUnit.Values.Concat(army.m_dicMyShip.Values).Index())
        {
            unit.m_UnitLevel = Math.Max(1, ZVCExpManager.GetUnitMaxLevel(unit) - (place % 8 * 2));
        }

        GrantAll(player, Playable.Where(unit => army.IsCollectedUnit(unit.m_UnitID) || !IsStranger(unit)));
        army.m_MaxShipCount = army.m_dicMyShip.Count + 10;
    }

    static void GrantAll(Player player, IEnumerable<ZVMUnitTempletBase> units) =>
        player.Grant(units.Select(static unit => Grants.Of(RewardTypeOf(unit), unit.m_UnitID)).ToList());

    static void FillBags(Player player)
    {
        var items = ZVMTempletContainer<ZVMItemMiscTemplet>.Values.Select(static item =>
            Grants.Of(ZVM_REWARD_TYPE.RT_MISC, item.m_ItemMiscID, CountOf(item))
        );
        var equipment = ZVMTempletContainer<ZVMEquipTemplet>.Values.Select(static one => Grants.Of(ZVM_REWARD_TYPE.RT_EQUIP, one.Key));
        player.Grant(items.Where(static item => item.Count > 0).Concat(equipment));
        player.User.m_InventoryData.m_MaxItemEqipCount = player.User.m_InventoryData.EquipItems.Count + 100;
    }

    static int CountOf(ZVMItemMiscTemplet item) =>
        item.m_ItemMiscID switch
        {
            ZVMMain.IMI_CREDIT => 5_000_000,
            // Everybody has as many of these from the start as recharge by themselves.
            ZVMMain.IMI_ASYNC_PVP_TICKET => 0,
            // Nobody can get these.
            ZVMMain.IMI_DAILY_TICKET or ZVMConst.Unit.ContractInstantCouponId => 0,
            ZVMMain.IMI_ZERODUZE or ZVMMain.IMI_INFORMATION or ZVMMain.IMI_QUARTZ => 20_000,
            _ => item.m_ItemMiscType switch
            {
                ZVM_ITEM_MISC_TYPE.IMT_RESOURCE or ZVM_ITEM_MISC_TYPE.IMT_MISC or ZVM_ITEM_MISC_TYPE.IMT_PIECE => 300,
                ZVM_ITEM_MISC_TYPE.IMT_VIEW => 0,
                _ => item.IsUsable ? 5 : 1,
            },
        };

    static void Hoard(Player player)
    {
        var (army, bags) = (player.User.m_ArmyData, player.User.m_InventoryData);
        (army.m_MaxUnitCount, bags.m_MaxItemEqipCount) = (HoardedUnits, HoardedEquipment);
        (army.m_MaxShipCount, army.m_MaxOperatorCount) = (60, 500);
        GrantAll(player, Playable.Where(unit => !army.IsCollectedUnit(unit.m_UnitID)));
        TopUp(player, ZVM_REWARD_TYPE.RT_UNIT, army.m_MaxUnitCount, army.m_dicMyUnit.Values.Select(static unit => unit.m_UnitID));
        TopUp(player, ZVM_REWARD_TYPE.RT_SHIP, army.m_MaxShipCount, army.m_dicMyShip.Values.Select(static ship => ship.m_UnitID));
        TopUp(player, ZVM_REWARD_TYPE.RT_OPERATOR, army.m_MaxOperatorCount, army.m_dicMyOperator.Values.Select(static one => one.id));
        TopUp(player, ZVM_REWARD_TYPE.RT_EQUIP, HoardedEquipment, bags.EquipItems.Values.Select(static one => one.m_ItemEquipID));
    }

    /// <summary>Fills a list up to the wanted length with more of what the player owns already.</summary>
    static void TopUp(Player player, ZVM_REWARD_TYPE type, int wanted, IEnumerable<int> owned)
    {
        var ids = owned.ToArray();
        player.Grant(Enumerable.Range(0, wanted - ids.Length).Select(i => Grants.Of(type, ids[i % ids.Length])));
    }
}
