namespace Veltrane.Client;

public abstract partial class ZVCUnitSortSystem
{
    public sealed class UnitInfoCache : RosterInfoCache
    {
        /// <summary>Of each type, the lowest deck that holds the unit.</summary>
        public Dictionary<ZVM_DECK_TYPE, byte>? dicDeckIndex;

        public int Critical;
        public int Hit;
        public int Evade;

        /// <summary>0 to 1.</summary>
        public float EnhanceProgress;

        /// <summary>Pieces held over pieces needed; may pass 1.</summary>
        public float ScoutProgress;

        /// <summary>Duplicates that could be used; -1 when the unit cannot break its limit now.</summary>
        public int LimitBreakProgress;

        /// <summary>In whole percent.</summary>
        public int Loyalty;

        /// <summary>Stats and limit breaks cost the most and are seldom asked of all units: these wait here for the first question.</summary>
        internal ZVMUnitData? StatsDueFor;

        /// <inheritdoc cref="StatsDueFor"/>
        internal ZVMUnitData? LimitBreakDueFor;
    }
}
