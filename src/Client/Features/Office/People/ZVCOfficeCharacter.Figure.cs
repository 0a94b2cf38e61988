/*
 * Joins the character to its drawn figure: it sets animations, reads bones and lengths, shows
 * emotions and measures the space that he takes up. While m_SDIllust is null, calls that need it
 * do nothing or return 0, false or a zero vector, but an animation counts as finished, so that
 * nobody waits for it. GetWorldRect measures through MeasureWorldRect and stores the result.
 */
using System.Numerics;

namespace Veltrane.Client;

// The figure itself. Without one all of this does nothing.
public partial class ZVCOfficeCharacter
{
    ZVCASUIUnitIllust? m_SDIllust;
    /// <summary>
    /// While this is true, GetWorldRect returns the stored rectangle without measuring, even if the
    /// figure has moved since.
    /// </summary>
    bool m_bRectWorldValid;
    Rect m_rectWorld;

    public Animator? Animator => m_animator;

    public SceneObject? SDParent => m_trSDParent;

    public SceneObject Transform => Object;

    public ZVCASUIUnitIllust? GetSpineIllust() => m_SDIllust;

    public void SetSpineIllust(ZVCASUIUnitIllust? illust, bool bSetParent)
    {
        // Null is ignored, so a figure set earlier stays.
        if (illust is not null)
        {
            m_SDIllust = illust;
            if (bSetParent)
            {
                illust.SetParent(m_trSDParent, worldPositionStays: false);
            }
        }
    }

    public virtual void PlaySpineAnimation(string name, bool loop, float timeScale)
    {
        m_SDIllust?.SetAnimation(name, loop, bReturnDefault: false);
        SetPace(timeScale);
    }

    public virtual void PlaySpineAnimation(ZVCASUIUnitIllust.eAnimation eAnim, bool loop, float timeScale, bool bDefaultAnim)
    {
        // A default animation is set without regard to the loop argument.
        if (bDefaultAnim)
        {
            m_SDIllust?.SetDefaultAnimation(eAnim);
        }
        else
        {
            m_SDIllust?.SetAnimation(eAnim, loop, bReturnDefault: false);
        }

        SetPace(timeScale);
    }

    public virtual bool IsSpineAnimationFinished(ZVCASUIUnitIllust.eAnimation eAnim) =>
        IsSpineAnimationFinished(ZVCASUIUnitIllust.GetAnimationName(eAnim));

    /// <summary>
    /// True as well where another animation is current, as the named one is then no longer playing.
    /// Otherwise the time decides: with a length of 1.2 seconds it is false at 1.1 and true from
    /// 1.2 on.
    /// </summary>
    public virtual bool IsSpineAnimationFinished(string name) =>
        m_SDIllust is not { } illust
        || illust.GetCurrentAnimationName() != name
        || illust.GetAnimationTime(name) <= illust.GetCurrentAnimationTime();

    public virtual Vector3 GetBonePosition(string name) => m_SDIllust?.GetBoneWorldPosition(name) ?? Vector3.Zero;

    public virtual bool CanPlaySpineAnimation(string name) => m_SDIllust?.HasAnimation(name) ?? false;

    public virtual bool CanPlaySpineAnimation(ZVCASUIUnitIllust.eAnimation eAnim) => m_SDIllust?.HasAnimation(eAnim) ?? false;

    /// <summary>Seconds.</summary>
    public float GetAnimTime(string animName) => m_SDIllust?.GetAnimationTime(animName) ?? 0;

    public float GetAnimTime(ZVCASUIUnitIllust.eAnimation anim) => m_SDIllust?.GetAnimationTime(anim) ?? 0;

    public void PlayEmotion(ZVCUIComCharacterEmotion.Type type, float speed) => m_comEmotion?.Play(type, speed);

    public virtual void PlayEmotion(string animName, float speed) => m_comEmotion?.Play(animName, speed);

    /// <summary>All that is shown of him, with what hangs over his head.</summary>
    public Rect GetWorldRect()
    {
        if (!m_bRectWorldValid)
        {
            m_bRectWorldValid = true;
            m_rectWorld = MeasureWorldRect();
        }

        return m_rectWorld;
    }

    /// <param name="bRandomize">Up to a quarter of a cell beside the middle.</param>
    public Vector3 GetLocalPos(OfficeFloorPosition cell, bool bRandomize)
    {
        var middle = m_OfficeBuilding.m_Floor.GetLocalPos(cell);
        // Each axis draws its own offset: with tiles of 100 the place lies up to 25 to either side
        // in x and in y.
        return bRandomize ? middle + (new Vector3(Aside(), Aside(), 0) * m_OfficeBuilding.TileSize) : middle;

        static float Aside() => ZVMRandom.Range(-0.25f, 0.25f);
    }

    void SetPace(float timeScale)
    {
        m_SDIllust?.SetTimeScale(timeScale);
        // Another animation can change the outline, so the figure's rectangle has to be measured
        // again.
        m_SDIllust?.InvalidateWorldRect();
    }

    Rect MeasureWorldRect()
    {
        var (width, height) = (141, 315);
        // The figure's own rectangle comes first, then that of the touch target, and last a fixed
        // size at the character's position.
        var figure =
            m_SDIllust?.GetWorldRect()
            ?? m_gpTouchTarget?.Object.GetWorldRect()
            ?? new Rect(Object.Position.X, Object.Position.Y, width, height);
        // An active loyalty badge goes before the friend's name; only one of them widens the
        // rectangle.
        if (m_comLoyalty is { Object: { IsActive: true } heart })
        {
            // Only the height counts here, and the heart's width is left out. With the feet at 10
            // and the top of the heart at 360 the height becomes 350; a heart below the figure's
            // top changes nothing.
            return Around(figure, figure with { Size = figure.Size with { Y = heart.GetWorldRect().Top - figure.Bottom } });
        }

        return m_comFriendInfo is { Object: { IsActive: true } name } ? Around(figure, name.GetWorldRect()) : figure;
    }

    /// <summary>The figure's rectangle, widened by the badge. Its lower edge stays at the feet.</summary>
    static Rect Around(Rect figure, Rect badge)
    {
        // A figure from 0 to 100 across and 0 to 300 up, with a badge from -20 to 120 and its top
        // at 340, gives left -20, bottom 0, width 140 and height 340.
        var (left, right) = (Math.Min(figure.Left, badge.Left), Math.Max(figure.Right, badge.Right));
        return new(left, figure.Bottom, right - left, Math.Max(figure.Top, badge.Top) - figure.Bottom);
    }
}
