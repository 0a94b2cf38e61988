namespace Veltrane.LocalServer;

/// <summary>
/// The squad of a made-up company, with ship, operator and equipment as good as its level allows. It has the form of a player's own, and so
/// is shown and fought like any other.
/// </summary>
sealed class CompanySheet
{
    static readonly ZVM_DECK_TYPE[] deckTypes =
    [
        ZVM_DECK_TYPE.NDT_NORMAL,
        ZVM_DECK_TYPE.NDT_DAILY,
        ZVM_DECK_TYPE.NDT_PVP,
        ZVM_DECK_TYPE.NDT_PVP_DEFENCE,
    ];

    const int LevelsPerLimitBreak = 20;

    readonly Company company;
    long lastUid;

    /// <param name="withReserves">Also those who are in no squad, for a draft.</param>
    public CompanySheet(Company company, bool withReserves = false)
    {
        this.company = company;
        lastUid = company.Uid * PlayerStore.UidsOfAPlayer;
        User = new()
        {
            m_UserUID = company.Uid,
            m_FriendCode = company.Uid,
            m_UserNickName = company.Nickname,
            m_UserLevel = company.Level,
        };
        User.m_ArmyData.SetOwner(User);
        foreach (var emblem in company.Emblems.Where(static id => id > 0))
        {
            User.m_InventoryData.AddItemMisc(emblem, 1, 0);
        }

        // What is drawn on the way comes out the same each time, and leaves other draws alone.
        using var own = new OwnRandom(new((int)company.Uid));
        var squad = MakeSquad();
        foreach (var type in deckTypes)
        {
            Army.GetDeckSet(type).AddDeck(squad.DeepCopy());
        }

        foreach (var templet in withReserves ? company.Staff.Skip(ZVMMain.DECK_UNIT_COUNT) : [])
        {
            Enlist(templet);
        }
    }

    public ZVMUserData User { get; }

    ZVMArmyData Army => User.m_ArmyData;

    /// <summary>From 0 to 1: skills, drill and equipment come with the years, as a player's do.</summary>
    double Growth => company.Level / 100.0;

    ZVMDeckData MakeSquad()
    {
        var squad = new ZVMDeckData(ZVM_DECK_TYPE.NDT_NORMAL) { m_LeaderIndex = 0 };
        foreach (var (place, templet) in company.Cast.Index())
        {
            squad.m_listDeckUnitUID[place] = Enlist(templet);
        }

        if (ChooseShip() is { } hull)
        {
            var ship = Train(hull);
            // Ships have levels of their own, which their form limits.
            ship.m_LimitBreakLevel = 0;
            ship.m_UnitLevel = Math.Min(company.Level, ZVMShipManager.GetShipMaxLevel(ship));
            Army.AddNewShip(ship);
            squad.m_ShipUID = ship.m_UnitUID;
        }

        if (company.Favourites(ZVM_UNIT_TYPE.NUT_OPERATOR).FirstOrDefault() is { } voice)
        {
            var helper = NewUnits.Operator(voice, ++lastUid);
            helper.level = Math.Max(1, company.Level / 2);
            Army.AddNewOperator(helper);
            squad.m_OperatorUID = helper.uid;
        }

        return squad;
    }

    /// <summary>Of the kind that the company likes best, the first form that reaches its level: nobody sails a hull that was outgrown long ago.</summary>
    ZVMUnitTempletBase? ChooseShip()
    {
        var forms = company
            .Favourites(ZVM_UNIT_TYPE.NUT_SHIP)
            .GroupBy(static ship => ship.m_ShipGroupID)
            .FirstOrDefault()
            ?.OrderBy(static ship => ship.m_StarGradeMax)
            .ToList();
        return forms?.Find(form => ZVMShipLevelUpTemplet.GetMaxLevel(form.m_StarGradeMax, form.m_ZVM_UNIT_GRADE, 0) >= company.Level)
            ?? forms?.LastOrDefault();
    }

    long Enlist(ZVMUnitTempletBase templet)
    {
        var unit = Train(templet);
        Army.AddNewUnit(unit);
        Equip(unit, templet);
        return unit.m_UnitUID;
    }

    ZVMUnitData Train(ZVMUnitTempletBase templet)
    {
        var level = Math.Max(1, company.Level - (int)(8 * company.Draw("training", templet.m_UnitID)));
        var limitBreak = (short)Math.Min(level / LevelsPerLimitBreak, ZVMUnitLimitBreakManager.GetMaxLimitBreakLevelByUnitLevel(level));
        var unit = ZVMDungeonManager.MakeUnitDataFromID(templet.m_UnitID, ++lastUid, level, limitBreak, company.SkinOf(templet));
        unit.m_UnitLevel = Math.Min(level, ZVCExpManager.GetUnitMaxLevel(unit));
        for (var skill = 0; skill < unit.m_aUnitSkillLevel.Length; skill++)
        {
            unit.m_aUnitSkillLevel[skill] = Math.Min(unit.m_aUnitSkillLevel[skill], 1 + (int)(unit.m_aUnitSkillLevel[skill] * Growth));
        }

        for (var stat = 0; stat < unit.m_listStatEXP.Count; stat++)
        {
            unit.m_listStatEXP[stat] = (int)(unit.m_listStatEXP[stat] * Growth);
        }

        return unit;
    }

    /// <summary>The best that fits and is not beyond the company's level.</summary>
    void Equip(ZVMUnitData unit, ZVMUnitTempletBase templet)
    {
        for (var place = 0; place < unit.m_EquipItemList.Length; place++)
        {
            if (company.Draw("wears", templet.m_UnitID + place) > Growth * 2)
            {
                continue;
            }

            var position = (ITEM_EQUIP_POSITION)place;
            var fitting = ZVMTempletContainer<ZVMEquipTemplet>.Values.Where(one =>
                one.m_EquipUnitStyleType == templet.m_ZVM_UNIT_STYLE_TYPE
                && one.m_lstPrivateUnitID.Count == 0
                && one.m_ZVM_ITEM_TIER <= 1 + (company.Level / 20)
                && Fits(one.m_ItemEquipPosition, position)
            );
            if (fitting.MaxBy(one => one.m_ZVM_ITEM_TIER + company.Draw("gear", one.Key + place)) is { } best)
            {
                var item = NewEquipment.Make(best, ++lastUid);
                item.m_EnchantLevel = best.m_MaxEnchantLevel * company.Level / 100;
                item.m_OwnerUnitUID = unit.m_UnitUID;
                User.m_InventoryData.AddItemEquip(item);
                unit.m_EquipItemList[place] = item.m_ItemUid;
            }
        }
    }

    static bool Fits(ITEM_EQUIP_POSITION item, ITEM_EQUIP_POSITION place) =>
        item == place || (item == ITEM_EQUIP_POSITION.IEP_ACC && place == ITEM_EQUIP_POSITION.IEP_ACC2);
}
