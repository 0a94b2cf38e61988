using ClientPacket.Common;

namespace Veltrane.Bench;

/// <summary>What a player does between battles: collects what is due, and spends it on his people. He buys nothing with quartz.</summary>
sealed class Upkeep(ICompany company)
{
    const int OpenContract = 101;
    const int FirstContract = 301;

    /// <summary>Salary talks with a rooftop party, a dinner or a canned coffee.</summary>
    static readonly int[] treats = [1033, 1032, 1031];

    static readonly ITEM_EQUIP_POSITION[] places =
    [
        ITEM_EQUIP_POSITION.IEP_WEAPON,
        ITEM_EQUIP_POSITION.IEP_DEFENCE,
        ITEM_EQUIP_POSITION.IEP_ACC,
        ITEM_EQUIP_POSITION.IEP_ACC2,
    ];

    /// <summary>The first squad's.</summary>
    public int Level => (int)Squad.Average(static unit => unit.m_UnitLevel);

    List<ZVMUnitData> Squad =>
        [.. company.Army.GetDeckData(SquadPlace)!.m_listDeckUnitUID.Select(company.Army.GetUnitFromUID).OfType<ZVMUnitData>()];

    SquadChoice Choice => new(company.User);

    ZVMUnitData Ship => company.Army.GetDeckShip(SquadPlace)!;

    static ZVMDeckIndex SquadPlace => new(ZVM_DECK_TYPE.NDT_DAILY, 0);

    public string Standing(ZVMStageTemplet stage) =>
        $"squad Lv. {Level} against {stage.DungeonTempletBase!.m_DungeonLevel}"
        + $", power {company.Army.GetArmyAvarageOperationPower(SquadPlace)} of {stage.DungeonTempletBase.m_DGRecommendFightPower}"
        + $", ship Lv. {Ship.m_UnitLevel}, company Lv. {company.User.m_UserLevel}"
        + $", {company.Held(ZVMMain.IMI_ZERODUZE)} energy, {company.Held(ZVMMain.IMI_CREDIT)} credits; "
        + string.Join(
            ' ',
            Squad.Select(static unit => $"{ZVMUnitManager.GetUnitTempletBase(unit)!.m_UnitStrID["ZVM_UNIT_".Length..]} {unit.m_UnitLevel}")
        );

    public void DoAll()
    {
        Collect();
        OpenBoxes();
        Hire();
        var core = Choice.Core();
        Negotiate(core);
        core.ForEach(BreakLimit);
        core.ForEach(Equip);
        core.ForEach(TrainSkills);
        GrowShip();
    }

    public void Collect()
    {
        company.TakeMail();
        var user = company.User;
        foreach (var episode in ZVMEpisodeTemplet.Values.Where(HasPrize))
        {
            company.Ask(new ZVMPacket_EPISODE_COMPLETE_REWARD_ALL_REQ { episodeID = episode.m_EpisodeID });
        }

        foreach (var tab in ZVMMissionManager.DicMissionTab.Keys.Where(tab => user.m_MissionData.CheckCompletableMission(user, tab)))
        {
            company.Ask(new ZVMPacket_MISSION_COMPLETE_ALL_REQ { tabId = tab });
        }
    }

    public void FormSquad(ZVMStageTemplet stage, bool takesLearners)
    {
        var deck = company.Army.GetDeckData(SquadPlace)!;
        var wanted = (takesLearners ? Choice.WithLearners(stage) : Choice.Against(stage)).ConvertAll(static unit => unit.m_UnitUID);
        if (!wanted.ToHashSet().SetEquals(deck.m_listDeckUnitUID))
        {
            company.Ask(
                new ZVMPacket_DECK_UNIT_AUTO_SET_REQ
                {
                    deckIndex = SquadPlace,
                    unitUIDList = wanted,
                    shipUID = deck.m_ShipUID,
                    operatorUid = deck.m_OperatorUID,
                }
            );
        }
    }

    bool HasPrize(ZVMEpisodeTemplet episode) =>
        Enumerable
            .Range(0, 3)
            .Any(prize =>
                ZVMEpisodeMgr.CanGetEpisodeCompleteReward(company.User, episode.m_EpisodeID, EPISODE_DIFFICULTY.NORMAL, prize)
                == ZVM_ERROR_CODE.NEC_OK
            );

    void OpenBoxes()
    {
        var boxes = company.User.m_InventoryData.MiscItems.Values.Where(static item =>
            item.TotalCount > 0
            && ZVMItemMiscTemplet.Find(item.ItemID) is { } box
            && (box.IsPackageItem || box.m_ItemMiscType == ZVM_ITEM_MISC_TYPE.IMT_RANDOMBOX)
        );
        foreach (var (item, count) in boxes.Select(static item => (item.ItemID, item.TotalCount)).ToList())
        {
            company.Ask(
                new ZVMPacket_RANDOM_ITEM_BOX_OPEN_REQ { itemID = item, count = (int)Math.Min(count, ZVMItemManager.MostBoxesAtOnce) }
            );
        }
    }

