/*
 * Builds a character and settles him in a room, in two steps. A static GetInstance creates the
 * layout through Make and puts the figure on it through Dress; an Init then sets his ids, habits,
 * room and timers through CommonInit. The Init overloads differ in whom he stands for: a unit with
 * a record, a guest, or bare ids. He stays in State.NONE until StartAI is called.
 */
using System.Numerics;

namespace Veltrane.Client;

// Who he is, and what he looks like.
public partial class ZVCOfficeCharacter
{
    const string TemplateBundle = "AB_UNIT_OFFICE_SD";
    const string DefaultTemplate = "UNIT_OFFICE_SD";
    const string OffDuty = "_OFF_DUTY";

    public static ZVCOfficeCharacter? GetInstance(ZVMUnitData? unitData) =>
        unitData is null ? null : GetInstance(unitData.m_UnitID, unitData.m_SkinID);

    public static ZVCOfficeCharacter? GetInstance(int unitID, int skinID)
    {
        // A missing row and an empty PrefabAsset both lead to the default layout.
        var template = ZVCOfficeCharacterTemplet.Find(unitID, skinID)?.PrefabAsset is { Length: > 0 } own ? own : DefaultTemplate;
        var character = Make<ZVCOfficeCharacter>(new(TemplateBundle, template));
        var look = FigureOf(unitID, skinID);
        // A null character returns at once, as Make has already logged it. Otherwise the figure
        // from FigureOf is tried first, and the one found by the ids only if that fails to open.
        if (
            character is null
            || character.Dress(
                ZVCResourceUtility.OpenSpineSD(look.m_BundleName, look.m_AssetName) ?? ZVCResourceUtility.OpenSpineSD(unitID, skinID)
            )
        )
        {
            return character;
        }

        Log.Error($"SD Illust load failed!! unitID {unitID}, skinID {skinID}");
        // The layout already exists in the scene by now, so without this a body with no figure
        // would remain there.
        character.Object.Destroy();
        return null;
    }

    /// <summary>A figure that nobody has, to be looked at.</summary>
    public static ZVCOfficeCharacter? GetInstance(string sdAssetName)
    {
        var character = Make<ZVCOfficeCharacter>(new(TemplateBundle, DefaultTemplate));
        // The result is ignored on purpose of the return value: he comes back even when the figure
        // did not open.
        character?.Dress(OpenFigure(sdAssetName));
        return character;
    }

    /// <summary>The small figure, without weapons where there is such a one: nobody sleeps with a rifle.</summary>
    public static ZVMAssetName FigureOf(int unitID, int skinID)
    {
        // The skin's name goes before the unit's; with neither, the name is empty.
        var name =
            ZVMSkinManager.GetSkinTemplet(skinID, unitID)?.m_SpineSDName ?? ZVMUnitManager.GetUnitTempletBase(unitID)?.m_SpineSDName ?? "";
        // One name serves as bundle and asset. For "X", the asset is "X_OFF_DUTY" if bundle "X"
        // has it, else "X".
        return new(name, ZVCAssetResourceManager.IsAssetExists(name, name + OffDuty, loadUnloadedBundle: true) ? name + OffDuty : name);
    }

    public void Init(ZVCOfficeBuildingBase officeBuilding, ZVMUnitData unitData)
    {
        CommonInit(officeBuilding, unitData.m_UnitID, unitData.m_SkinID);
        m_comFriendInfo?.Object.Hide();
        OnUnitUpdated(unitData);
    }

    public void Init(ZVCOfficeBuildingBase officeBuilding, ZVMUserProfileData profileData)
    {
        var profile = profileData.commonProfile;
        CommonInit(officeBuilding, profile.mainUnitId, profile.mainUnitSkinId);
        // No record, but a uid: this pair makes OnTouchAction ask for the guest's profile when he
        // is tapped.
        OnUnitUpdated(null);
        m_FriendUID = profile.userUid;
        m_comFriendInfo?.SetData(profileData);
    }

    public void Init(ZVCOfficeBuildingBase officeBuilding, int unitID, int skinID)
    {
        CommonInit(officeBuilding, unitID, skinID);
        OnUnitUpdated(null);
        m_comFriendInfo?.Object.Hide();
    }

    /// <param name="name">"BUNDLE@ASSET", or the name that both have.</param>
    private protected static ZVCASUIUnitIllust? OpenFigure(string name)
    {
        var bundle = ZVMAssetName.ParseBundleName(name, name).m_BundleName;
        return ZVCResourceUtility.OpenSpineSD(bundle, bundle);
    }

    private protected static T? Make<T>(ZVMAssetName template)
        where T : ZVCOfficeCharacter
    {
        var made = ZVCResourceUtility.GetOrLoadAssetResource<Layout>(template)?.Create(ZVCAssetResourceManager.NewInstanceRoot);
        if (made?.GetComponent<T>() is { } character)
        {
            return character;
        }

        // Reached when the layout did not load or when it lacks a T. Only in the second case is
        // there an object to destroy.
        Log.Error($"{typeof(T).Name} : {template.m_AssetName} load failed!");
        made?.Destroy();
        return null;
    }

    /// <summary>
    /// Accepts null and reports it by returning false, so each caller decides whether a character
    /// without a figure may stay.
    /// </summary>
    private protected bool Dress(ZVCASUIUnitIllust? illust)
    {
        SetSpineIllust(illust, bSetParent: true);
        illust?.SetDefaultAnimation(ZVCASUIUnitIllust.eAnimation.SD_IDLE);
        illust?.GetRectTransform()?.SetPivotAndAnchors(new Vector2(0.5f));
        illust?.SetAnchoredPosition(Vector2.Zero);
        return illust is not null;
    }

    /// <summary>Among the people of the room, and upright in the world rather than flat on the floor.</summary>
    private protected void Enter(ZVCOfficeBuildingBase officeBuilding)
    {
        m_OfficeBuilding = officeBuilding;
        Object.SetParent(officeBuilding.trActorRoot, keepWorld: false);
        // Set after joining the parent, because the parent's own rotation would otherwise be added
        // to his.
        Object.Rotation = Quaternion.Identity;
        m_comEmotion?.Init();
    }

    void CommonInit(ZVCOfficeBuildingBase officeBuilding, int unitID, int skinID)
    {
        (UnitID, SkinID) = (unitID, skinID);
        // The tree is only prepared here, not begun, so it may come before the room is known.
        LearnHabits(ZVCOfficeCharacterTemplet.Find(unitID, skinID));
        Enter(officeBuilding);
        (m_lstUnitInteractionCache, m_lstSoloInteractionCache) = (null, null);
        // Delays the first look by a second. The three cooltimes are not drawn here; in a new
        // character they start at 0, so that look may already try every kind.
        SetCheckIntervalCooltime();
        SetShadow(true);
    }
}
