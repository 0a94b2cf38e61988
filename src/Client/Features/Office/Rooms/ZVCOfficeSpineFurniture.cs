/*
 * Plays skeleton animations on a piece of furniture, with one set of skeletons for the ordinary
 * view and one for the turned view. Init fills both sets and starts the BASE loop, so it has to
 * run before anything is played. GetCurrentSpineSet picks the set that playing, queries and bone
 * lookups work on. A touch plays once and BASE is queued behind it, while CleanupAnimEvent puts
 * both sets back to BASE. Skeletons that lack an animation of the given name are passed over.
 */
using System.Numerics;

namespace Veltrane.Client;

/// <summary>A piece that moves by itself, and does something more when it is touched.</summary>
public class ZVCOfficeSpineFurniture : ZVCOfficeFuniture
{
    const string ANIM_BASE = "BASE";
    const string ANIM_TOUCH = "TOUCH";

    public SceneObject? m_rtTouchArea;
    public List<SkeletonGraphic> m_aSpineFurniture = [];

    /// <summary>The skeletons that are shown while the piece is turned.</summary>
    public List<SkeletonGraphic> m_aSpineInvert = [];

    /// <summary>
    /// Includes the hidden set too, so a tint or fade is already right when the piece is turned.
    /// </summary>
    protected override IEnumerable<Drawable> Drawn => base.Drawn.Concat(m_aSpineFurniture).Concat(m_aSpineInvert);

    /// <summary>
    /// A turned piece without skeletons of its own goes on using the ordinary ones.
    /// </summary>
    bool bUseInvert => GetInvert() && m_aSpineInvert.Count > 0;

    List<SkeletonGraphic> GetCurrentSpineSet => bUseInvert ? m_aSpineInvert : m_aSpineFurniture;

    public override void Init()
    {
        base.Init();
        Collect(m_aSpineFurniture, m_rtFuniture);
        Collect(m_aSpineInvert, m_rtInverse);

        static void Collect(List<SkeletonGraphic> set, SceneObject? art)
        {
            // A list that is already filled is kept. Inactive objects are searched as well,
            // because only one of the two views may be active.
            if (set.Count == 0 && art is not null)
            {
                set.AddRange(art.GetComponentsBelow<SkeletonGraphic>(withInactive: true));
            }

            set.ForEach(static graphic => graphic.CatchesHits = true);
            SetAnimation(set, ANIM_BASE, loop: true, timeScale: 1);
        }
    }

    public override void SetInvert(bool bInvert, bool bEditMode = false)
    {
        base.SetInvert(bInvert, bEditMode);
        // The base call turns the footprint, so the touch area is set upright only afterwards.
        m_rtTouchArea?.Rotation = Quaternion.Identity;
    }

    /// <summary>The layout says how large the piece is: its figure may shine far beyond.</summary>
    public override Rect GetFurnitureRect() =>
        m_rtTouchArea is { } area ? base.GetFurnitureRect().Union(area.GetWorldRect()) : base.GetFurnitureRect();

    public override SceneObject? MakeHighlightRect() => m_rtTouchArea ?? base.MakeHighlightRect();

    public override void OnTouchReact()
    {
        base.OnTouchReact();
        List<string> touches = HasAnimation(m_aSpineFurniture, ANIM_TOUCH) ? [ANIM_TOUCH] : [];
        // Counting stops at the first gap: with TOUCH, TOUCH1, TOUCH2 and TOUCH4 the draw is among
        // the first three.
        for (var number = 1; HasAnimation(m_aSpineFurniture, ANIM_TOUCH + number); number++)
        {
            touches.Add(ANIM_TOUCH + number);
        }

        if (touches.Count > 0)
        {
            SetAnimation(GetCurrentSpineSet, touches[RandomGenerator.ArrayIndex(touches.Count)], loop: false, timeScale: 1);
            GetCurrentSpineSet.ForEach(static graphic => AddAnimation(graphic, ANIM_BASE, loop: true));
        }
    }

    public override void CleanupAnimEvent()
    {
        base.CleanupAnimEvent();
        // Both sets are reset, whichever is shown, so neither is left in an event's animation when
        // the piece turns.
        SetAnimation(m_aSpineFurniture, ANIM_BASE, loop: true, timeScale: 1);
        SetAnimation(m_aSpineInvert, ANIM_BASE, loop: true, timeScale: 1);
    }

    public override void PlaySpineAnimation(string name, bool loop, float timeScale) =>
        SetAnimation(GetCurrentSpineSet, name, loop, timeScale);

    /// <summary>
    /// Plays nothing: furniture takes animations by name only, though the queries below do
    /// translate the enum.
    /// </summary>
    public override void PlaySpineAnimation(ZVCASUIUnitIllust.eAnimation eAnim, bool loop, float timeScale, bool bDefaultAnim) =>
        Log.Error("가구에는 ANIMATION_NAME_SPINE만 써 주세요");

    /// <summary>Loops once what plays now is over.</summary>
    protected void QueueSpineAnimation(string name) => GetCurrentSpineSet.ForEach(graphic => AddAnimation(graphic, name, loop: true));

    public override bool IsSpineAnimationFinished(ZVCASUIUnitIllust.eAnimation eAnim) =>
        IsSpineAnimationFinished(ZVCASUIUnitIllust.GetAnimationName(eAnim));

    /// <summary>
    /// Looks at what track 0 plays now. A name that is not current counts as finished, a looping
    /// one does not while it is current, and one skeleton still playing it is enough for false.
    /// </summary>
    public override bool IsSpineAnimationFinished(string name) =>
        !GetCurrentSpineSet.Exists(graphic =>
            graphic.State?.GetCurrent(0) is { } entry && entry.Animation.Name == name && (entry.Loop || !entry.HasEnded)
        );

    public override bool CanPlaySpineAnimation(string name) => HasAnimation(GetCurrentSpineSet, name);

    public override bool CanPlaySpineAnimation(ZVCASUIUnitIllust.eAnimation eAnim) =>
        CanPlaySpineAnimation(ZVCASUIUnitIllust.GetAnimationName(eAnim));

    public override Vector3 GetBonePosition(string name)
    {
        foreach (var graphic in GetCurrentSpineSet)
        {
            if (graphic.Skeleton?.FindBone(name) is { } bone)
            {
                // The first skeleton with such a bone decides. Its position is in skeleton units,
                // so it is scaled before it goes to world space.
                return graphic.Object.ToWorld(new Vector3(bone.Position, 0) * graphic.UnitScale);
            }
        }

        Log.Error($"Bone {name} not found!");
        return Vector3.Zero;
    }

    static bool HasAnimation(List<SkeletonGraphic> set, string name) => set.Exists(graphic => HasAnimation(graphic, name));

    static bool HasAnimation(SkeletonGraphic graphic, string name) => graphic.Data?.FindAnimation(name) is not null;

    static void SetAnimation(List<SkeletonGraphic> set, string name, bool loop, float timeScale)
    {
        // Skeletons without the animation keep what they were playing.
        foreach (var graphic in set.Where(graphic => HasAnimation(graphic, name)))
        {
            // Whatever the old animation moved and the new one has no keys for would otherwise
            // stay as it was.
            graphic.Skeleton?.SetToSetupPose();
            graphic.State?.SetAnimation(0, name, loop)?.TimeScale = timeScale;
        }
    }

    static void AddAnimation(SkeletonGraphic graphic, string name, bool loop)
    {
        if (HasAnimation(graphic, name))
        {
            graphic.State?.AddAnimation(0, name, loop, delay: 0);
        }
    }
}
