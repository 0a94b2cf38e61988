/*
 * Carries the percentages and cool-downs for interior, unit, solo and room-entering actions,
 * copied straight from the table with no join step.
 */
namespace Veltrane.Model;

public sealed partial class ZVMOfficeConst
{
    /// <summary>The chances of the characters' actions in percent, and their cool-downs in seconds.</summary>
    public sealed class OfficeInteractionConst
    {
        public int ActInteriorRatePercent { get; private set; }

        public float ActInteriorCoolTime { get; private set; }

        public int ActUnitRatePercent { get; private set; }

        public float ActUnitCoolTime { get; private set; }

        public int ActSoloRatePercent { get; private set; }

        public float ActSoloCoolTime { get; private set; }

        public int RoomEnterActRatePercent { get; private set; }

        /// <summary>
        /// Reads from the table that is open on the reader, so the outer Load has to open
        /// OfficeInteraction around this call.
        /// </summary>
        internal void Load(ZVMLua lua)
        {
            ActInteriorRatePercent = lua.GetInt32("ActInteriorRatePercent");
            ActInteriorCoolTime = lua.GetFloat("ActInteriorCoolTime");
            ActUnitRatePercent = lua.GetInt32("ActUnitRatePercent");
            ActUnitCoolTime = lua.GetFloat("ActUnitCoolTime");
            // The two solo columns have "Unit" in their names while the properties do not;
            // deriving the key from the property name would miss them.
            ActSoloRatePercent = lua.GetInt32("ActSoloUnitRatePercent");
            ActSoloCoolTime = lua.GetFloat("ActSoloUnitCoolTime");
            RoomEnterActRatePercent = lua.GetInt32("RoomEnterActRatePercent");
        }
    }
}
