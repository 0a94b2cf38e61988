namespace Veltrane.Client;

/// <summary>What units are called on screen.</summary>
public static class UnitTexts
{
    extension(ZVMUnitTempletBase unit)
    {
        public string GetUnitTitle() => ZVCStringTable.GetString(unit.m_Title);

        public string GetUnitName() => ZVCStringTable.GetString(unit.m_Name);

        /// <summary>Empty for a unit without a description.</summary>
        public string GetUnitDesc() => unit.m_UnitDesc.Length == 0 ? "" : ZVCStringTable.GetString(unit.m_UnitDesc);
    }
}
