namespace Veltrane.LocalServer;

/// <summary>What everybody starts with.</summary>
static class NewPlayer
{
    const int Blade = 51102;
    const int KeepsakeMold = 70201;
    const string Ship = "ZVM_UNIT_SHIP_LANTERN_1";
    const string Operator = "ZVM_UNIT_OPR_HALE";

    /// <summary>The first eight are the squad, its leader first.</summary>
    static readonly string[] units = ["MAREN", "DARIO", "TOBIN", "GRETA", "PIKE", "WREN", "KITE", "HOB", "ILSE", "EMMER", "CASS", "VESPER"];

    static readonly (int Item, long Count)[] items =
    [
        (ZVMMain.IMI_CREDIT, 60_000),
        (ZVMMain.IMI_ZERODUZE, 500),
        (ZVMMain.IMI_INFORMATION, 100),
        (ZVMMain.IMI_QUARTZ, 3_000),
        (ZVMMain.IMI_ITEM_MISC_CONTRACT_DOC_1, 20),
        (ZVMMain.IMI_ITEM_MISC_UNIT_SKILL_TRAING_1, 30),
        (ZVMConst.Account.NicknameChangeItemId, 1),
    ];

    public static void Fill(PlayerRecord record, long uid)
    {
        var lobby = record.Lobby;
        lobby.userData = new ZVMUserData
        {
            m_UserUID = uid,
            m_FriendCode = uid,
            m_UserLevel = 1,
            m_ZVMUserDateData = { m_RegisterTime = ServiceTime.UtcNow },
            m_InventoryData = { m_MaxItemEqipCount = ZVMInventoryManager.MIN_EQUIP_EXPAND_COUNT },
            m_ArmyData = { m_MaxOperatorCount = ZVMInventoryManager.MIN_OPERATOR_EXPAND_COUNT },
        };
        foreach (var (item, count) in items)
        {
            lobby.userData.m_InventoryData.AddItemMisc(item, count, 0);
        }

        FillArmy(lobby.userData.m_ArmyData, () => ++record.LastUid);
        if (lobby.userData.m_ArmyData.GetDeckLeaderUnitData(ZVM_DECK_TYPE.NDT_NORMAL, 0) is { } leader)
        {
            lobby.userData.backGroundInfo!.unitInfoList.Add(
                new()
                {
                    unitUid = leader.m_UnitUID,
                    unitType = ZVM_UNIT_TYPE.NUT_NORMAL,
                    unitSize = 1,
                    backImage = true,
                }
            );
        }

        Posts.Send(
            record,
            "SI_MAIL_WELCOME_TITLE",
            "SI_MAIL_WELCOME_DESC",
            new ZVMRewardInfo
            {
                rewardType = ZVM_REWARD_TYPE.RT_MISC,
                ID = ZVMMain.IMI_CREDIT,
                Count = 20_000,
            },
            new ZVMRewardInfo
            {
                rewardType = ZVM_REWARD_TYPE.RT_UNIT,
                ID = 1020,
                Count = 1,
            },
            new ZVMRewardInfo
            {
                rewardType = ZVM_REWARD_TYPE.RT_EQUIP,
                ID = Blade,
                Count = 1,
            },
            new ZVMRewardInfo
            {
                rewardType = ZVM_REWARD_TYPE.RT_MOLD,
                ID = KeepsakeMold,
                Count = 1,
            }
        );
    }

    static void FillArmy(ZVMArmyData army, Func<long> newUid)
    {
        var squad = new ZVMDeckData(ZVM_DECK_TYPE.NDT_NORMAL) { m_LeaderIndex = 0 };
        if (Make(Ship, newUid) is { } ship)
        {
            army.AddNewShip(ship);
            squad.m_ShipUID = ship.m_UnitUID;
        }

        foreach (var (place, name) in units.Index())
        {
            if (Make("ZVM_UNIT_" + name, newUid) is not { } unit)
            {
                continue;
            }

            army.AddNewUnit(unit);
            if (place < squad.m_listDeckUnitUID.Count)
            {
                squad.m_listDeckUnitUID[place] = unit.m_UnitUID;
            }
        }

        if (ZVMUnitManager.GetUnitTempletBase(Operator) is { } templet)
        {
            var helper = NewUnits.Operator(templet, newUid());
            army.AddNewOperator(helper);
            squad.m_OperatorUID = helper.uid;
        }

        army.GetDeckSet(ZVM_DECK_TYPE.NDT_NORMAL).AddDeck(squad);
        // Dungeons are entered with decks of their own.
        army.GetDeckSet(ZVM_DECK_TYPE.NDT_DAILY).AddDeck(squad.DeepCopy());
        foreach (var type in (ZVM_DECK_TYPE[])[ZVM_DECK_TYPE.NDT_PVP, ZVM_DECK_TYPE.NDT_PVP_DEFENCE, ZVM_DECK_TYPE.NDT_FRIEND])
        {
            army.UnlockDeck(type, 1);
        }
    }

    static ZVMUnitData? Make(string name, Func<long> newUid)
    {
        if (ZVMUnitManager.GetUnitTempletBase(name) is { } templet)
        {
            return NewUnits.Unit(templet, newUid());
        }

        Log.Error($"no unit {name} for a new player");
        return null;
    }
}
