/*
 * Opens, places and closes the illustration of one character at a time. The SetCharacterIllust
 * overloads turn units, operators, skins, templets, IDs and lobby settings into a character and
 * skin, and lead to _SetIllust, apart from the string overload, which opens its illustration
 * itself. On a real change, Change removes the old illustration before the new one is opened. What
 * remains to be set is kept in awaited until PlaceLoaded finds the illustration loaded. Null data
 * closes what is shown.
 */
namespace Veltrane.Client;

public sealed partial class ZVCUICharacterView
{
    /// <summary>
    /// May be set while the illustration is still loading, so HasCharacterIllust being true does
    /// not mean that it can be seen yet.
    /// </summary>
    ZVCASUIUnitIllust? m_ZVCASUIUnitIllust;
    /// <summary>
    /// Holds the settings from the moment an illustration is requested until it is placed or
    /// forgotten; null means that nothing waits.
    /// </summary>
    Finish? awaited;
    /// <summary>
    /// 0 stands for no unit, and also for a character that is known by its string ID alone.
    /// </summary>
    int m_CurrentIllustUnitID;
    int m_CurrentIllustSkinID;
    string m_CurrentIllustUnitStrID = "";
    ZVM_UNIT_TYPE m_eCurrentUnitType = ZVM_UNIT_TYPE.NUT_INVALID;
    ZVMUnitData? m_ZVMUnitData;

    /// <summary>What is left to be done once an illustration is there.</summary>
    readonly record struct Finish(
        ZVMUnitTempletBase? Unit,
        bool ShowsBackground,
        bool ShowsEffects,
        int SkinOption,
        ZVCASUIUnitIllust.eAnimation? Mood = null
    );

    public bool HasCharacterIllust() => m_ZVCASUIUnitIllust is not null;

    public ZVCASUIUnitIllust? GetUnitIllust() => m_ZVCASUIUnitIllust;

    public ZVMUnitData? GetCurrentUnitData() => m_ZVMUnitData;

    /// <summary>
    /// A null unit is compared with the empty view, so it differs as long as a unit ID or skin ID
    /// is recorded.
    /// </summary>
    public bool IsDiffrentCharacter(ZVMUnitData? unitData) =>
        unitData is null
            ? m_CurrentIllustUnitID != 0 || m_CurrentIllustSkinID != 0
            : IsDiffrentCharacter(unitData.m_UnitID, unitData.m_SkinID);

    public bool IsDiffrentCharacter(int characterID, int skinID) => m_CurrentIllustUnitID != characterID || m_CurrentIllustSkinID != skinID;

    /// <summary>
    /// A string ID stands for the character without a skin, so the same character in a skin counts
    /// as different.
    /// </summary>
    public bool IsDiffrentCharacter(string characterStrID) => m_CurrentIllustUnitStrID != characterStrID || m_CurrentIllustSkinID != 0;

    public void SetCharacterIllust(
        ZVMUnitData? unitData,
        bool bAsync = false,
        bool bEnableBackground = true,
        bool bVFX = true,
        int skinOption = 0
    ) => Show(unitData, unitData?.m_SkinID ?? 0, bEnableBackground, bVFX, bAsync, skinOption);

    /// <summary>
    /// Takes the given skin in place of the one the unit wears.
    /// </summary>
    public void SetCharacterIllust(ZVMUnitData? unitData, int skinID, bool bAsync = false, int skinOption = 0) =>
        Show(unitData, skinID, bEnableBackground: true, bVFX: true, bAsync, skinOption);

    public void SetCharacterIllust(
        ZVMOperator? operatorData,
        bool bAsync = false,
        bool bEnableBackground = true,
        bool bVFX = true,
        int skinOption = 0
    )
    {
        if (operatorData is null)
        {
            CloseCharacterIllust();
            return;
        }

        // _SetIllust may return early for a character already shown, without reaching Change, so
        // the unit data is dropped here.
        m_ZVMUnitData = null;
        _SetIllust(operatorData.id, 0, bEnableBackground, bVFX, bAsync, skinOption);
    }

    public void SetCharacterIllust(ZVMSkinTemplet? skinTemplet, bool bAsync = false, bool bEnableBackground = true, int skinOption = 0)
    {
        if (skinTemplet is null)
        {
            CloseCharacterIllust();
            return;
        }

        _SetIllust(skinTemplet.m_SkinEquipUnitID, skinTemplet.m_SkinID, bEnableBackground, bVFX: true, bAsync, skinOption);
    }

    public void SetCharacterIllust(
        ZVMUnitTempletBase? unitTempletBase,
        int skinID = 0,
        bool bAsync = false,
        bool bEnableBackground = true,
        int skinOption = 0
    )
    {
        if (unitTempletBase is null)
        {
            CloseCharacterIllust();
            return;
        }

        // Sets no unit data: GetCurrentUnitData goes on returning the earlier unit if it has the
        // same ID, and null after a change to another.
        _SetIllust(unitTempletBase.m_UnitID, skinID, bEnableBackground, bVFX: true, bAsync, skinOption);
    }

