namespace Veltrane.Client;

/// <summary>A unit's card: what it costs, how near the supply is to that, and how the unit stands once it is on the field.</summary>
public sealed partial class ZVCUIHudDeck : HudCard, IPointerDown, IPointerUp, IBeginDrag, IDrag, IEndDrag
{
    const float DealFromX = -1000;

    /// <summary>From 0 to 1 while the card slides in.</summary>
    readonly ZVMTrackingFloat m_TrackScale = new();
    bool m_bCanRespawn = true;

    public SceneObject m_objSelected = null!;
    public ZVCUIComStateButton m_btnRetreat = null!;

    public ZVMUnitData? m_UnitData { get; private set; }

    /// <summary>A deployment or a retreat waits for the host's answer. The card is away so long.</summary>
    [NotInLayout]
    public bool m_bRespawnReady { get; set; }

    [NotInLayout]
    public bool m_bRetreatReady { get; set; }

    protected override float DealScale => m_TrackScale.GetNowValue();

    ZVCGameClient? Game => m_ZVCGameHud?.GetGameClient();

    bool CanRetreat => !m_bCanRespawn && m_UnitData is { } unit && Game?.IsGameUnitAllInBattle(unit.m_UnitUID) == ZVM_ERROR_CODE.NEC_OK;

    public override void Init()
    {
        base.Init();
        (m_UnitData, m_UnitTemplet, m_bCanRespawn, m_bRespawnReady, m_bRetreatReady) = (null, null, true, false, false);
        m_TrackScale.SetNowValue(1);
        ZVCUtil.SetButtonClickDelegate(m_btnRetreat, UnitRetreat);
        ShowSelected(false);
        ShowEmpty();
    }

    public void TouchSelectUnitDeck(bool bUseTouchScale)
    {
        if (bUseTouchScale)
        {
            EaseScale(SelectedScale);
        }

        ShowSelected(true);
    }

    public void TouchUnSelectUnitDeck()
    {
        TouchUp();
        ShowSelected(false);
    }

    public void UseDeck(bool bRetreat)
    {
        m_bRespawnReady = true;
        m_bRetreatReady |= bRetreat;
        ShowSelected(false);
        SetActive(false, bEventControl: false);
    }

    public void UseCompleteDeck(bool bReturnDeckActive)
    {
        m_bRespawnReady = m_bRetreatReady = false;
        ReturnDeck(bReturnDeckActive);
    }

    public void ReturnDeck(bool bReturnDeckActive)
    {
        var isSpentAssist =
            m_UnitData is { } unit
            && Game?.GetMyTeamData() is { } team
            && team.IsAssistUnit(unit.m_UnitUID)
            && team.m_DeckData.GetAutoRespawnIndexAssist() < 0;
        if (!m_bRespawnReady && !isSpentAssist)
        {
            SetActive(bReturnDeckActive, bEventControl: false);
            PutBack();
        }
    }

    public override void Update(float fDeltaTime)
    {
        m_TrackScale.Update(fDeltaTime);
        if (m_TrackScale.IsTracking())
        {
            m_Card.Object.AnchoredPosition = m_Card.Object.AnchoredPosition with { X = DealFromX * (1 - DealScale) };
        }

        base.Update(fDeltaTime);
    }

    void IPointerDown.OnPointerDown(PointerEventData eventData) => ZVCSystemEvent.UI_HUD_DECK_DOWN(m_Index);

    void IPointerUp.OnPointerUp(PointerEventData eventData) => ZVCSystemEvent.UI_HUD_DECK_UP(m_Index);

    void IBeginDrag.OnBeginDrag(PointerEventData eventData) => ZVCSystemEvent.UI_HUD_DECK_DRAG_BEGIN(eventData);

    void IDrag.OnDrag(PointerEventData eventData) => ZVCSystemEvent.UI_HUD_DECK_DRAG(eventData);

    void IEndDrag.OnEndDrag(PointerEventData eventData) => ZVCSystemEvent.UI_HUD_DECK_DRAG_END(eventData);

    void ShowSelected(bool isSelected)
    {
        m_objSelected.SetActive(isSelected);
        m_btnRetreat.Object.SetActive(isSelected && CanRetreat);
    }

    void UnitRetreat()
    {
        if (m_UnitData is { } unit && Game is { } game)
        {
            game.Send_Packet_GAME_UNIT_RETREAT_REQ(unit.m_UnitUID);
            m_ZVCGameHud!.UseDeck(m_Index, bRetreat: true);
            game.UI_HUD_DECK_UP(m_Index);
        }
    }
}
