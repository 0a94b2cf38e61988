namespace Veltrane.Client;

/// <summary>A sign over a character's head that shows for a moment and fades.</summary>
public sealed class ZVCUIComCharacterEmotion : Component
{
    Tween? fade;

    public SkeletonGraphic m_Graphic = null!;
    public OpacityGroup? m_CanvasGroup;
    public float m_fAnimFadeTime = 0.5f;
    public float m_fAnimPlayTime = 2.5f;

    public enum Type
    {
        NONE,
        Angry,
        Annoy,
        Exclamation,
        Flower,
        Gloomy,
        Heart,
        Imagine,
        Laugh,
        Music,
        Question,
        Star,
        Stress,
        Surprise,
        Sweat,
        Talk,
        Warm,
    }

    public void Init()
    {
        m_Graphic.Initialize();
        Object.Hide();
    }

    public void Play(Type type, float speed = 1) => Play(type == Type.NONE ? "" : "EMO_" + type.ToString().ToUpperInvariant(), speed);

    /// <param name="animName">"NONE", "STOP" or nothing ends the sign that is shown.</param>
    public void Play(string? animName, float speed = 1)
    {
        Stop();
        if (animName is null || animName.ToUpperInvariant() is "" or "NONE" or "STOP")
        {
            return;
        }

        if (!HasAnimation(animName))
        {
            Log.Error("Has no emotion : " + animName);
            return;
        }

        Object.Show();
        m_Graphic.Skeleton?.SetToSetupPose();
        m_Graphic.State?.SetAnimation(0, animName, loop: true)?.TimeScale = speed;
        fade = m_CanvasGroup?.TweenAlpha(0, m_fAnimFadeTime).After(m_fAnimPlayTime).Then(Stop);
    }

    public void Stop()
    {
        fade?.Stop();
        m_CanvasGroup?.Alpha = 1;
        Object.Hide();
    }

    public void AddAnimation(string name, bool loop)
    {
        if (HasAnimation(name))
        {
            m_Graphic.State?.AddAnimation(0, name, loop, delay: 0);
        }
    }

    public bool HasAnimation(string name) => m_Graphic.Data?.FindAnimation(name) is not null;

    protected override void OnFrame() => Object.StayReadable();
}
