/*
 * Lists a unit's stats in a popup that is kept and reused between openings. InstanceOpen settles
 * the layout, the Instance getter loads a popup if none is alive, and SetData fills the rows from
 * UnitStats. InitUI has to make those rows first. The loaded record, the instance and the layout
 * type are static and belong together, since Load picks its asset by the type.
 */
namespace Veltrane.Client;

/// <summary>Every stat that a unit has, with its equipment. Its layouts differ in where they stand.</summary>
public sealed class ZVCPopupUnitInfoDetail : ZVCUIBase
{
    /// <summary>The main stats stand above the divider.</summary>
    const int MainStatCount = 6;

    static ZVCUIManager.LoadedUIData? loaded;
    static ZVCPopupUnitInfoDetail? m_Instance;
    static UnitInfoDetailType m_UnitInfoDetailType;

    /// <summary>
    /// Runs parallel to m_lstStatTypeToShow, row by row, so that list must keep its order and
    /// length once InitUI has made the rows.
    /// </summary>
    readonly List<ZVCUIUnitInfoDetailStatSlot> m_lstZVCUIUnitInfoDetailStatSlot = [];

    public SceneObject m_ZVM_UI_UNIT_INFO_POPUP_STAT_LIST_Content = null!;
    public SceneObject m_objLine = null!;
    public ZVCUIUnitInfoDetailStatSlot m_pfbRow = null!;
    public ZVCUIComStateButton m_btnClose = null!;

    /// <summary>All of them, unless the layout lists some.</summary>
    public List<ZVM_STAT_TYPE> m_lstStatTypeToShow = [];

    public enum UnitInfoDetailType
    {
        normal,
        lab,
        gauntlet,
    }

    public static ZVCPopupUnitInfoDetail? Instance => m_Instance is { IsDestroyed: false } ? m_Instance : Load();

    public static bool IsInstanceOpen => m_Instance is { IsDestroyed: false, IsOpen: true };

    public override eMenutype eUIType => eMenutype.Popup;

    public override string MenuName => "UnitInfoDetail";

    /// <param name="listZVMEquipItemData">What the unit wears, for one that is not the player's own.</param>
    public static void InstanceOpen(
        ZVMUnitData unitData,
        UnitInfoDetailType type = UnitInfoDetailType.normal,
        List<ZVMEquipItemData>? listZVMEquipItemData = null
    )
    {
        // An instance has only one layout, so another type closes and releases it. With m_Instance
        // null and the new type stored, the Instance getter below loads the matching asset; the
        // same type reuses the popup.
        if (type != m_UnitInfoDetailType)
        {
            CheckInstanceAndClose();
            loaded?.CloseInstance();
            (m_Instance, m_UnitInfoDetailType) = (null, type);
        }

        Instance?.Open(unitData, listZVMEquipItemData);
    }

    public static void CheckInstanceAndClose() => m_Instance?.Close();

    public void Open(ZVMUnitData unitData, List<ZVMEquipItemData>? listZVMEquipItemData = null)
    {
        SetData(unitData, listZVMEquipItemData);
        if (!IsOpen)
        {
            UIOpened();
        }
    }

    public void SetData(ZVMUnitData unitData, List<ZVMEquipItemData>? listZVMEquipItemData = null)
    {
        if (UnitStats.Of(unitData, listZVMEquipItemData) is not { } stats)
        {
            return;
        }

        foreach (var (type, line) in m_lstStatTypeToShow.Zip(m_lstZVCUIUnitInfoDetailStatSlot))
        {
            // Set both ways, because a row hidden for one unit may be needed for the next. A base
            // of 0 with a bonus of 15 shows the row; 0 and 0 hides it.
            line.Object.SetActive(stats.GetStatBase(type) + stats.GetBaseBonusStat(type) != 0);
            if (line.Object.ActiveSelf)
            {
                line.SetData(type, stats);
            }
        }
    }

    public override void CloseInternal() => Object.Hide();

    static ZVCPopupUnitInfoDetail? Load()
    {
        var asset = m_UnitInfoDetailType switch
        {
            UnitInfoDetailType.lab => "ZVM_UI_UNIT_INFO_POPUP_LAB",
            UnitInfoDetailType.gauntlet => "ZVM_UI_UNIT_INFO_POPUP_OTHER",
            _ => "ZVM_UI_UNIT_INFO_POPUP",
        };
        var layer = ZVCUIManager.GetUIBaseRect(ZVCUIManager.eUIBaseRect.UIFrontPopup);
        loaded = ZVCUIManager.OpenNewInstance<ZVCPopupUnitInfoDetail>("AB_UI_ZVM_UI_UNIT_INFO", asset, layer, Forget, false);
        m_Instance = loaded.GetInstance<ZVCPopupUnitInfoDetail>();
        // Has to come before SetData, whose Zip stops at the shorter list and would fill nothing
        // without rows.
        m_Instance?.InitialiseOnce(m_Instance.InitUI);
        return m_Instance;
    }

    /// <summary>
    /// Handed to OpenNewInstance as a callback; once it has run, the Instance getter finds no popup
    /// and loads a new one.
    /// </summary>
    static void Forget() => (loaded, m_Instance) = (null, null);

    void InitUI()
    {
        ZVCUtil.SetBindFunction(m_btnClose, Close);
        if (m_lstStatTypeToShow.Count == 0)
        {
            m_lstStatTypeToShow = [.. Enum.GetValues<ZVM_STAT_TYPE>().Where(static type => type is >= 0 and < ZVM_STAT_TYPE.NST_END)];
        }

        foreach (var _ in m_lstStatTypeToShow)
        {
            var line = m_pfbRow.Object.Copy(m_ZVM_UI_UNIT_INFO_POPUP_STAT_LIST_Content);
            m_lstZVCUIUnitInfoDetailStatSlot.Add(line.GetComponent<ZVCUIUnitInfoDetailStatSlot>()!);
        }

        // Indices count from 0, so six siblings stand before the line. It is placed after the
        // copying, when the rows exist.
        m_objLine.SiblingIndex = MainStatCount;
    }
}