    /// <summary>The ten of the first day, then whoever comes for the day's free try and the contracts that were given.</summary>
    void Hire()
    {
        if (company.Ask(new ZVMPacket_SELECTABLE_CONTRACT_CHANGE_POOL_REQ { contractId = FirstContract }))
        {
            company.Ask(new ZVMPacket_SELECTABLE_CONTRACT_CONFIRM_REQ { contractId = FirstContract });
        }

        company.Ask(
            new ZVMPacket_CONTRACT_REQ
            {
                contractId = OpenContract,
                count = 1,
                costType = ContractCostType.FreeChance,
            }
        );
        while (
            company.Ask(
                new ZVMPacket_CONTRACT_REQ
                {
                    contractId = OpenContract,
                    count = 1,
                    costType = ContractCostType.Ticket,
                }
            )
        ) { }
    }

    /// <summary>The best treat first, always for whoever is lowest.</summary>
    void Negotiate(List<ZVMUnitData> core)
    {
        const NEGOTIATE_BOSS_SELECTION Terms = NEGOTIATE_BOSS_SELECTION.OK;
        foreach (var treat in treats)
        {
            var share = (int)Math.Ceiling(company.Held(treat) / (double)core.Count);
            while (company.Held(treat) > 0)
            {
                var unit = core.Select(Now).MinBy(static unit => unit.m_UnitLevel)!;
                List<MiscItemData> offer = [new() { itemId = treat, count = (int)Math.Min(share, company.Held(treat)) }];
                var request = new ZVMPacket_NEGOTIATE_REQ
                {
                    unitUid = unit.m_UnitUID,
                    negotiateBossSelection = Terms,
                    materials = offer,
                };
                if (
                    ZVCNegotiateManager.CanStartNegotiate(company.User, unit, Terms, offer) != ZVM_ERROR_CODE.NEC_OK
                    || !company.Ask(request)
                )
                {
                    break;
                }
            }
        }
    }

    /// <summary>The record may be another object after each request.</summary>
    ZVMUnitData Now(ZVMUnitData unit) => company.Army.GetUnitFromUID(unit.m_UnitUID)!;

    void BreakLimit(ZVMUnitData unit)
    {
        while (ZVMUnitLimitBreakManager.CanThisUnitLimitBreakNow(Now(unit), company.User, among: []) >= 0)
        {
            if (!company.Ask(new ZVMPacket_LIMIT_BREAK_UNIT_REQ { unitUID = unit.m_UnitUID }))
            {
                return;
            }
        }
    }

    void Equip(ZVMUnitData unit)
    {
        foreach (var place in places)
        {
            var (inventory, worn) = (company.User.m_InventoryData, Now(unit).GetEquipUid(place));
            var best = inventory.EquipItems.Values.Where(item => item.m_OwnerUnitUID <= 0 && Fits(item, Now(unit), place)).MaxBy(PowerOf);
            if (best is null || (inventory.GetItemEquip(worn) is { } old && PowerOf(old) >= PowerOf(best)))
            {
                continue;
            }

            if (worn > 0)
            {
                Wear(worn, isEquip: false);
            }

            Wear(best.m_ItemUid, isEquip: true);

            void Wear(long item, bool isEquip) =>
                company.Ask(
                    new ZVMPacket_EQUIP_ITEM_EQUIP_REQ
                    {
                        isEquip = isEquip,
                        unitUID = unit.m_UnitUID,
                        equipItemUID = item,
                        equipPosition = place,
                    }
                );
        }
    }

    static int PowerOf(ZVMEquipItemData item) => ZVMUnitData.CalculateEquipmentOperationPower(item, bSetOptionEnabled: false);

    bool Fits(ZVMEquipItemData item, ZVMUnitData unit, ITEM_EQUIP_POSITION place) =>
        ZVMEquipTemplet.Find(item.m_ItemEquipID) is { } templet
        && templet.IsValidEquipPosition(place)
        && (place != ITEM_EQUIP_POSITION.IEP_ACC2 || unit.IsUnlockAccessory2())
        && templet.CanEquipByUnit(company.User, unit) == ZVM_ERROR_CODE.NEC_OK;

    void TrainSkills(ZVMUnitData unit)
    {
        for (var index = 0; index < Now(unit).GetUnitSkillCount(); index++)
        {
            var skill = Now(unit).GetUnitSkillTempletByIndex(index)!.m_ID;
            while (
                ZVMUnitSkillManager.CanTrainSkill(company.User, Now(unit), skill) == ZVM_ERROR_CODE.NEC_OK
                && company.Ask(new ZVMPacket_UNIT_SKILL_UPGRADE_REQ { unitUID = unit.m_UnitUID, skillID = skill })
            ) { }
        }
    }

    void GrowShip()
    {
        var levels = Enumerable.Range(Ship.m_UnitLevel + 1, 20);
        var level = levels.LastOrDefault(level => ZVMShipManager.CanShipLevelup(company.User, Ship, level) == ZVM_ERROR_CODE.NEC_OK);
        if (level > 0)
        {
            company.Ask(new ZVMPacket_SHIP_LEVELUP_REQ { shipUID = Ship.m_UnitUID, nextLevel = level });
        }

        var next = ZVMShipManager.GetShipBuildTemplet(Ship.m_UnitID)?.m_ShipUpgradeTarget1 ?? 0;
        if (next > 0 && ZVMShipManager.CanShipUpgrade(company.User, Ship, next) == ZVM_ERROR_CODE.NEC_OK)
        {
            company.Ask(new ZVMPacket_SHIP_UPGRADE_REQ { shipUID = Ship.m_UnitUID, nextShipID = next });
        }
    }
}
