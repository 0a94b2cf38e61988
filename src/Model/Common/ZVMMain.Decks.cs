/*
 * Decides whether a deck may enter a battle and answers with the code of the first check that
 * fails, or NEC_OK. The overloads that take a type and a number pack them into a ZVMDeckIndex and
 * forward. The other two look the deck up, then ask either for its own state or for its fitness
 * for a game type, and both finish in IsValidDeckCommon. Nothing is changed or remembered on the
 * way. Two plain lookups sit beside these checks, from limit break level to cost rate and from
 * dungeon id to tutorial step.
 */
namespace Veltrane.Model;

public static partial class ZVMMain
{
    /// <summary>Away on a mission, a warfare map or a dive.</summary>
    public static bool IsBusyDeck(ZVMDeckData deckData) =>
        deckData.GetState()
            is ZVM_DECK_STATE.DECK_STATE_WORLDMAP_MISSION
                or ZVM_DECK_STATE.DECK_STATE_WARFARE
                or ZVM_DECK_STATE.DECK_STATE_DIVE;

    public static ZVM_ERROR_CODE IsValidDeck(ZVMArmyData cZVMArmyData, ZVM_DECK_TYPE selectDeckType, int selectDeckIndex) =>
        IsValidDeck(cZVMArmyData, new ZVMDeckIndex(selectDeckType, selectDeckIndex));

    public static ZVM_ERROR_CODE IsValidDeck(ZVMArmyData cZVMArmyData, ZVMDeckIndex selectDeckIndex)
    {
        if (cZVMArmyData.GetDeckData(selectDeckIndex) is not { } deck)
        {
            return ZVM_ERROR_CODE.NEC_FAIL_DECK_DATA_INVALID;
        }

        var state = deck.IsValidState();
        // With no battle named, NGT_INVALID goes on, so the rule of a full deck depends on what
        // IsPVP answers for that value.
        return state == ZVM_ERROR_CODE.NEC_OK ? IsValidDeckCommon(cZVMArmyData, deck, selectDeckIndex, ZVM_GAME_TYPE.NGT_INVALID) : state;
    }

    public static ZVM_ERROR_CODE IsValidDeck(
        ZVMArmyData cZVMArmyData,
        ZVM_DECK_TYPE selectDeckType,
        int selectDeckIndex,
        ZVM_GAME_TYPE gameType
    ) => IsValidDeck(cZVMArmyData, new ZVMDeckIndex(selectDeckType, selectDeckIndex), gameType);

    /// <summary>The battle type decides which state the deck must be in: a warfare deck may enter a warfare battle.</summary>
    public static ZVM_ERROR_CODE IsValidDeck(ZVMArmyData cZVMArmyData, ZVMDeckIndex selectDeckIndex, ZVM_GAME_TYPE gameType)
    {
        if (cZVMArmyData.GetDeckData(selectDeckIndex) is not { } deck)
        {
            return ZVM_ERROR_CODE.NEC_FAIL_DECK_DATA_INVALID;
        }

        // A refusal here has one code whatever its cause, while the overload without a game type
        // passes on the code that the deck's state gave.
        return deck.IsValidGame(gameType)
            ? IsValidDeckCommon(cZVMArmyData, deck, selectDeckIndex, gameType)
            : ZVM_ERROR_CODE.NEC_FAIL_DECK_INVALID_GAME_TYPE;
    }

    /// <summary>The checks that every battle shares. They do not look at the operator.</summary>
    public static ZVM_ERROR_CODE IsValidDeckCommon(
        ZVMArmyData cZVMArmyData,
        ZVMDeckData cZVMDeckData,
        ZVMDeckIndex selectDeckIndex,
        ZVM_GAME_TYPE gameType
    )
    {
        // The order of these checks decides which error is reported when several apply. Deck and
        // index arrive separately, so a caller must pass the index that belongs to the deck.
        if (!cZVMArmyData.IsValidDeckIndex(selectDeckIndex))
        {
            return ZVM_ERROR_CODE.NEC_FAIL_SELECT_DECK_INDEX_INVALID;
        }

        if (cZVMDeckData.CheckHasDuplicateUnit(cZVMArmyData))
        {
            return ZVM_ERROR_CODE.NEC_FAIL_DECK_DUPLICATE_UNIT;
        }

        if (cZVMArmyData.GetShipFromUID(cZVMDeckData.m_ShipUID) is not { } ship)
        {
            return ZVM_ERROR_CODE.NEC_FAIL_DECK_NO_SHIP;
        }

        if (ship.isSeized)
        {
            return ZVM_ERROR_CODE.NEC_FAIL_SEIZED_SHIP_IN_DECK;
        }

        // Empty slots come as null and OfType drops them, so Count below is the number of filled
        // slots.
        var units = cZVMDeckData.GetUnits(cZVMArmyData).OfType<ZVMUnitData>().ToList();
        if (units.Exists(unit => unit.isSeized))
        {
            return ZVM_ERROR_CODE.NEC_FAIL_SEIZED_UNIT_IN_DECK;
        }

        // Seven units pass outside PVP but fail in it, where exactly DECK_UNIT_COUNT (8) are
        // needed. An empty deck fails everywhere.
        return units.Count == 0 || (ZVMGame.IsPVP(gameType) && units.Count != DECK_UNIT_COUNT)
            ? ZVM_ERROR_CODE.NEC_FAIL_DECK_NOT_ENOUGH_UNIT_COUNT
            : ZVM_ERROR_CODE.NEC_OK;
    }

    /// <summary>
    /// Zero and negative levels cost the plain rate, and levels from 3 upward share 2.5, so no
    /// level is out of range.
    /// </summary>
    public static float GetAttackCostRateByLimitBreakLevel(int limitBreakLevel) =>
        limitBreakLevel switch
        {
            < 1 => 1f,
            1 => 1.6f,
            2 => 2f,
            _ => 2.5f,
        };

    /// <summary>The name of the tutorial step that a dungeon is, or the empty text.</summary>
    public static string IsTutorialDungeon(int dungeonId) =>
        dungeonId switch
        {
            DID_TUTORIAL_1 => "stage_1",
            DID_TUTORIAL_2 => "stage_2",
            DID_TUTORIAL_3 => "stage_3",
            DID_TUTORIAL_4 => "stage_4",
            DID_TRAINING_1 => "stage_5",
            DID_TRAINING_2 => "stage_6",
            DID_TRAINING_3 => "stage_7",
            DID_TRAINING_4 => "stage_8",
            DID_TRAINING_5 => "stage_9",
            _ => "",
        };
}