    public void SetCharacterIllust(int unitID, int skinID = 0, bool bAsync = false, bool bEnableBackground = true, int skinOption = 0) =>
        SetCharacterIllust(ZVMUnitManager.GetUnitTempletBase(unitID), skinID, bAsync, bEnableBackground, skinOption);

    /// <summary>Also for characters that are no units and have nothing but an illustration.</summary>
    public void SetCharacterIllust(
        string unitStrID,
        bool bEnableBackground = true,
        bool bVFX = true,
        bool bAsync = false,
        int skinOption = 0
    )
    {
        // A repeated string ID stops here, so background, effects and skin option of this call are
        // not applied.
        if (m_CurrentIllustUnitStrID == unitStrID)
        {
            return;
        }

        var unit = ZVMUnitManager.GetUnitTempletBase(unitStrID);
        // A name that belongs to no unit gets ID 0 and the type NUT_NORMAL, which later gives it
        // the ordinary idle pose.
        Change(unit?.m_UnitID ?? 0, 0, unitStrID, unit?.m_ZVM_UNIT_TYPE ?? ZVM_UNIT_TYPE.NUT_NORMAL);
        m_ZVCASUIUnitIllust = unit is null
            ? ZVCResourceUtility.OpenSpineIllustWithManualNaming(unitStrID, bAsync)
            : ZVCResourceUtility.OpenSpineIllust(unit, false);
        FinishWhenLoaded(new Finish(unit, bEnableBackground, bVFX, skinOption));
    }

    /// <summary>Shows the character as the player has placed it in the lobby.</summary>
    public void SetCharacterIllust(ZVMBackgroundUnitInfo bgUnitInfo, bool bAsync = false, bool bVfX = true)
    {
        // Without a current user the army is null, the lookups below give null, and the view is
        // closed.
        var army = ZVCScenManager.CurrentUserData()?.m_ArmyData;
        switch (bgUnitInfo.unitType)
        {
            case ZVM_UNIT_TYPE.NUT_NORMAL or ZVM_UNIT_TYPE.NUT_SHIP:
                SetCharacterIllust(
                    army?.GetUnitOrShipFromUID(bgUnitInfo.unitUid),
                    bAsync,
                    bgUnitInfo.backImage,
                    bVfX,
                    bgUnitInfo.skinOption
                );
                break;
            case ZVM_UNIT_TYPE.NUT_OPERATOR:
                SetCharacterIllust(army?.GetOperatorFromUId(bgUnitInfo.unitUid), bAsync, bgUnitInfo.backImage, bVfX, bgUnitInfo.skinOption);
                break;
            default:
                CloseCharacterIllust();
                // Leaves before placing and mood, as there is no character for them.
                return;
        }

        // A size of 0 would shrink the character to nothing, so it is taken as 1. This writes to
        // the object that was passed in, and the caller sees the new size.
        if (bgUnitInfo.unitSize == 0)
        {
            bgUnitInfo.unitSize = 1;
        }

        SetOffset(new(bgUnitInfo.unitPosX, bgUnitInfo.unitPosY));
        SetScale(bgUnitInfo.unitSize);
        // Comes after the character has been set, so the mood reaches the new one. If that is
        // still loading, the mood is stored in awaited. Face 0, or an ID without a templet, falls
        // back to the idle pose of the unit type.
        if (bgUnitInfo.unitFace != 0 && ZVMTempletContainer<ZVMLobbyFaceTemplet>.Find(bgUnitInfo.unitFace) is { } face)
        {
            SetDefaultAnimation(face);
        }
        else
        {
            SetDefaultAnimation(m_eCurrentUnitType);
        }
    }

    public void SetCharacterIllustBackgroundEnable(bool bValue) => m_ZVCASUIUnitIllust?.SetIllustBackgroundEnable(bValue);

    public void SetSkinOption(int index) => m_ZVCASUIUnitIllust?.SetSkinOption(index);

    public void SetVFX(bool bSet) => m_ZVCASUIUnitIllust?.SetVFX(bSet);

    public void CloseCharacterIllust()
    {
        ZVCResourceUtility.CloseSpineIllust(m_ZVCASUIUnitIllust);
        // Follows the closing, since it drops the one reference to the illustration held here.
        ForgetIllust();
        m_CurrentIllustUnitStrID = "";
        m_eCurrentUnitType = ZVM_UNIT_TYPE.NUT_INVALID;
    }

