/*
 * Declares the events that report changes to the army; the removing and updating methods raise the
 * unit and operator ones after the roster has changed.
 */
namespace Veltrane.Model;

public sealed partial class ZVMArmyData
{
    /// <summary>Units, trophies and ships. The record is null after a removal.</summary>
    public delegate void OnUnitUpdate(ZVMUserData.eChangeNotifyType eEventType, ZVM_UNIT_TYPE eUnitType, long uid, ZVMUnitData? unitData);

    /// <summary>
    /// Raised by RemoveOperatorEx and UpdateOperatorData, but not by the plain RemoveOperator.
    /// </summary>
    public delegate void OnOperatorUpdate(ZVMUserData.eChangeNotifyType eEventType, long uid, ZVMOperator? operatorData);

    public delegate void OnDeckUpdate(ZVMDeckIndex deckIndex, ZVMDeckData deckData);

    public event OnUnitUpdate? dOnUnitUpdate;

    public event OnOperatorUpdate? dOnOperatorUpdate;

    public event OnDeckUpdate? dOnDeckUpdate;
}
