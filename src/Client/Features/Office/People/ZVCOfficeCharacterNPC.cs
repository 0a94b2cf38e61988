namespace Veltrane.Client;

/// <summary>Somebody who belongs to the house and not to the roster.</summary>
// TODO(ZVCOfficeCharacterNPC): figure, habits and voice
public class ZVCOfficeCharacterNPC : ZVCOfficeCharacter
{
    public string SpineAssetName = "";
    public string BTAssetName = "";

    public static ZVCOfficeCharacterNPC? GetNPCInstance() => GetNPCInstance(new("ab_unit_office_sd", "UNIT_OFFICE_SD_NPC"));

    public static ZVCOfficeCharacterNPC? GetNPCInstance(ZVMAssetName assetName) => null;

    public virtual void Init(ZVCOfficeBuildingBase officeBuilding) { }
}
