using System.Numerics;

namespace Veltrane.Client;

/// <summary>Somebody who is in a room of the headquarters.</summary>
// TODO(BTOfficeActionBase): he stands where he was put. Habits, hands that lift him and hearts are still to come.
public partial class ZVCOfficeCharacter : Component, IOfficeCharacter
{
    const string TemplateBundle = "AB_UNIT_OFFICE_SD";
    const string DefaultTemplate = "UNIT_OFFICE_SD";
    const string OffDuty = "_OFF_DUTY";

    ZVCASUIUnitIllust? m_SDIllust;

    /// <summary>Holds the small figure.</summary>
    public SceneObject m_trSDParent = null!;

    public bool m_bCanTouch = true;
    public bool m_bCanGrab = true;

    public ZVCOfficeBuildingBase m_OfficeBuilding { get; private set; } = null!;

    public int UnitID { get; private set; }

    public int SkinID { get; private set; }

    IOfficeBuilding IOfficeCharacter.m_OfficeBuilding => m_OfficeBuilding;

    public static ZVCOfficeCharacter? GetInstance(ZVMUnitData? unitData) =>
        unitData is null ? null : GetInstance(unitData.m_UnitID, unitData.m_SkinID);

    public static ZVCOfficeCharacter? GetInstance(int unitID, int skinID)
    {
        var template = ZVCOfficeCharacterTemplet.Find(unitID, skinID)?.PrefabAsset is { Length: > 0 } own ? own : DefaultTemplate;
        var character = Make(template);
        var figure = FigureOf(unitID, skinID);
        if (
            character is null
            || (ZVCResourceUtility.OpenSpineSD(figure.m_BundleName, figure.m_AssetName) is { } illust && character.Dress(illust))
        )
        {
            return character;
        }

        Log.Error($"SD Illust load failed!! unitID {unitID}, skinID {skinID}");
        character.Object.Destroy();
        return null;
    }

    /// <summary>The small figure, without weapons where there is such a one: nobody sleeps with a rifle.</summary>
    public static ZVMAssetName FigureOf(int unitID, int skinID)
    {
        var name =
            ZVMSkinManager.GetSkinTemplet(skinID, unitID)?.m_SpineSDName ?? ZVMUnitManager.GetUnitTempletBase(unitID)?.m_SpineSDName ?? "";
        return new(name, ZVCAssetResourceManager.IsAssetExists(name, name + OffDuty, loadUnloadedBundle: true) ? name + OffDuty : name);
    }

    /// <summary>A figure that nobody has, to be looked at.</summary>
    public static ZVCOfficeCharacter? GetInstance(string sdAssetName)
    {
        var character = Make(DefaultTemplate);
        var bundle = ZVMAssetName.ParseBundleName(sdAssetName, sdAssetName).m_BundleName;
        if (character is not null && ZVCResourceUtility.OpenSpineSD(bundle, bundle) is { } illust)
        {
            character.Dress(illust);
        }

        return character;
    }

    public void Init(ZVCOfficeBuildingBase officeBuilding, ZVMUnitData unitData) =>
        CommonInit(officeBuilding, unitData.m_UnitID, unitData.m_SkinID);

    public void Init(ZVCOfficeBuildingBase officeBuilding, ZVMUserProfileData profileData) =>
        CommonInit(officeBuilding, profileData.commonProfile.mainUnitId, profileData.commonProfile.mainUnitSkinId);

    public void Init(ZVCOfficeBuildingBase officeBuilding, int unitID, int skinID) => CommonInit(officeBuilding, unitID, skinID);

    public void StartAI() { }

    public void Cleanup()
    {
        UnregisterInteraction();
        ZVCScenManager.GetScenManager()?.GetObjectPool()?.CloseObj(m_SDIllust);
        m_SDIllust = null;
    }

    public void OnUnitUpdated(ZVMUnitData? unitData) { }

    public void OnUnitTakeHeart(ZVMUnitData unitData) { }

    public void SetEnableTouch(bool value) { }

    public void SetEnableExtraUI(bool value) { }

    public Rect GetWorldRect() => m_SDIllust?.GetWorldRect() ?? new Rect(Object.Position.X - 70, Object.Position.Y, 141, 315);

    static ZVCOfficeCharacter? Make(string template)
    {
        var made = ZVCResourceUtility
            .GetOrLoadAssetResource<Layout>(TemplateBundle, template)
            ?.Create(ZVCAssetResourceManager.NewInstanceRoot);
        if (made?.GetComponent<ZVCOfficeCharacter>() is { } character)
        {
            return character;
        }

        Log.Error($"ZVCOfficeCharacter : {template} load failed!");
        made?.Destroy();
        return null;
    }

    bool Dress(ZVCASUIUnitIllust illust)
    {
        m_SDIllust = illust;
        illust.SetParent(m_trSDParent, worldPositionStays: false);
        illust.SetDefaultAnimation(ZVCASUIUnitIllust.eAnimation.SD_IDLE);
        illust.SetAnchoredPosition(Vector2.Zero);
        return true;
    }

    void CommonInit(ZVCOfficeBuildingBase officeBuilding, int unitID, int skinID)
    {
        (m_OfficeBuilding, UnitID, SkinID) = (officeBuilding, unitID, skinID);
        Object.SetParent(officeBuilding.trActorRoot, keepWorld: false);

        // Upright in the world, not on the floor on which he stands.
        Object.Rotation = Quaternion.Identity;
    }
}
