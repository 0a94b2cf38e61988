using static Veltrane.Model.ZVMDungeonEventDeckTemplet;

namespace Veltrane.Client;

public static class EventSlotKinds
{
    extension(EventDeckSlot slot)
    {
        /// <summary>The stage fills the slot unless the player does.</summary>
        public bool IsLent => slot.m_eType is SLOT_TYPE.ST_GUEST or SLOT_TYPE.ST_NPC;

        /// <summary>The slot says which unit it is for.</summary>
        public bool NamesUnit => slot.IsLent || slot.m_eType == SLOT_TYPE.ST_FIXED;

        /// <summary>The player may put somebody in it.</summary>
        public bool IsChoosable => slot.m_eType is not (SLOT_TYPE.ST_CLOSED or SLOT_TYPE.ST_NPC);

        /// <summary>Any unit may stand in it, or any of one style.</summary>
        public bool IsFree => slot.IsChoosable && !slot.NamesUnit;
    }
}
