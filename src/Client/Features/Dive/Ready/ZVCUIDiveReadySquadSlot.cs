/*
 * Shows one place for a squad as chosen or empty, with the squad's number and ship when it is
 * chosen, and passes clicks to the action that SetSelectedEvent has set.
 */
namespace Veltrane.Client;

/// <summary>The place of a squad that is to dive.</summary>
public sealed class ZVCUIDiveReadySquadSlot : Component
{
    Action? m_OnSelectedDiveReadySquadSlot;

    public ZVCUIComStateButton m_ZVM_UI_DIVE_INFO_SQUAD_SLOT = null!;
    public SceneObject m_ZVM_UI_DIVE_INFO_SQUAD_SLOT_SELECTED = null!;
    public SceneObject m_ZVM_UI_DIVE_INFO_SQUAD_SLOT_UNSELECTED = null!;
    public Image m_ZVM_UI_DIVE_INFO_SQUAD_SLOT_SHIP_IMAGE = null!;
    public Label m_ZVM_UI_DIVE_INFO_SQUAD_SLOT_DECKNUMBER_COUNT = null!;

    public void SetSelectedEvent(Action onSelected) => m_OnSelectedDiveReadySquadSlot = onSelected;

    public void SetUnSelected() => Show(isChosen: false);

    public void SetSelected(ZVMDeckIndex deckIndex)
    {
        // The chosen look is set even if the deck is not found; number and picture are then left
        // as they were.
        Show(isChosen: true);
        if (ZVCScenManager.CurrentUserData()?.m_ArmyData is not { } army || army.GetDeckData(deckIndex) is null)
        {
            return;
        }

        // Squads are counted from 0 but shown from 1, so index 0 reads 1.
        m_ZVM_UI_DIVE_INFO_SQUAD_SLOT_DECKNUMBER_COUNT.Text = $"{deckIndex.m_iIndex + 1}";
        // A squad without a ship is looked up as unit 0. If nothing is found, the picture is left
        // alone.
        if (ZVMUnitManager.GetUnitTempletBase(army.GetDeckShip(deckIndex)?.m_UnitID ?? 0) is { } ship)
        {
            m_ZVM_UI_DIVE_INFO_SQUAD_SLOT_SHIP_IMAGE.Sprite = ZVCResourceUtility.GetorLoadUnitSprite(
                ZVCResourceUtility.eUnitResourceType.FACE_CARD,
                ship
            );
        }
    }

    /// <summary>
    /// The action is read at the click, so SetSelectedEvent may come later or replace it.
    /// </summary>
    protected override void OnCreated() =>
        ZVCUtil.SetBindFunction(m_ZVM_UI_DIVE_INFO_SQUAD_SLOT, () => m_OnSelectedDiveReadySquadSlot?.Invoke());

    void Show(bool isChosen)
    {
        m_ZVM_UI_DIVE_INFO_SQUAD_SLOT_SELECTED.SetActive(isChosen);
        m_ZVM_UI_DIVE_INFO_SQUAD_SLOT_UNSELECTED.SetActive(!isChosen);
    }
}
