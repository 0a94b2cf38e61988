/*
 * Loads the table of event decks and judges what a player put into one. IsValidEventDeck is the
 * main path: ship, then operator, then the unit slots by index, and last the deck's own condition;
 * the first code other than NEC_OK ends it. CheckEventSlot judges one slot by its type and hands a
 * filled one to CheckPlaced, which looks the uid up in the army. CheckMember then compares the
 * unit slots with each other through a set that lives for one run. The table must be loaded first,
 * or no deck is found by its id.
 */
using SLOT_TYPE = Veltrane.Model.ZVMDungeonEventDeckTemplet.SLOT_TYPE;

namespace Veltrane.Model;

// Event decks, and whether what the player put into one is allowed.
public static partial class ZVMDungeonManager
{
    /// <summary>
    /// Null before loading, after a failed load and after Drop. GetEventDeckTemplet then answers
    /// null for any id instead of throwing.
    /// </summary>
    static Dictionary<int, ZVMDungeonEventDeckTemplet>? m_dicZVMDungeonEventDeckTemplet;

    /// <summary>False without the table, and when one of its ids repeats: there are no event decks then.</summary>
    public static bool LoadFromLUA_EventDeckInfo()
    {
        // The result replaces the old table even when it is null, so a failed reload leaves no
        // decks rather than the earlier ones.
        m_dicZVMDungeonEventDeckTemplet = ZVMTempletLoader.LoadDictionary(
            "ab_script",
            "LUA_EVENTDECK_TEMPLET",
            "EVENTDECK_TEMPLET",
            ZVMDungeonEventDeckTemplet.LoadFromLUA
        );
        return m_dicZVMDungeonEventDeckTemplet is not null;
    }

    public static ZVMDungeonEventDeckTemplet? GetEventDeckTemplet(int id) => m_dicZVMDungeonEventDeckTemplet?.GetValueOrDefault(id);

    /// <summary>
    /// NUST_INVALID means here that the slot demands no style; it is not an error. A new slot type
    /// that restricts the style needs its own arm, or IsEventDeckUnitStyleRight lets every style
    /// through.
    /// </summary>
    public static ZVM_UNIT_STYLE_TYPE GetUnitStyleTypeFromEventDeckType(SLOT_TYPE slotType) =>
        slotType switch
        {
            SLOT_TYPE.ST_FREE_COUNTER => ZVM_UNIT_STYLE_TYPE.NUST_COUNTER,
            SLOT_TYPE.ST_FREE_SOLDIER => ZVM_UNIT_STYLE_TYPE.NUST_SOLDIER,
            SLOT_TYPE.ST_FREE_MECHANIC => ZVM_UNIT_STYLE_TYPE.NUST_MECHANIC,
            _ => ZVM_UNIT_STYLE_TYPE.NUST_INVALID,
        };

    /// <summary>
    /// Closed slots are ruled out first because their type also maps to NUST_INVALID and would
    /// otherwise accept any style. The "is var" part matches whatever comes and only names the
    /// mapped value. ST_FREE_SOLDIER with a NUST_COUNTER unit gives false, ST_FIXED gives true with
    /// any style.
    /// </summary>
    public static bool IsEventDeckUnitStyleRight(SLOT_TYPE slotType, ZVM_UNIT_STYLE_TYPE styleType) =>
        slotType != SLOT_TYPE.ST_CLOSED
        && (GetUnitStyleTypeFromEventDeckType(slotType) is var style)
        && (style == ZVM_UNIT_STYLE_TYPE.NUST_INVALID || style == styleType);

    /// <summary>Whether the player has anything to choose.</summary>
    public static bool IsEventDeckSelectRequired(ZVMDungeonEventDeckTemplet eventDeckTemplet, bool bOperatorEnabled) =>
        eventDeckTemplet.m_lstUnitSlot.Exists(slot => slot.IsOpen)
        || eventDeckTemplet.ShipSlot.IsOpen
        || (bOperatorEnabled && eventDeckTemplet.OperatorSlot.IsOpen);

    public static bool IsEventDeckSelectRequired(ZVMStageTemplet stageTemplet, bool bOperatorEnabled)
    {
        // A phase stage takes its deck from the phase, any other stage from its dungeon. A stage
        // without a deck leaves nothing to choose, so the answer is false.
        var deck =
            stageTemplet.m_STAGE_TYPE == STAGE_TYPE.ST_PHASE
                ? stageTemplet.PhaseTemplet?.EventDeckTemplet
                : stageTemplet.DungeonTempletBase?.EventDeckTemplet;
        return deck is not null && IsEventDeckSelectRequired(deck, bOperatorEnabled);
    }

