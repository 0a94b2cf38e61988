/*
 * Moves the pictures and the menu whenever the selection changes. SetObject compares the wanted
 * picture with the one in pictured and, if they differ, sends the person and the ship away. When
 * each has left, SetIllust or SetShipIllust reads the selection again and either brings in the new
 * picture or cleans its view, so a change made during the motion ends with the latest choice. The
 * steps stop older tweens on their root before they start new ones.
 */
using System.Numerics;

namespace Veltrane.Client;

// The old picture leaves before the new one comes: people slide, ships grow. At rest the three parts stand at x 0.
public sealed partial class ZVCDeckViewSideUnitIllust
{
    const float Away = 900;
    const float ChangeSeconds = 0.3f;
    const float SubMenuSeconds = 0.6f;
    const float SHIP_SMALL_SCALE = 0.7f;

    /// <summary>What the pictures show, or are about to.</summary>
    (int UnitID, int SkinID) pictured;

    public SceneObject m_rtSubMenu = null!;
    public OpacityGroup m_CharacterRoot = null!;
    public ZVCUICharacterView m_CharacterView = null!;
    public OpacityGroup m_ShipRoot = null!;
    public ZVCUICharacterView m_ShipView = null!;
    public Animator? m_BGAnimator;

    bool ShowsShip => IsMatchedSideIllustToUnitType(ZVM_UNIT_TYPE.NUT_SHIP);

    /// <summary>
    /// Operators count as persons too: it is anything with a template that is not a ship.
    /// </summary>
    bool ShowsPerson => hasUnitData() && !ShowsShip && !m_bShipOnlyMode;

    /// <summary>Mirrored, so that the ship faces its crew.</summary>
    static Vector3 ShipScale(float size) => new(-size, size, 1);

    /// <summary>
    /// Fading runs on the root and moving or scaling on its Object, so both have to be stopped.
    /// </summary>
    static void Stop(OpacityGroup root)
    {
        Tweens.Stop(root);
        Tweens.Stop(root.Object);
    }

    void ClearPictures()
    {
        Stop(m_CharacterRoot);
        Stop(m_ShipRoot);
        m_CharacterView.CleanUp();
        m_ShipView.CleanUp();
        pictured = default;
    }

    string EmptyState => m_bShowLoadingAnimWhenEmpty ? "BASE" : "CLOSE";

    void SetObject()
    {
        SetSubMenuPosition(bIn: hasUnitData() && !m_bShipOnlyMode, bAnimate: true);
        // Stays at zero ids when nothing may be seen, as for a person in ship-only mode. Either
        // flag implies a template, and an operator has no unit data, so its skin is 0.
        var wanted = ShowsPerson || ShowsShip ? (m_UnitTempletBase!.m_UnitID, m_UnitData?.m_SkinID ?? 0) : default;
        if (wanted == pictured)
        {
            // A squad that begins empty says so, too.
            if (!hasUnitData())
            {
                PlayLoadingAnim(EmptyState);
            }

            return;
        }

        // Has to be asked before the pictures are sent away: an empty view is filled at once, and
        // would then seem to have had a picture all along.
        var hadOne = (ShowsShip ? m_ShipView : m_CharacterView).HasCharacterIllust();
        // Set before the sending, because SetIllust takes the skin from it and may run
        // immediately.
        pictured = wanted;
        SendCharacterAway();
        SendShipAway();
        m_BGAnimator?.SetBool("UnitSelected", ShowsPerson);
        PlayLoadingAnim(
            !hasUnitData() ? EmptyState
            : hadOne ? "CHANGE"
            : "CLOSE"
        );
    }

    void SendCharacterAway()
    {
        Stop(m_CharacterRoot);
        if (!m_CharacterView.HasCharacterIllust())
        {
            // With nothing to slide out, the new picture comes without a wait.
            SetIllust();
            return;
        }

        // The time shrinks with the way left, which keeps the pace even: from x 0 it takes 0.3
        // seconds, from x 450 only 0.15.
        var seconds = (Away - m_CharacterRoot.Object.AnchoredPosition.X) * ChangeSeconds / Away;
        m_CharacterRoot.TweenAlpha(0, seconds).Eased(Ease.OutCubic);
        m_CharacterRoot.Object.TweenAnchoredX(Away, seconds).Eased(Ease.OutCubic).Then(SetIllust);
    }

    void SendShipAway()
    {
        Stop(m_ShipRoot);
        if (!m_ShipView.HasCharacterIllust())
        {
            SetShipIllust();
            return;
        }

        m_ShipRoot.TweenAlpha(0, ChangeSeconds).Eased(Ease.OutCubic);
        m_ShipRoot.Object.TweenScale(ShipScale(SHIP_SMALL_SCALE), ChangeSeconds).Eased(Ease.OutCubic).Then(SetShipIllust);
    }

    void SetIllust()
    {
        Stop(m_CharacterRoot);
        // Asked again here, because the selection may have changed to a ship or to nobody during
        // the slide.
        if (!ShowsPerson)
        {
            m_CharacterView.CleanUp();
            return;
        }

        m_CharacterView.SetCharacterIllust(m_UnitTempletBase, pictured.SkinID);
        m_CharacterRoot.Object.AnchoredPosition = m_CharacterRoot.Object.AnchoredPosition with { X = Away };
        m_CharacterRoot.Object.TweenAnchoredX(0, ChangeSeconds).Eased(Ease.OutCubic);
        FadeIn(m_CharacterRoot);
    }

    void SetShipIllust()
    {
        Stop(m_ShipRoot);
        if (!ShowsShip)
        {
            m_ShipView.CleanUp();
            return;
        }

        m_ShipView.SetCharacterIllust(m_UnitData);
        // Starts small whatever scale the last motion stopped at, then grows to full size.
        m_ShipRoot.Object.LocalScale = ShipScale(SHIP_SMALL_SCALE);
        m_ShipRoot.Object.TweenScale(ShipScale(1), ChangeSeconds).Eased(Ease.OutCubic);
        FadeIn(m_ShipRoot);
    }

    static void FadeIn(OpacityGroup root)
    {
        root.Alpha = 0;
        root.TweenAlpha(1, ChangeSeconds).Eased(Ease.OutCubic);
    }

    void SetSubMenuPosition(bool bIn, bool bAnimate)
    {
        // A slide in the other direction may still be running and would pull against the new one.
        Tweens.Stop(m_rtSubMenu);
        if (bIn)
        {
            m_rtSubMenu.Show();
            m_rtSubMenu.TweenAnchoredX(0, SubMenuSeconds).Eased(Ease.OutCubic);
        }
        else if (bAnimate)
        {
            // Hidden only after the slide, so that the menu can be seen leaving.
            m_rtSubMenu.TweenAnchoredX(Away, SubMenuSeconds).Eased(Ease.OutCubic).Then(m_rtSubMenu.Hide);
        }
        else
        {
            m_rtSubMenu.AnchoredPosition = m_rtSubMenu.AnchoredPosition with { X = Away };
            m_rtSubMenu.Hide();
        }
    }
}
