namespace Veltrane.Client;

/// <summary>
/// A row of cards that is dragged sideways and comes to rest with one of them in the middle. The nearer to the middle, the larger a card.
/// </summary>
public sealed class SnapCarousel : Component
{
    public const float SnapSeconds = 0.6f;
    const float MIN_VELOCITY_TO_SNAP_TO_GRID = 170;
    const float SecondsBeforeSnap = 0.1f;
    const float NeighbourScale = 0.9f;

    readonly ZVMTrackingFloat m_ZVMTrackingFloat = new();
    IReadOnlyList<SceneObject> cards = [];
    int pads;
    bool wasDragging;

    /// <summary>Since the pointer went up; none while no snap is due.</summary>
    float? released;

    public ScrollView m_SREPList = null!;
    public float Pitch;
    public float HalfWidth;

    /// <summary>Cards beyond the neighbours of the middle one shrink on with their distance.</summary>
    public bool Recedes;

    public event Action? DragStarted;
    public event Action? CandidateChanged;

    /// <summary>The place nearest to the middle, from 0; -1 before the first frame.</summary>
    public int Candidate { get; private set; } = -1;

    /// <summary>How far the row has been moved from its first place.</summary>
    float Offset
    {
        get => -Content.AnchoredPosition.X;
        set => Content.AnchoredPosition = Content.AnchoredPosition with { X = -value };
    }

    SceneObject Content => m_SREPList.Content!;

    int Places => cards.Count - (2 * pads);

    float Travel => Pitch * Math.Max(0, Places - 1);

    /// <param name="row">Children of the content, in order.</param>
    /// <param name="padsAtEachEnd">So many only fill the view, and never come to the middle.</param>
    public void SetCards(IReadOnlyList<SceneObject> row, int padsAtEachEnd = 0)
    {
        (cards, pads, Candidate, released) = (row, padsAtEachEnd, -1, null);
        Content.SizeDelta = Content.SizeDelta with { X = Travel };
        m_SREPList.StopMovement();
        m_ZVMTrackingFloat.Init();
    }

    public void JumpTo(int place)
    {
        m_ZVMTrackingFloat.Init();
        Offset = Pitch * place;
        Arrange();
    }

    public void ScrollForCenter(int place)
    {
        m_SREPList.StopMovement();
        m_ZVMTrackingFloat.SetNowValue(Offset);
        m_ZVMTrackingFloat.SetTracking(Pitch * place, SnapSeconds, TRACKING_DATA_TYPE.TDT_SLOWER);
    }

    protected override void OnFrame()
    {
        // The wheel steps from card to card, where the owner wants that.
        m_SREPList.Sensitivity = 0;
        FollowDrag();
        if (m_ZVMTrackingFloat.IsTracking())
        {
            m_ZVMTrackingFloat.Update(Time.Delta);
            Offset = m_ZVMTrackingFloat.GetNowValue();
        }

        Arrange();
    }

    void FollowDrag()
    {
        if (m_SREPList.IsDragging != wasDragging)
        {
            wasDragging = m_SREPList.IsDragging;
            released = wasDragging ? null : 0;
            if (wasDragging)
            {
                m_ZVMTrackingFloat.Init();
                DragStarted?.Invoke();
            }
        }

        released += Time.Delta;
        if (released > SecondsBeforeSnap && Math.Abs(m_SREPList.Velocity.X) <= MIN_VELOCITY_TO_SNAP_TO_GRID)
        {
            released = null;
            ScrollForCenter(Math.Max(0, Candidate));
        }
    }

    void Arrange()
    {
        var nearest = Math.Min(Math.Max((int)MathF.Round(Offset / Pitch), 0), Places - 1);
        ArrangeSide(nearest + pads, 1);
        ArrangeSide(nearest + pads, -1);
        if (nearest != Candidate)
        {
            Candidate = nearest;
            foreach (var (_, card) in cards.Index().OrderByDescending(card => Math.Abs(card.Index - pads - nearest)))
            {
                card.MakeLast();
            }

            CandidateChanged?.Invoke();
        }
    }

    /// <summary>From the middle outward. Cards that shrink close up to their neighbour, or gaps would open between them.</summary>
    void ArrangeSide(int middle, int step)
    {
        var gap = Pitch - (HalfWidth * (1 + NeighbourScale));
        var (edge, isClosingUp) = (0f, false);
        for (var i = middle; i >= 0 && i < cards.Count; i += step)
        {
            var distance = ((Pitch * (i - pads)) - Offset) * step;
            var scale = ScaleAt(Math.Abs(distance));
            isClosingUp |= Recedes && distance > 2 * HalfWidth;
            var place = isClosingUp ? edge + gap + (HalfWidth * scale) : distance;
            edge = place + (HalfWidth * scale);
            cards[i].LocalScale = new(scale, scale, 1);
            cards[i].AnchoredPosition = new(Offset + (place * step) - (Travel / 2), 0);
        }
    }

    float ScaleAt(float distance) =>
        distance <= HalfWidth ? NeighbourScale + ((1 - NeighbourScale) * (HalfWidth - distance) / HalfWidth)
        : distance <= 2 * HalfWidth || !Recedes ? NeighbourScale
        : Math.Max(0, NeighbourScale - (0.79f * (distance - (2 * HalfWidth)) / distance));
}
