using System.Numerics;

namespace Veltrane.Client;

/// <summary>Darkens the screen but for a hole around something, which it follows.</summary>
public sealed class ZVCUIComRectScreen : Component
{
    Func<Rect>? findHole;

    public Image m_imgCenter = null!;
    public PointerTriggers m_etCenter = null!;
    public Image m_rtLeft = null!;
    public Image m_rtRight = null!;
    public Image m_rtTop = null!;
    public Image m_rtBottom = null!;

    /// <summary>Room around the target, on each side.</summary>
    public float m_offsetCenter = 12;

    [Flags]
    public enum ScreenExpand
    {
        None = 0,
        Left = 1,
        Right = 2,
        Up = 4,
        Down = 8,
    }

    /// <summary>In this object's own space.</summary>
    public Rect Hole { get; private set; }

    /// <summary>Where an object of any canvas or of the world is seen, in this object's own space.</summary>
    public Rect AreaOf(SceneObject target)
    {
        Span<Vector3> corners = stackalloc Vector3[4];
        target.GetWorldCorners(corners);
        return AreaOf(corners[0], corners[2], CameraOf(target));
    }

    /// <param name="target">Null: no hole.</param>
    public void SetScreen(SceneObject? target) => Follow(target is null ? null : () => target.IsActive ? Widened(AreaOf(target)) : Hole);

    /// <param name="expandFlag">The sides on which the hole reaches the edge of the screen.</param>
    public void SetScreen(Drawable target, ScreenExpand expandFlag) =>
        Follow(() =>
        {
            var (all, bounds) = (Object.Rect, target.WorldBounds);
            var hole = target.IsDestroyed ? Hole : Widened(AreaOf(bounds.Min, bounds.Max, ZVCCamera.GetCamera()));
            return Between(
                new Vector2(Edge(ScreenExpand.Left).Min.X, Edge(ScreenExpand.Down).Min.Y),
                new Vector2(Edge(ScreenExpand.Right).Max.X, Edge(ScreenExpand.Up).Max.Y)
            );

            Rect Edge(ScreenExpand side) => expandFlag.HasFlag(side) ? all : hole;
        });

    /// <summary>What lies in the hole gets no presses any more.</summary>
    public void SetTouchSteal(Action<PointerEventData>? onTouch)
    {
        m_imgCenter.CatchesHits = true;
        if (onTouch is not null)
        {
            m_etCenter.Clear();
            m_etCenter.Add(PointerEventKind.PointerDown, onTouch);
        }
    }

    public void ResetTouchSteal()
    {
        m_imgCenter.CatchesHits = false;
        m_etCenter.Clear();
    }

    public void CleanUp()
    {
        findHole = null;
        ResetTouchSteal();
    }

    public void SetAlpha(float a) => m_rtLeft.Color = m_rtRight.Color = m_rtTop.Color = m_rtBottom.Color = m_rtLeft.Color.WithAlpha(a);

    protected override void OnLateFrame() => RepositionRectByCenter();

    static Camera? CameraOf(SceneObject target) =>
        target.Parent is { } parent ? target.GetComponent<Canvas>()?.Camera ?? CameraOf(parent) : ZVCCamera.GetCamera();

    static Rect Between(Vector2 one, Vector2 other)
    {
        var (corner, size) = (Vector2.Min(one, other), Vector2.Abs(one - other));
        return new Rect(corner.X, corner.Y, size.X, size.Y);
    }

    static void Place(Image image, Rect area) => (image.Object.AnchoredPosition, image.Object.SizeDelta) = (area.Center, area.Size);

    void Follow(Func<Rect>? hole)
    {
        findHole = hole;
        m_imgCenter.Object.SetActive(hole is not null);
        RepositionRectByCenter();
    }

    Rect Widened(Rect area) => Between(area.Min - new Vector2(m_offsetCenter), area.Max + new Vector2(m_offsetCenter));

    Rect AreaOf(Vector3 one, Vector3 other, Camera? seenBy)
    {
        return Between(Here(one), Here(other));

        Vector2 Here(Vector3 point)
        {
            ScreenPoints.TryToLocal(Object, (seenBy?.WorldToScreen(point) ?? point).AsVector2(), CameraOf(Object), out var local);
            return local;
        }
    }

    void RepositionRectByCenter()
    {
        var (all, wanted) = (Object.Rect, findHole?.Invoke() ?? default);
        var (low, high) = (Vector2.Clamp(wanted.Min, all.Min, all.Max), Vector2.Clamp(wanted.Max, all.Min, all.Max));
        Place(m_imgCenter, Hole = Between(low, high));
        Place(m_rtLeft, Between(all.Min, all.Max with { X = low.X }));
        Place(m_rtRight, Between(all.Min with { X = high.X }, all.Max));
        Place(m_rtTop, Between(low with { Y = all.Max.Y }, high));
        Place(m_rtBottom, Between(low, high with { Y = all.Min.Y }));
    }
}
