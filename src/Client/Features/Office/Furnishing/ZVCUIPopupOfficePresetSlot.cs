/*
 * Shows one cell of the preset list, either as a preset with its buttons or as a button for buying
 * more. Init has to run before SetData, because it makes the helper for the name field and binds
 * the buttons; SetData and SetPlus can then follow in any order as the cell is reused. Clicks go
 * out through dOnAction with the kind of action and an id.
 */
using static Veltrane.Client.ZVCUIPopupOfficePresetList;

namespace Veltrane.Client;

/// <summary>A room that the player keeps, or the place to buy another one.</summary>
public sealed class ZVCUIPopupOfficePresetSlot : Component
{
    int m_PresetID;
    OnAction? dOnAction;
    InPlaceName name = null!;

    public SceneObject m_objNormal = null!;
    public InputField m_ifPresetName = null!;
    public ZVCUIComDragScrollInputField m_comDragScrollInputField = null!;
    public ZVCUIComStateButton m_csbtnRename = null!;
    public ZVCUIComStateButton m_csbtnClear = null!;
    public ZVCUIComStateButton m_csbtnLoad = null!;
    public ZVCUIComStateButton m_csbtnSave = null!;
    public ZVCUIComStateButton m_csbtnAdd = null!;
    public SceneObject m_objUnlockFx = null!;
    public Label m_lbDefaultName = null!;
    public OfficePresetPicture m_Picture = null!;

    static ZVCOfficeData? Office => ZVCScenManager.CurrentUserData()?.OfficeData;

    public void Init(LoopingList list)
    {
        name = new(
            m_ifPresetName,
            m_comDragScrollInputField,
            m_csbtnRename,
            list,
            ZVMCommonConst.Office.PresetConst.MaxNameLength,
            typed => dOnAction?.Invoke(ActionType.Rename, m_PresetID, typed)
        );
        // The handlers read m_PresetID and dOnAction at the click, so one binding serves whatever
        // preset the cell shows by then.
        ZVCUtil.SetBindFunction(m_csbtnLoad, () => dOnAction?.Invoke(ActionType.Load, m_PresetID, null));
        ZVCUtil.SetBindFunction(m_csbtnSave, () => dOnAction?.Invoke(ActionType.Save, m_PresetID, null));
        ZVCUtil.SetBindFunction(m_csbtnClear, () => dOnAction?.Invoke(ActionType.Clear, m_PresetID, null));
        ZVCUtil.SetBindFunction(m_csbtnAdd, () => dOnAction?.Invoke(ActionType.Add, 1, null));
    }

    public void SetData(int currentRoomID, ZVMOfficePreset preset, OnAction? onAction)
    {
        (m_PresetID, dOnAction) = (preset.presetId, onAction);
        ShowAs(isPreset: true);
        name.Show(preset.name);
        m_lbDefaultName.Text = ZVCOfficeManager.GetDefaultPresetName(preset.presetId);
        m_Picture.Show(preset, currentRoomID);
        var isEmpty = ZVCOfficeManager.IsEmpryPreset(preset);
        // There is nothing to load from or clear in an empty preset; saving depends on the current
        // room instead, which must not be empty.
        m_csbtnLoad.SetLock(isEmpty);
        m_csbtnClear.SetLock(isEmpty);
        m_csbtnSave.SetLock(ZVCOfficeManager.IsEmpryRoom(Office?.GetOfficeRoom(currentRoomID)));
    }

    public void SetPlus(OnAction? onAction)
    {
        dOnAction = onAction;
        ShowAs(isPreset: false);
    }

    public void PlayUnlockEffect() => m_objUnlockFx.Show();

    void ShowAs(bool isPreset)
    {
        m_objNormal.SetActive(isPreset);
        m_csbtnAdd.Object.SetActive(!isPreset);
        // Hidden at each refill, so a reused cell does not carry the effect along;
        // PlayUnlockEffect has to come after the fill.
        m_objUnlockFx.Hide();
    }
}