    /// <summary>Frees the memory instead of keeping the illustration for later.</summary>
    public void CloseImmediatelyIllust()
    {
        if (m_ZVCASUIUnitIllust is { m_bIsLoaded: false } waiting)
        {
            // Unloaded on its way, it would come all the same, and then belong to nobody.
            ZVCResourceUtility.CloseSpineIllust(waiting);
        }
        else
        {
            m_ZVCASUIUnitIllust?.Unload();
        }

        ForgetIllust();
    }

    void Show(ZVMUnitData? unitData, int skinID, bool bEnableBackground, bool bVFX, bool bAsync, int skinOption)
    {
        if (unitData is null)
        {
            CloseCharacterIllust();
            return;
        }

        // Must be stored before _SetIllust: Change keeps the data when its unit ID matches the new
        // character and clears it otherwise.
        m_ZVMUnitData = unitData;
        _SetIllust(unitData.m_UnitID, skinID, bEnableBackground, bVFX, bAsync, skinOption);
    }

    void _SetIllust(int characterID, int skinID, bool bEnableBackground, bool bVFX, bool bAsync, int skinOption)
    {
        // The same character in the same skin is not opened again; just background and skin option
        // are updated. Unit 1001 with skin 0 and then with skin 7 counts as a change.
        if (!IsDiffrentCharacter(characterID, skinID))
        {
            SetCharacterIllustBackgroundEnable(bEnableBackground);
            SetSkinOption(skinOption);
            // If the illustration is still loading, the stored settings must change too, or
            // PlaceLoaded would bring back the earlier background and option.
            awaited = awaited is { } finish ? finish with { ShowsBackground = bEnableBackground, SkinOption = skinOption } : null;
            return;
        }

        var unit = ZVMUnitManager.GetUnitTempletBase(characterID);
        // Runs before the opening, because it closes whatever m_ZVCASUIUnitIllust refers to;
        // afterwards it would close the new illustration.
        Change(characterID, skinID, unit?.m_UnitStrID ?? "", unit?.m_ZVM_UNIT_TYPE ?? ZVM_UNIT_TYPE.NUT_INVALID);
        m_ZVCASUIUnitIllust = ZVCResourceUtility.OpenSpineIllust(unit, skinID, bAsync);
        FinishWhenLoaded(new Finish(unit, bEnableBackground, bVFX, skinOption));
    }

    /// <summary>The old character goes. Its voice does not stay behind for the next one.</summary>
    void Change(int unitID, int skinID, string unitStrID, ZVM_UNIT_TYPE unitType)
    {
        // The effect has to be taken off while the old illustration is still there, since the
        // cleanup works on it.
        if (m_eCurrentEffect != EffectType.None)
        {
            CleanupAllEffect();
        }

        ZVCResourceUtility.CloseSpineIllust(m_ZVCASUIUnitIllust);
        (m_CurrentIllustUnitID, m_CurrentIllustSkinID, m_CurrentIllustUnitStrID, m_eCurrentUnitType) = (
            unitID,
            skinID,
            unitStrID,
            unitType
        );
        // Unit data survives a change of skin, where the unit ID stays the same, but not a change
        // of unit.
        if (m_ZVMUnitData?.m_UnitID != unitID)
        {
            m_ZVMUnitData = null;
        }
    }

    void FinishWhenLoaded(Finish finish)
    {
        awaited = finish;
        // An illustration that is already loaded is placed at once. Otherwise this does nothing,
        // and PlaceLoaded has to be called again after loading.
        PlaceLoaded();
    }

    void PlaceLoaded()
    {
        // Needs both a waiting finish and a loaded illustration, so calling it too early or twice
        // changes nothing.
        if (awaited is not { } finish || m_ZVCASUIUnitIllust is not { m_bIsLoaded: true } illust)
        {
            return;
        }

        // Cleared first, so the mood set below acts on the illustration and is not stored for a
        // later placing.
        awaited = null;
        // Root is the pin-up's transform if there is one, so the character ends up where the
        // pin-up can cut it.
        illust.SetParent(Root, false);
        SetDefaultAnimation(finish.Unit);
        // Comes after the default of the unit, so a mood chosen during loading wins over the idle
        // pose.
        if (finish.Mood is { } mood)
        {
            SetDefaultAnimation(mood);
        }

        illust.SetAnchoredPosition(default);
        illust.SetVFX(finish.ShowsEffects);
        illust.SetIllustBackgroundEnable(finish.ShowsBackground);
        illust.SetSkinOption(finish.SkinOption);
    }

    /// <summary>
    /// Drops references and IDs but closes nothing; the caller must have closed or unloaded the
    /// illustration before. With both IDs at 0, the next unit counts as different and is opened
    /// anew.
    /// </summary>
    void ForgetIllust()
    {
        awaited = null;
        m_ZVMUnitData = null;
        m_ZVCASUIUnitIllust = null;
        m_CurrentIllustUnitID = 0;
        m_CurrentIllustSkinID = 0;
    }
}
