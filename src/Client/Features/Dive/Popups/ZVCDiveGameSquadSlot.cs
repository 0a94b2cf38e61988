/*
 * Shows one squad in the HUD's list and reports clicks on it. GetNewInstance loads the slot,
 * stores the asset handle and the click callback, and returns it hidden; the HUD then fills it
 * with SetUI and shows it. The squad given last is kept, because GetDeckIndex and the click both
 * answer from it. The loaded asset is given back when the slot is destroyed.
 */
namespace Veltrane.Client;

/// <summary>A squad of the running dive: its ship, what it has left, and why it cannot fight any more.</summary>
public sealed class ZVCDiveGameSquadSlot : Component
{
    /// <summary>
    /// Null until the first SetUI with a squad; a later null does not clear it.
    /// </summary>
    ZVMDiveSquad? m_ZVMDiveSquad;
    /// <summary>
    /// The handle of the loaded asset. The slot owns it and closes it in OnDestroyed.
    /// </summary>
    ZVCAssetInstanceData? m_InstanceData;
    OnClickSquadSlot? m_dOnClickSquadSlot;

    public ZVCUIComStateButton m_ZVM_UI_DIVE_PROCESS_SQUAD_LIST_SLOT = null!;
    public SquadCondition m_Condition = null!;
    public Label m_ZVM_UI_DIVE_PROCESS_SQUAD_LIST_SLOT_LV_TEXT = null!;
    public Label m_ZVM_UI_DIVE_PROCESS_SQUAD_LIST_SLOT_DECKNUMBER_COUNT = null!;
    public Image m_ZVM_UI_DIVE_PROCESS_SQUAD_LIST_SLOT_SHIP = null!;
    public SceneObject m_ZVM_UI_DIVE_PROCESS_SQUAD_LIST_SLOT_DISABLE = null!;
    public Label m_ZVM_UI_DIVE_PROCESS_SQUAD_LIST_SLOT_DISABLE_TEXT = null!;
    public SceneObject m_ZVM_UI_DIVE_PROCESS_SQUAD_LIST_SLOT_SELECT = null!;

    /// <summary>
    /// The squad is null if the slot is clicked before it was given one, so the receiver has to
    /// check.
    /// </summary>
    public delegate void OnClickSquadSlot(ZVMDiveSquad? squad);

    public static ZVCDiveGameSquadSlot? GetNewInstance(SceneObject? parent, OnClickSquadSlot? onClick)
    {
        var made = ZVCAssetResourceManager.OpenInstance<Layout>(
            "AB_UI_ZVM_UI_WORLD_MAP_DIVE",
            "ZVM_UI_DIVE_PROCESS_SQUAD_LIST_SLOT",
            parent: parent
        );
        // Fails when the asset did not load or lacks this component. The null tells
        // UpdateSquadListUI to stop making slots.
        if (made?.m_Instant?.GetComponent<ZVCDiveGameSquadSlot>() is not { } slot)
        {
            Log.Error("ZVM_UI_DIVE_PROCESS_SQUAD_LIST_SLOT has no ZVCDiveGameSquadSlot");
            return null;
        }

        (slot.m_InstanceData, slot.m_dOnClickSquadSlot) = (made, onClick);
        ZVCUtil.SetBindFunction(slot.m_ZVM_UI_DIVE_PROCESS_SQUAD_LIST_SLOT, slot.OnClick);
        // Stays hidden until the HUD knows whether there is a squad for it.
        slot.Object.Hide();
        return slot;
    }

    public void SetUI(ZVMDiveSquad? squad)
    {
        if (squad is null)
        {
            return;
        }

        m_ZVMDiveSquad = squad;
        // The maximum is handed on as at least 1, so a MaxHp of 0 does not become a division by
        // zero in a share of hit points.
        m_Condition.Show(squad.Supply, squad.CurHp, Math.Max(squad.MaxHp, 1));
        m_ZVM_UI_DIVE_PROCESS_SQUAD_LIST_SLOT_DECKNUMBER_COUNT.Text = $"{squad.DeckIndex + 1}";
        // Hit points are checked first: a squad with neither hit points nor supply names the hit
        // points. With a CurHp of 50 and a Supply of 0 the supply is named, and with a Supply of 1
        // there is no reason and the slot is not marked as disabled.
        var reason =
            squad.CurHp <= 0 ? "SI_DP_DIVE_SQUAD_NO_EXIST_HP"
            : squad.Supply < 1 ? "SI_DP_DIVE_SQUAD_NO_EXIST_SUPPLY"
            : null;
        m_ZVM_UI_DIVE_PROCESS_SQUAD_LIST_SLOT_DISABLE.SetActive(reason is not null);
        m_ZVM_UI_DIVE_PROCESS_SQUAD_LIST_SLOT_DISABLE_TEXT.Text = reason is null ? "" : ZVCStringTable.GetString(reason);
        ShowDeck(new(ZVM_DECK_TYPE.NDT_NORMAL, squad.DeckIndex));
    }

    public void SetSelected(bool bSet) => m_ZVM_UI_DIVE_PROCESS_SQUAD_LIST_SLOT_SELECT.SetActive(bSet);

    /// <summary>-1 without a squad.</summary>
    public int GetDeckIndex() => m_ZVMDiveSquad?.DeckIndex ?? -1;

    public void OnClick() => m_dOnClickSquadSlot?.Invoke(m_ZVMDiveSquad);

    protected override void OnDestroyed()
    {
        m_InstanceData?.Close();
        // Forgotten after closing, so that a second call would not close the handle again.
        m_InstanceData = null;
    }

    void ShowDeck(ZVMDeckIndex index)
    {
        if (ZVCScenManager.CurrentUserData()?.m_ArmyData is not { } army)
        {
            return;
        }

        // A deck without a leader leaves the level text as it was.
        if (army.GetDeckLeaderUnitData(index) is { } leader)
        {
            m_ZVM_UI_DIVE_PROCESS_SQUAD_LIST_SLOT_LV_TEXT.Text = ZVCStringTable.GetString(
                "SI_DP_DIVE_FLOOR_LEVEL_ONE_PARAM",
                leader.m_UnitLevel
            );
        }

        // A deck without a ship looks up unit id 0; when no templet is found, the picture is not
        // changed.
        if (ZVMUnitManager.GetUnitTempletBase(army.GetDeckShip(index)?.m_UnitID ?? 0) is { } ship)
        {
            m_ZVM_UI_DIVE_PROCESS_SQUAD_LIST_SLOT_SHIP.Sprite = ZVCResourceUtility.GetorLoadUnitSprite(
                ZVCResourceUtility.eUnitResourceType.FACE_CARD,
                ship
            );
        }
    }
}
