namespace Veltrane.Model;

/// <summary>One unit that a slot of a selectable pool can show.</summary>
public sealed class SelectableUnitTemplet(string unitStringId, int ratio)
{
    public string UnitStringId => unitStringId;

    public int Ratio => ratio;

    /// <summary>Null only where the join has reported it.</summary>
    public ZVMUnitTempletBase? UnitTemplet { get; private set; }

    public void Join()
    {
        if ((UnitTemplet = ZVMUnitManager.GetUnitTempletBase(unitStringId)) is null)
        {
            Log.ErrorAndExit("[SelectableUnitTemplet] invalid unitId:" + unitStringId);
        }
    }

    public void Validate()
    {
        if (UnitTemplet is { m_ZVM_UNIT_TYPE: not ZVM_UNIT_TYPE.NUT_NORMAL })
        {
            Log.ErrorAndExit($"[RandomUnitTemplet] invalid unitType:{UnitTemplet.m_ZVM_UNIT_TYPE}");
        }
    }
}
