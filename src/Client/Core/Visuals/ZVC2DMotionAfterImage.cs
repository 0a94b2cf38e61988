/*
 * Takes a snapshot of the target at a fixed gap and lets each one fade, using frames from a static
 * stack that all trails draw on. The static Init fills that stack; the instance Init sets the
 * target and the largest number of snapshots, and SetEnable starts the trail. Update then does the
 * work of each step. Frames belong to one trail until Clear gives them back.
 */
namespace Veltrane.Client;

/// <summary>The trail of fading snapshots behind a figure that moves fast. All trails share their frames.</summary>
public sealed class ZVC2DMotionAfterImage
{
    const int PreparedFrames = 20;

    /// <summary>Seconds between two snapshots.</summary>
    const float m_fBlurGapTime = 0.1f;

    /// <summary>Alpha lost per second.</summary>
    const float m_fAlphaSpeed = 1.5f;

    static readonly Stack<MotionAfterImageSingleFrame> s_stkFrame = new();
    static Material? DrawMaterial;

    readonly List<MotionAfterImageSingleFrame> m_lstFrames = [];
    bool m_bEnable;
    /// <summary>
    /// Stays true after switching off, so that Update goes on fading what is left, and falls only
    /// in Clear.
    /// </summary>
    bool m_bOnProcess;
    float m_fBlurGapTimeNow = m_fBlurGapTime;
    Color m_fColor = Color.White;
    Drawable? m_rendererTarget;
    int maxImageCount;
    int currentFrameIndex;

    /// <summary>Called when a battle has loaded.</summary>
    public static void Init()
    {
        DrawMaterial ??= ZVCAssetResourceManager.OpenResource<Material>("AB_MATERIAL", "MAT_ZVC_AFTERIMAGE")?.GetAsset<Material>();
        // Frames that are still in the stack are enough reason not to make more.
        if (s_stkFrame.Count == 0)
        {
            for (var i = 0; i < PreparedFrames; i++)
            {
                s_stkFrame.Push(MakeFrame());
            }
        }
    }

    /// <summary>Called when a battle is over.</summary>
    public static void CleanUp()
    {
        while (s_stkFrame.TryPop(out var frame))
        {
            frame.Delete();
        }
    }

    public void Init(int MaxImageCount, Drawable? renderTarget)
    {
        Clear();
        (maxImageCount, m_rendererTarget) = (MaxImageCount, renderTarget);
    }

    /// <summary>Switched off, the snapshots that are there still fade.</summary>
    public void SetEnable(bool bEnable)
    {
        m_bEnable = bEnable;
        m_bOnProcess |= bEnable;
    }

    public void SetColor(Color color) => m_fColor = color;

    public void SetColor(float fR, float fG, float fB, float fA) => m_fColor = new Color(fR, fG, fB, fA);

    public void StopMotionImage() => Clear();

    public void Clear()
    {
        m_bEnable = m_bOnProcess = false;
        m_lstFrames.ForEach(ReturnFrame);
        m_lstFrames.Clear();
    }

    public void Update(float fDeltaTime)
    {
        if (!m_bOnProcess)
        {
            return;
        }

        // Switched off and with every snapshot faded, the trail gives its frames back and sleeps
        // until it is enabled again.
        if (!m_bEnable && !m_lstFrames.Exists(static frame => frame.IsAlive))
        {
            Clear();
            return;
        }

        m_fBlurGapTimeNow -= fDeltaTime;
        if (m_fBlurGapTimeNow < 0)
        {
            // The gap starts anew without carrying over the excess, so a step of 0.35 seconds
            // takes one snapshot and not three.
            m_fBlurGapTimeNow = m_fBlurGapTime;
            AddCapture();
        }

        foreach (var frame in m_lstFrames)
        {
            frame.Update(fDeltaTime, m_fAlphaSpeed);
        }
    }

    static MotionAfterImageSingleFrame MakeFrame() => new(DrawMaterial);

    /// <summary>Frames that came back after the battle's end went with their scene.</summary>
    static MotionAfterImageSingleFrame GetFrame()
    {
        while (s_stkFrame.TryPop(out var frame))
        {
            if (!frame.IsDestroyed)
            {
                return frame;
            }

            // The scene object is gone already, but the texture still has to be released.
            frame.Delete();
        }

        return MakeFrame();
    }

    static void ReturnFrame(MotionAfterImageSingleFrame frame)
    {
        // Hidden before it goes back, or a half-faded snapshot would stay visible with no trail to
        // fade it.
        frame.SetActive(false);
        s_stkFrame.Push(frame);
    }

    void AddCapture()
    {
        if (!m_bEnable || maxImageCount <= 0 || m_rendererTarget is not { IsDestroyed: false } target)
        {
            return;
        }

        if (m_lstFrames.Count < maxImageCount)
        {
            m_lstFrames.Add(GetFrame());
            m_lstFrames[^1].SetFrame(target, m_fColor);
        }
        else
        {
            // Once the list is full, frames are used again in turn: with three of them the index
            // runs 0, 1, 2, and 3 wraps to 0. The index outlives Clear, so the remainder also
            // keeps it in range for a shorter list.
            currentFrameIndex %= m_lstFrames.Count;
            m_lstFrames[currentFrameIndex++].SetFrame(target, m_fColor);
        }
    }
}
