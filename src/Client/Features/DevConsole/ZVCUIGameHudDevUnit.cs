/*
 * Builds and fills a selectable card for one unit. GetNewInstance makes the card under a parent
 * and wires its toggle; SetData then gives it a unit and may be called again with another. A press
 * on the toggle reaches OnValueChanged, which passes the current unit's id to the callback.
 */
using static Veltrane.Client.ZVCResourceUtility;

namespace Veltrane.Client;

/// <summary>A unit's card in the developers' lists.</summary>
public sealed class ZVCUIGameHudDevUnit : Component
{
    public ZVCUIComToggle m_ZVCUIComToggle = null!;
    public Image m_imgUnitPanel = null!;
    public Image m_imgUnitGrayPanel = null!;
    public SceneObject m_objUnitMain = null!;
    public Label m_textCardCost = null!;
    public SceneObject m_goEnemy = null!;

    ZVMUnitTempletBase? m_ZVMUnitTempletBase;
    /// <summary>
    /// One callback at a time: SetOnValueChanged replaces the former one, and null silences the
    /// card.
    /// </summary>
    Action<int, bool>? m_OnValueChanged;

    /// <param name="onValueChanged">Gets the unit's id, and whether the card is selected now.</param>
    public static ZVCUIGameHudDevUnit? GetNewInstance(SceneObject parent, Action<int, bool>? onValueChanged)
    {
        var instance = ZVCAssetResourceManager.OpenInstance<Layout>("AB_UI_ZVM_UI_HUD", "ZVM_GAME_DEV_MENU_WINDOW_UNIT");
        // Covers three failures in one test: no instance, an instance without its object, and an
        // object without this component.
        if (instance?.m_Instant?.GetComponent<ZVCUIGameHudDevUnit>() is not { } card)
        {
            Log.Error("ZVCUIGameHudDevUnit Prefab null!");
            return null;
        }

        BattleStage.MoveUnder(card.Object, parent);
        card.SetOnValueChanged(onValueChanged);
        // The group is looked up on the parent, so cards under the same parent share it.
        card.m_ZVCUIComToggle.SetToggleGroup(parent.GetComponent<ZVCUIComToggleGroup>());
        card.SetChangeEventToToggleBtn();
        return card;
    }

    public static void Preload(ZVMUnitTempletBase cZVMUnitTempletBase)
    {
        PreloadUnitResource(eUnitResourceType.INVEN_ICON, cZVMUnitTempletBase);
        PreloadUnitResource(eUnitResourceType.INVEN_ICON_GRAY, cZVMUnitTempletBase);
    }

    public void SetData(ZVMUnitData? cZVMUnitData, bool bEnemy)
    {
        m_ZVMUnitTempletBase = ZVMUnitManager.GetUnitTempletBase(cZVMUnitData);
        m_objUnitMain.SetActive(m_ZVMUnitTempletBase is not null);
        // The enemy mark needs a unit as well as the flag. A card without a unit hides both its
        // main part and the mark, and returns before it touches the icons.
        SetEnemy(bEnemy && m_ZVMUnitTempletBase is not null);
        if (m_ZVMUnitTempletBase is not { } unit)
        {
            return;
        }

        m_imgUnitPanel.Sprite = Icon(eUnitResourceType.INVEN_ICON, unit);
        m_imgUnitGrayPanel.Sprite = Icon(eUnitResourceType.INVEN_ICON_GRAY, unit);
        // The gray picture is loaded here but starts hidden, even if the card showed it for its
        // former unit.
        m_imgUnitGrayPanel.Object.Hide();
        if (ZVMUnitManager.GetUnitStatTemplet(unit.m_UnitID) is { } stats)
        {
            m_textCardCost.Text = $"{stats.GetRespawnCost(false, null, null)}";
        }
        else
        {
            Log.Error($"ZVMUnitStatTemplet Load Failed! unitID : {unit.m_UnitID}");
        }
    }

    public void SetEnemy(bool bSet) => m_goEnemy.SetActive(bSet);

    public void SetLayoutElementActive(bool bSet) => Object.GetComponent<LayoutElement>()?.Enabled = bSet;

    public void SetOnValueChanged(Action<int, bool>? onValueChanged) => m_OnValueChanged = onValueChanged;

    public void SetChangeEventToToggleBtn() => ZVCUtil.SetToggleValueChangedDelegate(m_ZVCUIComToggle, OnValueChanged);

    public void SetRevToggleCallbackSeq() => m_ZVCUIComToggle.m_bReverseSeqCallbackCall = true;

    /// <summary>
    /// The id is read when the toggle changes, so a later SetData needs no new binding. A card
    /// without a unit reports 0.
    /// </summary>
    public void OnValueChanged(bool bSet) => m_OnValueChanged?.Invoke(m_ZVMUnitTempletBase?.m_UnitID ?? 0, bSet);

    /// <summary>
    /// A missing sprite is logged and returned as null; the caller assigns it all the same and goes
    /// on with the rest of the card.
    /// </summary>
    static Sprite? Icon(eUnitResourceType type, ZVMUnitTempletBase unit)
    {
        var icon = GetorLoadUnitSprite(type, unit);
        if (icon is null)
        {
            Log.Error($"{type} Load Failed! unitID : {unit.m_UnitID}");
        }

        return icon;
    }
}
