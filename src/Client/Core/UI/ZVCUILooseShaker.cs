using System.Numerics;

namespace Veltrane.Client;

/// <summary>Lets a panel drift from one place near its own to the next until it is stopped.</summary>
public sealed class ZVCUILooseShaker : Component
{
    Vector2 originAnchorPos;
    Tween? drift;

    /// <summary>Limits of each offset, in units.</summary>
    public float min = -30;

    public float max = 30;

    /// <summary>Seconds of one drift.</summary>
    public float durationTime = 2;

    public Ease[] EasingType = [Ease.InBounce, Ease.OutElastic, Ease.InOutBounce, Ease.InOutBack, Ease.OutCirc];

    public void StartShake()
    {
        StopShake();
        drift = Object
            .TweenAnchored(originAnchorPos + new Vector2(GetRandValue(), GetRandValue()), durationTime)
            .Eased(GetRandEaseType())
            .Then(StartShake);
    }

    public void StopShake() => drift?.Stop();

    public void CleanUp()
    {
        StopShake();
        Object.AnchoredPosition = originAnchorPos;
    }

    protected override void OnCreated() => originAnchorPos = Object.AnchoredPosition;

    protected override void OnDeactivated() => CleanUp();

    float GetRandValue() => float.Lerp(min, max, Random.Shared.NextSingle());

    Ease GetRandEaseType() => EasingType.Length > 0 ? EasingType[Random.Shared.Next(EasingType.Length)] : Ease.InOutSine;
}
