namespace Veltrane.Client;

/// <summary>One of the ship's skills. It is dragged to where it is to strike.</summary>
public sealed class ZVCUIHudShipSkillDeck : HudSkillCard, IPointerDown, IPointerUp, IBeginDrag, IDrag, IEndDrag
{
    const string IconBundle = "AB_UI_SHIP_SKILL_ICON";
    const string NoSkillIcon = "SS_NO_SKILL_ICON";

    public SceneObject m_objSelected = null!;
    public Label m_lbSeconds = null!;

    public ZVMShipSkillTemplet? m_ZVMShipSkillTemplet { get; private set; }

    /// <summary>The ship on the field.</summary>
    public short m_GameUnitUID { get; private set; }

    public bool HasActiveSkill => m_ZVMShipSkillTemplet is { m_ZVM_SKILL_TYPE: not ZVM_SKILL_TYPE.NST_PASSIVE };

    public static void PreloadIcon(ZVMShipSkillTemplet? skill) =>
        ZVCResourceUtility.LoadAssetResourceTemp<Sprite>(IconBundle, skill?.m_ShipSkillIcon ?? NoSkillIcon);

    public override void Init()
    {
        base.Init();
        m_ZVMShipSkillTemplet = null;
        m_objSelected.Hide();
        m_lbSeconds.Object.Hide();
        ShowSkill(IconBundle, NoSkillIcon, "");
    }

    public void SetDeckSprite(ZVMUnitData? unitData, ZVMShipSkillTemplet? cZVMShipSkillTemplet)
    {
        if (unitData is not { m_listGameUnitUID: [var body, ..] } || cZVMShipSkillTemplet is null)
        {
            Init();
            return;
        }

        (m_GameUnitUID, m_ZVMShipSkillTemplet) = (body, cZVMShipSkillTemplet);
        SetActive(true, bEventControl: false);
        ShowSkill(IconBundle, cZVMShipSkillTemplet.m_ShipSkillIcon, cZVMShipSkillTemplet.GetName());
    }

    /// <summary>Both in seconds: what is left of the cool-down, and all of it.</summary>
    public void SetDeckData(float fStateCoolTime, float fStateMaxCoolTime)
    {
        var isCooling = fStateCoolTime > 0;
        ShowFill(isCooling ? Math.Min(1 - (fStateCoolTime / Math.Max(fStateMaxCoolTime, fStateCoolTime)), 0.999f) : 1);
        m_lbSeconds.Object.SetActive(isCooling);
        m_lbSeconds.ShowNumber((int)MathF.Ceiling(fStateCoolTime));
    }

    public void ReturnShipSkillDeck()
    {
        SetActive(true, bEventControl: false);
        PutBack();
    }

    public void TouchSelectShipSkillDeck()
    {
        EaseScale(SelectedScale);
        m_objSelected.SetActive(HasActiveSkill);
    }

    public void TouchUnSelectShipSkillDeck()
    {
        TouchUp();
        m_objSelected.Hide();
    }

    void IPointerDown.OnPointerDown(PointerEventData eventData) => ZVCSystemEvent.UI_HUD_SHIP_SKILL_DECK_DOWN(m_Index, eventData);

    void IPointerUp.OnPointerUp(PointerEventData eventData) => ZVCSystemEvent.UI_HUD_SHIP_SKILL_DECK_UP(m_Index);

    void IBeginDrag.OnBeginDrag(PointerEventData eventData) => ZVCSystemEvent.UI_HUD_SHIP_SKILL_DECK_DRAG_BEGIN(eventData);

    void IDrag.OnDrag(PointerEventData eventData) => ZVCSystemEvent.UI_HUD_SHIP_SKILL_DECK_DRAG(eventData);

    void IEndDrag.OnEndDrag(PointerEventData eventData) => ZVCSystemEvent.UI_HUD_SHIP_SKILL_DECK_DRAG_END(eventData);
}
