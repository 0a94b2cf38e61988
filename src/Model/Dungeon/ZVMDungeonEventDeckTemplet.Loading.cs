/*
 * Builds an event deck from a table row: ship and operator first, then up to eight unit slots,
 * then the deck condition. Errors are gathered in a flag instead of ending the load at once, so
 * one pass can report several of them.
 */
namespace Veltrane.Model;

public sealed partial class ZVMDungeonEventDeckTemplet
{
    /// <summary>Null, after error lines, for a deck that cannot be played.</summary>
    public static ZVMDungeonEventDeckTemplet? LoadFromLUA(ZVMLua cZVMLua)
    {
        if (!ZVMContentsVersionManager.CheckContentsVersion(cZVMLua))
        {
            return null;
        }

        var deck = new ZVMDungeonEventDeckTemplet();
        // Only these two columns are mandatory by themselves; both are read even if the first is
        // missing.
        var good = cZVMLua.GetData("ID", ref deck.ID) & cZVMLua.GetData("NAME", ref deck.NAME);
        deck.ShipSlot = ReadSlot(cZVMLua, "SHIP", "SHIP", defaultLevel: 0);
        deck.OperatorSlot = ReadSlot(cZVMLua, "OPERATOR", "OPERATOR", defaultLevel: 0);
        cZVMLua.GetData("SLOT_UNIT_SKILL_ID_OPERATOR", ref deck.OperatorSubSkillID);
        for (var n = 1; n <= MaxUnitSlots; n++)
        {
            // A slot that the row leaves out has no place in the deck.
            if (cZVMLua.GetDataEnum($"SLOT_TYPE_UNIT_{n}", out SLOT_TYPE _))
            {
                // Slots close ranks: if the row has units 1, 2 and 4, unit 4 lands at index 2, the
                // index that GetUnitSlot expects.
                deck.m_lstUnitSlot.Add(ReadSlot(cZVMLua, $"UNIT_{n}", $"{n}", defaultLevel: 1));
            }
        }

        // Also catches a row without a ship type, since ReadSlot falls back to closed.
        if (deck.ShipSlot.m_eType == SLOT_TYPE.ST_CLOSED)
        {
            Log.Error("EventDeck : Ship slot is closed!");
            good = false;
        }

        // The single & parses the condition even for a deck that has already failed, so its error
        // line is written too.
        if (good & deck.ReadCondition(cZVMLua))
        {
            return deck;
        }

        Log.Error($"ZVMDungeonEventDeckTemplet Load Fail - {deck.ID}");
        return null;
    }

    static EventDeckSlot ReadSlot(ZVMLua lua, string typeColumn, string column, int defaultLevel)
    {
        // Units need two names: the type is in SLOT_TYPE_UNIT_3, but the ID in SLOT_UNIT_ID_3.
        lua.GetData($"SLOT_TYPE_{typeColumn}", out var type, SLOT_TYPE.ST_CLOSED);
        return new(
            type,
            lua.GetInt32($"SLOT_UNIT_ID_{column}", 0),
            lua.GetInt32($"SLOT_UNIT_LEVEL_{column}", defaultLevel),
            lua.GetInt32($"SLOT_UNIT_SKIN_ID_{column}", 0)
        );
    }

    bool ReadCondition(ZVMLua lua)
    {
        if (ZVMDeckCondition.ParseDeckCondition(lua.GetString("DECK_CONDITION", ""), out m_DeckCondition))
        {
            return true;
        }

        Log.Error($"ZVMDungeonEventDeckTemplet Condition Parse Fail : {ID}");
        return false;
    }
}
