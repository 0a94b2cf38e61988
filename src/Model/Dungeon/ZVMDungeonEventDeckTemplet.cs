namespace Veltrane.Model;

/// <summary>A deck layout that some dungeons and phases are fought with: who may or must stand in each slot.</summary>
public sealed partial class ZVMDungeonEventDeckTemplet : IZVMTemplet
{
    public const int MaxUnitSlots = 8;

    public int ID;
    public string NAME = "";
    public EventDeckSlot ShipSlot;
    public EventDeckSlot OperatorSlot;

    /// <summary>Second skill of an operator that is lent.</summary>
    public int OperatorSubSkillID;

    public List<EventDeckSlot> m_lstUnitSlot = new(MaxUnitSlots);
    public ZVMDeckCondition? m_DeckCondition;

    public enum SLOT_TYPE
    {
        ST_CLOSED,

        /// <summary>Any of the player's.</summary>
        ST_FREE,

        /// <summary>The player's own form of a certain unit.</summary>
        ST_FIXED,

        /// <summary>Lent, unless the player puts an own one.</summary>
        ST_GUEST,

        /// <summary>Lent.</summary>
        ST_NPC,

        ST_FREE_COUNTER,
        ST_FREE_SOLDIER,
        ST_FREE_MECHANIC,
    }

    public int Key => ID;

    /// <summary>A closed slot behind the last.</summary>
    public EventDeckSlot GetUnitSlot(int index) => index < m_lstUnitSlot.Count ? m_lstUnitSlot[index] : default;

    public static bool IsUnitFitInSlot(EventDeckSlot slot, ZVMUnitData? unitData) =>
        unitData is not null
        && slot.m_eType switch
        {
            SLOT_TYPE.ST_FREE => true,
            SLOT_TYPE.ST_FIXED or SLOT_TYPE.ST_GUEST => unitData.IsSameBaseUnit(slot.m_ID),
            SLOT_TYPE.ST_FREE_COUNTER or SLOT_TYPE.ST_FREE_SOLDIER or SLOT_TYPE.ST_FREE_MECHANIC => ZVMUnitManager.GetUnitTempletBase(
                unitData
            )
                is { } unit
                && ZVMDungeonManager.IsEventDeckUnitStyleRight(slot.m_eType, unit.m_ZVM_UNIT_STYLE_TYPE),
            _ => false,
        };

    public bool IsOperatorFitInSlot(ZVMOperator? operatorData) =>
        operatorData is not null
        && OperatorSlot.m_eType switch
        {
            SLOT_TYPE.ST_FREE => true,
            SLOT_TYPE.ST_FIXED or SLOT_TYPE.ST_GUEST => operatorData.id == OperatorSlot.m_ID,
            _ => false,
        };

    /// <summary>The empty one is closed.</summary>
    public record struct EventDeckSlot(SLOT_TYPE m_eType, int m_ID, int m_Level, int m_SkinID)
    {
        /// <summary>Whether the player has a say in who stands here.</summary>
        public readonly bool IsOpen => m_eType is not (SLOT_TYPE.ST_CLOSED or SLOT_TYPE.ST_NPC);
    }
}
