/*
 * Draws one cell of the preset list and turns its clicks into calls on the panel, the packet
 * sender or the item popups. Init must run first, since it stores the panel that SetData and the
 * handlers read. SetData then binds the cell to a preset, or to none, and can be called again for
 * another; the handlers read Preset when clicked, so they follow the latest binding. Effects come
 * last, because they rely on the set that each place stored while being drawn.
 */
namespace Veltrane.Client;

/// <summary>One preset with its name and four pieces, or the offer of more presets.</summary>
public sealed partial class ZVCUIEquipPresetSlot : Component
{
    ZVCUIEquipPreset m_cZVCUIEquipPreset = null!;
    InPlaceName name = null!;

    public SceneObject m_objBasicSlot = null!;
    public ZVCUIComStateButton m_csbtnPresetAdd = null!;
    public ZVCUIComStateButton m_csbtnChangePresetName = null!;
    public InputField m_inputFieldPresetName = null!;
    public ZVCUIComDragScrollInputField m_comDragScrollInputField = null!;

    /// <summary>By place.</summary>
    public List<ZVCUISlotEquipPreset> m_lstSlot = [];

    public Label m_lbSets = null!;
    public ZVCUIComStateButton m_csbtnUp = null!;
    public ZVCUIComStateButton m_csbtnDown = null!;
    public SceneObject m_objPresetSlotFx = null!;

    public ZVMEquipPresetData? Preset { get; private set; }

    public void Init(ZVCUIEquipPreset panel)
    {
        m_cZVCUIEquipPreset = panel;
        m_lstSlot.ForEach(static slot => slot.Slot.Init());
        ZVCUtil.SetBindFunction(m_csbtnPresetAdd, ZVCUIEquipPreset.OnClickPresetAdd);
        ZVCUtil.SetBindFunction(m_csbtnSaveUnitEquipSet, OnClickSaveUnitEquip);
        ZVCUtil.SetBindFunction(m_csbtnApplyPreset, OnClickApplyPreset);
        // Reads Preset inside the lambda, at the click; passing its value here would fix the one
        // present during Init.
        ZVCUtil.SetBindFunction(m_csbtnUp, () => panel.OnClickSlotUp(Preset));
        ZVCUtil.SetBindFunction(m_csbtnDown, () => panel.OnClickSlotDown(Preset));
        // The callback takes Preset as not null, so a name may be submitted only while the cell
        // shows a preset.
        name = new(
            m_inputFieldPresetName,
            m_comDragScrollInputField,
            m_csbtnChangePresetName,
            panel.m_List,
            ZVMCommonConst.EQUIP_PRESET_NAME_MAX_LENGTH,
            typed => ZVCPacketSender.Send_ZVMPacket_EQUIP_PRESET_NAME_CHANGE_REQ(Preset!.presetIndex, typed)
        );
    }

    /// <param name="preset">None: the cell offers more.</param>
    public void SetData(ZVMEquipPresetData? preset, int newPresetIndexFrom)
    {
        // Assigned before the early return, so that an offer cell holds null and the handlers that
        // test Preset do nothing.
        Preset = preset;
        m_objBasicSlot.SetActive(preset is not null);
        m_csbtnPresetAdd.Object.SetActive(preset is null);
        if (preset is null)
        {
            return;
        }

        var isMoving = m_cZVCUIEquipPreset.IsMoving;
        // The placeholder carries the default name, numbered from one: presetIndex 4 is shown as
        // 5.
        ZVCUtil.SetLabelText(m_inputFieldPresetName.Placeholder, GetDefaultSlotName(preset));
        name.Show(preset.presetName);
        // Marks presets from the given index on: with 8, presets 8 and 9 get the effect and 7 does
        // not.
        m_objPresetSlotFx.SetActive(preset.presetIndex >= newPresetIndexFrom);
        ShowPieces(preset);
        m_csbtnSaveUnitEquipSet.Object.SetActive(!isMoving);
        m_csbtnApplyPreset.Object.SetActive(!isMoving);
        m_csbtnApplyPreset.SetLock(!IsAppliableSet(preset, bShowMessage: false));
        m_csbtnUp.Object.SetActive(isMoving);
        m_csbtnDown.Object.SetActive(isMoving);
        m_csbtnUp.SetLock(!m_cZVCUIEquipPreset.CanMove(preset, -1));
        m_csbtnDown.SetLock(!m_cZVCUIEquipPreset.CanMove(preset, 1));
    }

    /// <summary>
    /// Each place must be a valid index into m_lstSlot. The set effect is asked of all slots, but
    /// only those that stored an active set in their last SetData show it.
    /// </summary>
    public void ActivateSlotEffect(IEnumerable<int> places)
    {
        foreach (var place in places)
        {
            m_lstSlot[place].PlayFilledEffect();
        }

        m_lstSlot.ForEach(static slot => slot.PlaySetEffect());
    }

    static string GetDefaultSlotName(ZVMEquipPresetData preset) =>
        ZVCStringTable.GetString("SI_DP_EQUIP_PRESET_NAME", preset.presetIndex + 1);

    void ShowPieces(ZVMEquipPresetData preset)
    {
        var pieces = preset.Pieces;
        // Needs at least four entries in Pieces, empty places included as null.
        var worn = new ZVMEquipmentSet(pieces[0], pieces[1], pieces[2], pieces[3]);
        var inSets = ZVMItemManager.GetSetItemActivatedMark(worn);
        m_lbSets.Text = string.Join(
            ", ",
            ZVMItemManager.GetActivatedSetItem(worn).Select(static set => ZVCStringTable.GetString(set.m_EquipSetName))
        );
        foreach (var (place, slot) in m_lstSlot.Index())
        {
            var piece = pieces[place];
            var position = (ITEM_EQUIP_POSITION)place;
            // A uid without a piece is logged and then drawn as an empty place. ElementAtOrDefault
            // yields 0 for a uid list that is too short, which counts as empty.
            if (piece is null && preset.equipUids.ElementAtOrDefault(place) > 0)
            {
                Log.Warn($"{position} EquipUid Data of Preset Index {preset.presetIndex} not exist");
            }

            var isInSet = piece is not null && inSets.Contains(piece.m_ItemUid);
            // Position and piece belong to this pass of the loop, so each slot's click keeps its
            // own pair until the next drawing.
            slot.SetData(piece, isInSet, m_cZVCUIEquipPreset.ShowsFierceInfo, (_, _) => OnClickPlace(position, piece));
        }
    }

    void OnClickPlace(ITEM_EQUIP_POSITION position, ZVMEquipItemData? piece)
    {
        if (Preset is not { } preset || FreeUnit() is not { m_UnitUID: var unitUID })
        {
            return;
        }

        var showsFierce = m_cZVCUIEquipPreset.ShowsFierceInfo;
        // An empty place goes straight to choosing a piece, with 0 as the uid of the current one;
        // a filled place first opens the box of its piece.
        if (piece is null)
        {
            ZVCUtil.ChangePresetEquip(unitUID, preset.presetIndex, 0, preset.HeldUids, position, preset.Style, showsFierce);
        }
        else
        {
            ZVCPopupItemEquipBox.OpenForPresetChange(unitUID, piece.m_ItemUid, position, preset.presetIndex, preset.HeldUids, showsFierce);
        }
    }
}