    /// <summary>One slot with what the player put into it; uid 0 for nothing. Operators are never required.</summary>
    public static ZVM_ERROR_CODE CheckEventSlot(
        ZVMArmyData armyData,
        ZVMDungeonEventDeckTemplet eventDeckTemplet,
        ZVMDungeonEventDeckTemplet.EventDeckSlot eventDeckSlotData,
        long targetUnitUID,
        ZVM_UNIT_TYPE unitType
    )
    {
        var (type, ship, empty) = (eventDeckSlotData.m_eType, unitType == ZVM_UNIT_TYPE.NUT_SHIP, targetUnitUID == 0);
        // The arms are tried from the top, so their order matters. A closed ship slot fails even
        // when it is empty, and everything below the "!empty" arm deals with empty slots only. For
        // example, ST_FIXED with uid 0 gives NEC_FAIL_DECK_NO_SHIP for a ship, NEC_OK for an
        // operator and NEC_FAIL_DECK_UNIT_INVALID for a unit.
        return type switch
        {
            SLOT_TYPE.ST_CLOSED when ship => ZVM_ERROR_CODE.NEC_FAIL_DECK_NO_SHIP,
            SLOT_TYPE.ST_CLOSED or SLOT_TYPE.ST_NPC => empty
                ? ZVM_ERROR_CODE.NEC_OK
                : ZVM_ERROR_CODE.NEC_FAIL_EVENTDECK_SLOT_UNREQUIRED_DATA,
            SLOT_TYPE.ST_GUEST when empty => ZVM_ERROR_CODE.NEC_OK,
            _ when !empty => CheckPlaced(armyData, eventDeckSlotData, targetUnitUID, unitType),
            _ when ship => ZVM_ERROR_CODE.NEC_FAIL_DECK_NO_SHIP,
            _ when unitType == ZVM_UNIT_TYPE.NUT_OPERATOR => ZVM_ERROR_CODE.NEC_OK,
            _ => ZVM_ERROR_CODE.NEC_FAIL_DECK_UNIT_INVALID,
        };
    }

    public static ZVM_ERROR_CODE IsValidEventDeck(
        ZVMArmyData armyData,
        ZVMDungeonEventDeckTemplet? eventDeckTemplet,
        ZVMEventDeckData? eventDeckData,
        bool bOperatorEnabled
    )
    {
        if (eventDeckTemplet is null)
        {
            return ZVM_ERROR_CODE.NEC_FAIL_EVENT_DECK_TEMPLET_NULL;
        }

        if (eventDeckData is null)
        {
            return ZVM_ERROR_CODE.NEC_FAIL_EVENTDECK_NOT_EXIST;
        }

        var result = CheckEventSlot(armyData, eventDeckTemplet, eventDeckTemplet.ShipSlot, eventDeckData.m_ShipUID, ZVM_UNIT_TYPE.NUT_SHIP);
        // With operators disabled the operator's uid is not checked here, but the flag still goes
        // on to the deck's condition.
        if (result == ZVM_ERROR_CODE.NEC_OK && bOperatorEnabled)
        {
            result = CheckEventSlot(
                armyData,
                eventDeckTemplet,
                eventDeckTemplet.OperatorSlot,
                eventDeckData.m_OperatorUID,
                ZVM_UNIT_TYPE.NUT_OPERATOR
            );
        }

        // Ids of the units accepted so far. One set serves the whole loop, so of two equal units
        // the one in the later slot is refused.
        var seen = new HashSet<int>();
        for (var index = 0; result == ZVM_ERROR_CODE.NEC_OK && index < ZVMDungeonEventDeckTemplet.MaxUnitSlots; index++)
        {
            var (slot, uid) = (eventDeckTemplet.GetUnitSlot(index), eventDeckData.GetUnitUID(index));
            // This has to come before CheckMember: it has already refused a free slot with uid 0,
            // so CheckMember looks up a real uid there.
            result = CheckEventSlot(armyData, eventDeckTemplet, slot, uid, ZVM_UNIT_TYPE.NUT_NORMAL);
            if (result == ZVM_ERROR_CODE.NEC_OK)
            {
                result = CheckMember(armyData, slot, uid, seen);
            }
        }

        // The condition is asked only when each slot has passed, so it can count on a deck that is
        // valid slot by slot. A deck without a condition returns the result as it is.
        return result == ZVM_ERROR_CODE.NEC_OK && eventDeckTemplet.m_DeckCondition is { } condition
            ? condition.CheckEventDeckCondition(armyData, eventDeckTemplet, eventDeckData, bOperatorEnabled)
            : result;
    }

