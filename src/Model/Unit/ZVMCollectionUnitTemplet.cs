/*
 * Join hangs this entry on the unit with the same id, and does nothing if there is none.
 */
namespace Veltrane.Model;

/// <summary>A unit's entry in the collection.</summary>
public sealed partial class ZVMCollectionUnitTemplet : IZVMTemplet
{
    public int m_UnitID;

    public int Key => m_UnitID;

    public void Join()
    {
        if (ZVMUnitTempletBase.Find(m_UnitID) is { } unit)
            unit.CollectionUnitTemplet = this;
    }

    public void Validate()
    {
    }
}
