/*
 * Carries out the rows of a scene as they fall due and owns the effects that they create. Update
 * calls Fire once for each due row, and Fire either changes the speed, position or finish state
 * that Update and IsFinished read, or passes the row to Animate, Mirror or Spawn. Spawned effects
 * stay in m_lstEffect until RemoveExpiredEffect finds them expired or Close calls RemoveEffect.
 */
using System.Numerics;

namespace Veltrane.Client;

public sealed partial class ZVCAnimationInstance
{
    /// <summary>Speed of a move that covers no distance: it is over at once.</summary>
    const float InstantSpeed = 100;

    readonly List<EffectData> m_lstEffect = [];

    /// <summary>
    /// Clearing the list makes a repeated call harmless, since no effect is destroyed twice.
    /// </summary>
    public void RemoveEffect()
    {
        m_lstEffect.ForEach(static effect => effect.m_objEffect.Destroy());
        m_lstEffect.Clear();
    }

    /// <summary>A chance of 0 stands for always.</summary>
    static bool Happens(float chance) => chance == 0 || Random.Shared.NextSingle() <= chance;

    void Fire(ZVCAnimationEventTemplet row)
    {
        switch (row.m_AniEventType)
        {
            case AnimationEventType.FINISH_EVENT:
                m_bForceFinished = true;
                break;
            case AnimationEventType.ANIMATION_SPINE or AnimationEventType.ANIMATION_NAME_SPINE or AnimationEventType.ANIMATION_ANIMATOR:
                // HasLastAnimationEnded reads this row: unless it loops, the scene waits for its
                // movement to end.
                m_LastAnimationTemplet = row;
                Animate(row);
                break;
            case AnimationEventType.EFFECT_SPAWN or AnimationEventType.EFFECT_SPAWN_FOLLOW:
                Spawn(row, follows: row.m_AniEventType == AnimationEventType.EFFECT_SPAWN_FOLLOW);
                break;
            case AnimationEventType.SET_MOVE_SPEED:
                // Already a share of the way per second: 0.25 takes four seconds from start to
                // end.
                m_fSpeed = row.m_FloatValue;
                break;
            case AnimationEventType.SET_ABSOLUTE_MOVE_SPEED:
                // Turns units per second into a share of the way: 2 over a distance of 4 gives
                // 0.5, so two seconds. Equal points are caught first, because their distance of 0
                // would be the divisor.
                m_fSpeed = startPos == endPos ? InstantSpeed : row.m_FloatValue / Vector3.Distance(startPos, endPos);
                break;
            case AnimationEventType.SET_POSITION:
                // Update still adds this frame's step afterwards: 0.5 at speed 0.25 and a frame of
                // 0.1 seconds gives 0.525.
                m_NormalizedPos = row.m_FloatValue;
                break;
            // A failed chance matches no other case, and Update has already marked the row as
            // activated, so the chance is drawn only once.
            case AnimationEventType.PLAY_SOUND when Happens(row.m_FloatValue):
                ZVCSoundManager.PlaySound(row.m_StrValue, 1, 0, 0);
                break;
            case AnimationEventType.PLAY_EMOTION when Happens(row.m_FloatValue2):
                actor?.PlayEmotion(row.m_StrValue, row.m_FloatValue);
                break;
            case AnimationEventType.INVERT_MODEL_X or AnimationEventType.INVERT_MODEL_X_BY_DIRECTION or AnimationEventType.FLIP_MODEL_X:
                Mirror(row);
                break;
            case AnimationEventType.OFFICE_CHAR_SHADOW:
                actor?.SetShadow(row.m_BoolValue);
                break;
        }
    }

    void Animate(ZVCAnimationEventTemplet row)
    {
        var (name, loops, speed) = (row.m_StrValue, row.m_BoolValue, row.m_FloatValue);
        if (row.m_AniEventType == AnimationEventType.ANIMATION_SPINE)
        {
            actor?.PlaySpineAnimation(
                ZVCAnimationEventManager.GetAnimationType(name),
                loops,
                speed,
                bDefaultAnim: loops && row.m_StartTime == 0
            );
        }
        else if (row.m_AniEventType == AnimationEventType.ANIMATION_NAME_SPINE)
        {
            actor?.PlaySpineAnimation(name, loops, speed);
        }
        else if (actor?.Animator is { } animator)
        {
            animator.Play(name);
            // A speed of 0 leaves the animator's speed as it is.
            animator.Speed = speed == 0 ? animator.Speed : speed;
        }
    }

    void Mirror(ZVCAnimationEventTemplet row)
    {
        if (actor?.Transform is not { } model)
        {
            return;
        }

        // The way is given in the parent's coordinates, and a mirrored parent would turn left into
        // right, so the ends are compared in the world. Equal X counts as going right.
        var goesRight = (model.Parent?.ToWorld(endPos) ?? endPos).X >= (model.Parent?.ToWorld(startPos) ?? startPos).X;
        // By direction, a way to the right with the flag false gives true, hence a negative X;
        // setting the flag reverses both directions.
        var isMirrored = row.m_AniEventType == AnimationEventType.INVERT_MODEL_X ? row.m_BoolValue : goesRight ^ row.m_BoolValue;
        var x = model.LocalScale.X;
        x =
            row.m_AniEventType == AnimationEventType.FLIP_MODEL_X ? -x
            : isMirrored ? -1
            : Math.Abs(x);
        model.LocalScale = model.LocalScale with { X = x };
    }

    /// <summary>The text is "BUNDLE@ASSET" or "BUNDLE@ASSET@BONE"; the numbers are the scale and the seconds that it lasts, 0 for none.</summary>
    void Spawn(ZVCAnimationEventTemplet row, bool follows)
    {
        // Text without an '@' creates nothing. "A@B" leaves bone empty, while "A@B@C" puts "C"
        // into it.
        if (
            actor is null
            || row.m_StrValue.Split('@') is not [var bundle, var asset, .. var bone]
            || ZVCResourceUtility.GetOrLoadAssetResource<Layout>(bundle, asset) is not { } layout
        )
        {
            return;
        }

        var effect = layout.Create(follows ? actor.SDParent : effectParentTr);
        // An effect that follows and names no bone keeps the position it has from its layout under
        // the parent.
        if (bone.Length > 0 || !follows)
        {
            effect.Position = bone.Length > 0 ? actor.GetBonePosition(bone[0]) : actor.Transform.Position;
        }

        if (row.m_FloatValue != 0)
        {
            effect.LocalScale = new Vector3(row.m_FloatValue);
        }

        // Without a duration the end is the latest possible date, so the effect stays until
        // RemoveEffect.
        var end = row.m_FloatValue2 > 0 ? ZVCSynchronizedTime.GetServerUTCTime(row.m_FloatValue2) : DateTime.MaxValue;
        m_lstEffect.Add(new EffectData(end, effect));
    }

    /// <summary>Removes one expired effect; called in each update.</summary>
    void RemoveExpiredEffect()
    {
        // If several have expired, the rest go in later updates. Update no longer gets here once
        // the scene is finished, so Close has to remove what remains.
        if (m_lstEffect.Find(static effect => ZVCSynchronizedTime.IsFinished(effect.m_fEffectEndTime)) is { } expired)
        {
            expired.m_objEffect.Destroy();
            m_lstEffect.Remove(expired);
        }
    }

    sealed record EffectData(DateTime m_fEffectEndTime, SceneObject m_objEffect);
}
