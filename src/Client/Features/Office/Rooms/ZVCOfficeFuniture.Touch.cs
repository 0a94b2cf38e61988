namespace Veltrane.Client;

// Taps and drags are its owner's to answer.
public partial class ZVCOfficeFuniture : IBeginDrag, IDrag, IEndDrag, IPointerClick
{
    bool m_bDragged;
    int m_soundUID;

    public Action<PointerEventData>? dOnBeginDragFuniture { get; set; }
    public Action<PointerEventData>? dOnDragFuniture { get; set; }
    public Action<PointerEventData>? dOnEndDragFuniture { get; set; }

    /// <summary>Called with the interior's id and the piece's uid.</summary>
    public Action<int, long>? dOnClickFuniture { get; set; }

    public void OnBeginDrag(PointerEventData eventData)
    {
        m_bDragged = true;
        dOnBeginDragFuniture?.Invoke(eventData);
    }

    public void OnDrag(PointerEventData eventData) => dOnDragFuniture?.Invoke(eventData);

    public void OnEndDrag(PointerEventData eventData)
    {
        m_bDragged = false;
        dOnEndDragFuniture?.Invoke(eventData);
    }

    public virtual void OnPointerClick(PointerEventData eventData)
    {
        if (!m_bDragged)
        {
            InvokeTouchEvent();
        }
    }

    /// <summary>A tap without a pointer, as the tutorial makes it.</summary>
    public void InvokeTouchEvent() => dOnClickFuniture?.Invoke(m_id, UID);

    /// <summary>What the piece itself does when it is touched.</summary>
    public virtual void OnTouchReact()
    {
        Log.Info($"Futniture Touch : {Name}(id {m_id} / uid {UID})");
        if (Templet is { HasSound: true })
        {
            PlaySound();
        }
    }

    /// <summary>Plays the piece's sound. The last one ends, even if it has yet to begin.</summary>
    public void PlaySound()
    {
        if (m_soundUID != 0)
        {
            ZVCSoundManager.StopSound(m_soundUID);
        }

        CancelCalls();
        if (Templet?.SoundDelay > 0)
        {
            CallLater(PlayNow, Templet.SoundDelay);
        }
        else
        {
            PlayNow();
        }

        void PlayNow() => m_soundUID = Templet is { } templet ? ZVCSoundManager.PlaySound(templet.TouchSound, 1, 0, 0) : 0;
    }

    /// <summary>The object that a tutorial points at.</summary>
    public virtual SceneObject? MakeHighlightRect() => m_rtFuniture is { ActiveSelf: true } ? m_rtFuniture : m_rtInverse;
}
