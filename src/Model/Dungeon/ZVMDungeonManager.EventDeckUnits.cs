/*
 * Turns the slots of an event deck and the player's choices into the ship, operator and units that
 * go into battle. Each slot is either lent, and built from the slot's own ID and level, or filled
 * with a copy of what the player picked, held to the deck's level cap. MakeEventDeckUnit and
 * MakeEventDeckOperator decide this for one slot; the methods after them supply the right slot and
 * UID.
 */
using SLOT_TYPE = Veltrane.Model.ZVMDungeonEventDeckTemplet.SLOT_TYPE;

namespace Veltrane.Model;

// The units with which an event deck goes into battle: copies of the player's, and lent ones.
public static partial class ZVMDungeonManager
{
    public static ZVMUnitData? MakeEventDeckUnit(
        ZVMArmyData cZVMArmyData,
        ZVMDungeonEventDeckTemplet eventDeckTemplet,
        ZVMDungeonEventDeckTemplet.EventDeckSlot eventDeckSlot,
        long unitUid,
        ZVM_UNIT_TYPE unitType
    )
    {
        // Must come before the lookup, since a lent slot needs nothing from the player's army.
        if (IsLent(eventDeckSlot, unitUid))
        {
            return MakeUnitDataFromID(eventDeckSlot.m_ID, NpcUid.Get(), eventDeckSlot.m_Level, limitBreakLevel: -1, eventDeckSlot.m_SkinID);
        }

        // Ships are looked up apart from all other units, so a wrong unitType would search the
        // wrong place.
        var own = unitType == ZVM_UNIT_TYPE.NUT_SHIP ? cZVMArmyData.GetShipFromUID(unitUid) : cZVMArmyData.GetUnitFromUID(unitUid);
        if (own is null || !TakesOwn(eventDeckSlot))
        {
            return null;
        }

        // The level and skin below are changed on the copy, so the player's own unit keeps its
        // real ones after the battle.
        var unit = own.DeepCopy();
        unit.m_UnitLevel = Cap(eventDeckTemplet, unit.m_UnitLevel);
        // An own unit in a guest slot wears the skin set for the slot; with 0 it keeps its own.
        if (eventDeckSlot is { m_eType: SLOT_TYPE.ST_GUEST, m_SkinID: not 0 })
        {
            unit.m_SkinID = eventDeckSlot.m_SkinID;
        }

        return unit;
    }

    public static ZVMOperator? MakeEventDeckOperator(
        ZVMArmyData cZVMArmyData,
        ZVMDungeonEventDeckTemplet eventDeckTemplet,
        ZVMDungeonEventDeckTemplet.EventDeckSlot eventDeckSlot,
        long unitUid
    )
    {
        if (IsLent(eventDeckSlot, unitUid))
        {
            // The second skill comes from the deck, because the slot itself has no field for it.
            return MakeOperatorDataFromID(eventDeckSlot.m_ID, NpcUid.Get(), eventDeckSlot.m_Level, eventDeckTemplet.OperatorSubSkillID);
        }

        // An unknown UID and a closed slot both leave the deck without an operator.
        if (cZVMArmyData.GetOperatorFromUId(unitUid) is not { } own || !TakesOwn(eventDeckSlot))
        {
            return null;
        }

        var commander = own.DeepCopy();
        commander.level = Cap(eventDeckTemplet, commander.level);
        return commander;
    }

    public static ZVMUnitData? MakeEventDeckShipData(
        ZVMArmyData cZVMArmyData,
        ZVMDungeonEventDeckTemplet eventDeckTemplet,
        ZVMEventDeckData eventDeckData
    ) => MakeEventDeckUnit(cZVMArmyData, eventDeckTemplet, eventDeckTemplet.ShipSlot, eventDeckData.m_ShipUID, ZVM_UNIT_TYPE.NUT_SHIP);

    public static ZVMOperator? MakeEventDeckOperatorData(
        ZVMArmyData cZVMArmyData,
        ZVMDungeonEventDeckTemplet eventDeckTemplet,
        ZVMEventDeckData eventDeckData
    ) => MakeEventDeckOperator(cZVMArmyData, eventDeckTemplet, eventDeckTemplet.OperatorSlot, eventDeckData.m_OperatorUID);

    public static List<GameUnitData> MakeEventDeckUnitDataList(
        ZVMArmyData cZVMArmyData,
        ZVMDungeonEventDeckTemplet eventDeckTemplet,
        ZVMEventDeckData eventDeckData,
        ZVMInventoryData inventoryData
    )
    {
        var units = new List<GameUnitData>();
        // Runs over all eight places even if the deck has fewer: GetUnitSlot then gives a closed
        // slot, which yields null. Empty places are skipped, so a position in the result is not a
        // slot index.
        for (var index = 0; index < ZVMDungeonEventDeckTemplet.MaxUnitSlots; index++)
        {
            var slot = eventDeckTemplet.GetUnitSlot(index);
            if (
                MakeEventDeckUnit(cZVMArmyData, eventDeckTemplet, slot, eventDeckData.GetUnitUID(index), ZVM_UNIT_TYPE.NUT_NORMAL) is
                { } unit
            )
            {
                units.Add(new(unit, inventoryData));
            }
        }

        return units;
    }

    /// <summary>
    /// An NPC slot is lent whatever the player sent; a guest slot only when no own unit was chosen,
    /// which is UID 0.
    /// </summary>
    static bool IsLent(ZVMDungeonEventDeckTemplet.EventDeckSlot slot, long uid) =>
        slot.m_eType == SLOT_TYPE.ST_NPC || (slot.m_eType == SLOT_TYPE.ST_GUEST && uid == 0);

    /// <summary>
    /// Depends on the order of SLOT_TYPE: a type declared after ST_FREE_MECHANIC would be refused.
    /// ST_NPC lies within the range, but the callers have handled it through IsLent before.
    /// </summary>
    static bool TakesOwn(ZVMDungeonEventDeckTemplet.EventDeckSlot slot) =>
        slot.m_eType is > SLOT_TYPE.ST_CLOSED and <= SLOT_TYPE.ST_FREE_MECHANIC;

    /// <summary>
    /// With a cap of 50, level 80 becomes 50 and level 30 stays. Without a condition or a cap the
    /// level is compared with itself and unchanged. Lent units do not pass through here.
    /// </summary>
    static int Cap(ZVMDungeonEventDeckTemplet deck, int level) =>
        Math.Min(level, deck.m_DeckCondition?.GetGameCondition(ZVMDeckCondition.GAME_CONDITION.LEVEL_CAP)?.Value ?? level);
}
