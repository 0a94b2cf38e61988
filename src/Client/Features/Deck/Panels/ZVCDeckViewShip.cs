/*
 * Shows a deck's ship as a face card with its summaries, ban mark and optional full view, or the
 * empty place when there is none. Open and SetShipSlotData both lead to ShowKind, which redraws
 * the parts from the ship and its template. Enable and Disable only shift opacity between the full
 * and the small summary, without touching the data. The nullable parts are skipped where a layout
 * has none.
 */
using static Veltrane.Client.ZVCResourceUtility;

namespace Veltrane.Client;

/// <summary>The place of a deck's ship.</summary>
public sealed class ZVCDeckViewShip : Component
{
    const float FadeSeconds = 0.4f;

    ZVMUnitData? m_ShipUnitData;

    public Image m_imgShip = null!;
    public ZVCUIComStateButton m_cbtnShip = null!;
    public Image? m_imgMoveType;
    public OpacityGroup m_cgShipInfo = null!;
    public ZVCUIShipInfoSummary m_UIShipInfo = null!;
    public OpacityGroup? m_cgShipInfoSmall;
    public ZVCUIShipInfoSummary? m_UIShipInfo_Small;

    /// <summary>What is left of the full summary's opacity in the ship's view.</summary>
    public float m_fFadedInfo;
    public SceneObject? m_objEmpty;
    public SceneObject? m_objEmptySelected;
    public SceneObject? m_objBan;
    public Label? m_lbBanLevel;
    public Label? m_lbBanApplyDesc;
    public SceneObject? m_objSeized;

    /// <summary>The whole ship, in the room that the screen has while nobody is selected.</summary>
    public ZVCUICharacterView? m_Moored;

    public static Sprite? GetSpriteMoveType(ZVMUnitTempletBase? kind) =>
        kind is null ? null : ZVCUIShipSelectListSlot.GetSpriteMoveType(kind.m_ZVM_UNIT_STYLE_TYPE);

    public void Init(Action onShipClicked) => ZVCUtil.SetBindFunction(m_cbtnShip, onShipClicked);

    public ZVMUnitData? GetUnitData() => m_ShipUnitData;

    public void Open(ZVMUnitData? shipUnitData, bool bEnableShowBan)
    {
        Object.Show();
        SetShipSlotData(shipUnitData, bEnableShowBan);
    }

    public void Close()
    {
        m_Moored?.CleanUp();
        Object.Hide();
    }

    public void SetShipSlotData(ZVMUnitData? shipUnitData, bool bEnableShowBan)
    {
        var kind = ZVMUnitManager.GetUnitTempletBase(shipUnitData?.m_UnitID ?? 0);
        m_ShipUnitData = shipUnitData;
        // A ship whose template is not found is drawn as an empty place, though GetUnitData still
        // returns it.
        ShowKind(kind, kind is null ? null : shipUnitData);
        BanMark.Show(BanMark.Of(kind, bEnableShowBan, showsBoosts: false), m_objBan, m_lbBanLevel);
        // Reads the mark's state after BanMark.Show has had its turn, so the order matters; the
        // penalty text is written only beside a visible mark.
        if (kind is not null && m_objBan is { ActiveSelf: true })
        {
            var loss = ZVMUnitStatManager.GetNerfPercentByShipBanLevel((byte)ZVCBanManager.GetUnitBanLevelByUTB(kind));
            m_lbBanApplyDesc?.Text = ZVCStringTable.GetString("SI_DP_GAUNTLET_BAN_DEBUFF_SHIP", loss);
        }
    }

    public void SetSelectEffect(bool value) => m_objEmptySelected?.SetActive(value);

    public void ShowMoored(bool isShown) => m_Moored?.Object.SetActive(isShown);

    /// <summary>For the ship's view, in which the side panel tells the rest.</summary>
    public void Enable(bool bInfoActive)
    {
        // The full summary goes to the remainder set in the layout, and the small one takes over
        // only if bInfoActive is set.
        Fade(m_cgShipInfo, m_fFadedInfo);
        Fade(m_cgShipInfoSmall, bInfoActive ? 1 : 0);
    }

    public void Disable()
    {
        Fade(m_cgShipInfo, 1);
        Fade(m_cgShipInfoSmall, 0);
    }

    static void Fade(OpacityGroup? group, float alpha)
    {
        // An earlier fade is stopped first, or two tweens would pull the same opacity to different
        // ends.
        Tweens.Stop(group);
        group?.TweenAlpha(alpha, FadeSeconds).Eased(Ease.OutCubic);
    }

    void ShowKind(ZVMUnitTempletBase? kind, ZVMUnitData? ship)
    {
        var face = ship is null ? null : GetorLoadUnitSprite(eUnitResourceType.FACE_CARD, ship);
        ZVCUtil.SetImageSprite(m_imgShip, face, bDisableIfSpriteNull: true);
        ZVCUtil.SetImageSprite(m_imgMoveType, GetSpriteMoveType(kind), bDisableIfSpriteNull: true);
        m_objEmpty?.SetActive(ship is null);
        m_objSeized?.SetActive(ship is { isSeized: true });
        m_UIShipInfo.Object.SetActive(ship is not null);
        m_UIShipInfo.SetShipData(ship, kind, ZVMDeckIndex.None, ship is not null);
        m_UIShipInfo_Small?.SetShipData(ship, kind, ZVMDeckIndex.None, ship is not null);
        // Clears the full view along with the ship. Otherwise the illustration is set only if
        // there is none or it shows another character, so a redraw of the same ship doesn't set it
        // again.
        if (ship is null)
        {
            m_Moored?.CleanUp();
        }
        else if (m_Moored is { } view && (!view.HasCharacterIllust() || view.IsDiffrentCharacter(ship)))
        {
            view.SetCharacterIllust(ship);
        }
    }
}