    /// <summary>
    /// CheckEventSlot calls this for filled slots only, and not for closed or NPC ones, which must
    /// stay empty.
    /// </summary>
    static ZVM_ERROR_CODE CheckPlaced(ZVMArmyData army, ZVMDungeonEventDeckTemplet.EventDeckSlot slot, long uid, ZVM_UNIT_TYPE unitType)
    {
        // These two slot types name one particular unit in m_ID, so what was placed must match it.
        var certain = slot.m_eType is SLOT_TYPE.ST_FIXED or SLOT_TYPE.ST_GUEST;
        switch (unitType)
        {
            case ZVM_UNIT_TYPE.NUT_NORMAL or ZVM_UNIT_TYPE.NUT_SHIP:
                // A trophy is found here as well. In a free slot CheckMember refuses it
                // afterwards, because it searches the units alone.
                var unit = unitType == ZVM_UNIT_TYPE.NUT_SHIP ? army.GetShipFromUID(uid) : army.GetUnitOrTrophyFromUID(uid);
                if (unit is null)
                {
                    return ZVM_ERROR_CODE.NEC_FAIL_DECK_UNIT_INVALID;
                }

                if (ZVMUnitManager.GetUnitTempletBase(unit) is not { } templet)
                {
                    return ZVM_ERROR_CODE.NEC_FAIL_GET_UNIT_BASE_TEMPLET_NULL;
                }

                // The id is compared by base unit, so another form of the same unit fits. Slot
                // types without a style of their own pass the second test.
                return
                    (certain && !templet.IsSameBaseUnit(slot.m_ID))
                    || !IsEventDeckUnitStyleRight(slot.m_eType, templet.m_ZVM_UNIT_STYLE_TYPE)
                    ? ZVM_ERROR_CODE.NEC_FAIL_EVENTDECK_SLOT_DIFFRENT_UNIT
                    : ZVM_ERROR_CODE.NEC_OK;
            case ZVM_UNIT_TYPE.NUT_OPERATOR:
                if (army.GetOperatorFromUId(uid) is not { } commander)
                {
                    return ZVM_ERROR_CODE.NEC_FAIL_OPERATOR_INVALID_UNIT_UID;
                }

                // Operators are matched by their exact id, not by base unit, and no style is
                // tested for them.
                if (certain && commander.id != slot.m_ID)
                {
                    return ZVM_ERROR_CODE.NEC_FAIL_EVENTDECK_SLOT_DIFFRENT_UNIT;
                }

                return ZVMUnitManager.GetUnitTempletBase(commander) is null
                    ? ZVM_ERROR_CODE.NEC_FAIL_GET_UNIT_BASE_TEMPLET_NULL
                    : ZVM_ERROR_CODE.NEC_OK;
            default:
                return ZVM_ERROR_CODE.NEC_FAIL_EVENT_SLOT_UNIT_TYPE_INVALID;
        }
    }

    /// <summary>No base unit twice, whether own or lent.</summary>
    static ZVM_ERROR_CODE CheckMember(ZVMArmyData army, ZVMDungeonEventDeckTemplet.EventDeckSlot slot, long uid, HashSet<int> seen)
    {
        if (slot.m_eType == SLOT_TYPE.ST_CLOSED)
        {
            return ZVM_ERROR_CODE.NEC_OK;
        }

        // Slots that name their unit count with that id whatever the uid is. An empty guest slot
        // for unit 1001 therefore still makes a free slot holding unit 1001 a duplicate.
        var unitID = slot.m_ID;
        if (slot.m_eType is not (SLOT_TYPE.ST_FIXED or SLOT_TYPE.ST_GUEST or SLOT_TYPE.ST_NPC))
        {
            // Trophies cannot fight.
            if (army.GetUnitFromUID(uid) is not { } unit)
            {
                return ZVM_ERROR_CODE.NEC_FAIL_DECK_UNIT_INVALID;
            }

            // A seized unit whose base unit is already in the deck falls through to the test
            // below, so the player is told of the duplicate and not of the seizure.
            if (unit.isSeized && !ZVMUnitManager.CheckContainsBaseUnit(seen, unit.m_UnitID))
            {
                return ZVM_ERROR_CODE.NEC_FAIL_UNIT_IS_SEIZED;
            }

            unitID = unit.m_UnitID;
        }

        if (ZVMUnitManager.CheckContainsBaseUnit(seen, unitID))
        {
            return ZVM_ERROR_CODE.NEC_FAIL_DECK_DUPLICATE_UNIT;
        }

        // Added only after all tests, so the set holds accepted units and nothing else.
        seen.Add(unitID);
        return ZVM_ERROR_CODE.NEC_OK;
    }
}
