namespace Veltrane.LocalServer;

/// <summary>A squad as others see it.</summary>
public static class Squads
{
    /// <summary>For a profile: who is in it, and of what level. Null without a unit.</summary>
    public static ZVMDummyDeckData? Public(ZVMUserData user, ZVMDeckIndex index)
    {
        var army = user.m_ArmyData;
        if (army.GetDeckData(index) is not { } deck || !deck.GetUnits(army).Any())
        {
            return null;
        }

        return Public(army, deck.m_ShipUID, deck.m_OperatorUID, deck.m_LeaderIndex, deck.m_listDeckUnitUID);
    }

    /// <summary>The same for a squad that was put together for one battle.</summary>
    public static ZVMDummyDeckData OfOneBattle(ZVMUserData user, ZVMEventDeckData squad) =>
        Public(
            user.m_ArmyData,
            squad.m_ShipUID,
            squad.m_OperatorUID,
            (sbyte)squad.m_LeaderIndex,
            Enumerable.Range(0, ZVMMain.DECK_UNIT_COUNT).Select(squad.GetUnitUID)
        );

    static ZVMDummyDeckData Public(ZVMArmyData army, long shipUid, long operatorUid, sbyte leader, IEnumerable<long> unitUids)
    {
        var helper = army.GetOperatorFromUId(operatorUid);
        return new()
        {
            LeaderIndex = leader,
            Ship = Public(army.GetShipFromUID(shipUid)),
            operatorUnit = helper is null ? null : new() { UnitId = helper.id, UnitLevel = helper.level },
            List = [.. unitUids.Select(uid => Public(army.GetUnitFromUID(uid)))],
        };
    }

    /// <summary>For an opponent: with skills and equipment. Empty without such a squad.</summary>
    public static ZVMAsyncDeckData Opponent(ZVMUserData user, ZVMDeckIndex index)
    {
        var army = user.m_ArmyData;
        if (army.GetDeckData(index) is not { } deck)
        {
            return new();
        }

        var units = deck.m_listDeckUnitUID.ConvertAll(army.GetUnitFromUID);
        return new()
        {
            leaderIndex = deck.m_LeaderIndex,
            ship = Opponent(army.GetShipFromUID(deck.m_ShipUID)),
            units = units.ConvertAll(Opponent),
            equips =
            [
                .. units
                    .OfType<ZVMUnitData>()
                    .SelectMany(static unit => unit.m_EquipItemList)
                    .Select(user.m_InventoryData.GetItemEquip)
                    .OfType<ZVMEquipItemData>()
                    .Select(static item => item.DeepCopy()),
            ],
            operationPower = army.GetArmyAvarageOperationPower(deck),
            operatorUnit = army.GetOperatorFromUId(deck.m_OperatorUID)?.DeepCopy(),
        };
    }

    static ZVMDummyUnitData? Public(ZVMUnitData? unit) =>
        unit is null
            ? null
            : new()
            {
                UnitId = unit.m_UnitID,
                UnitLevel = unit.m_UnitLevel,
                SkinId = unit.m_SkinID,
                LimitBreakLevel = unit.m_LimitBreakLevel,
            };

    public static ZVMAsyncUnitData Opponent(ZVMUnitData? unit) =>
        unit is null
            ? new()
            : new()
            {
                unitId = unit.m_UnitID,
                unitLevel = unit.m_UnitLevel,
                skinId = unit.m_SkinID,
                limitBreakLevel = unit.m_LimitBreakLevel,
                skillLevel = [.. unit.m_aUnitSkillLevel],
                statExp = [.. unit.m_listStatEXP],
                equipUids = [.. unit.m_EquipItemList],
                shipModules = unit.ShipCommandModule.ConvertAll(static module => module.DeepCopy()),
            };
}
