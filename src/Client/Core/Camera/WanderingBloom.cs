/*
 * Draws a random bloom strength between 1 and 2, lets a tracked value move there over four
 * seconds, and hands its present value to ZVCCamera at each Update.
 */
namespace Veltrane.Client;

/// <summary>Lights that breathe: the bloom of a quiet scene drifts between two strengths.</summary>
sealed class WanderingBloom
{
    const float Weakest = 1;
    const float Strongest = 2;
    const float Seconds = 4;

    readonly ZVMTrackingFloat m_BloomIntensity = new();

    public void Update()
    {
        m_BloomIntensity.Update(Time.Delta);
        if (!m_BloomIntensity.IsTracking())
        {
            // A draw of 0.25 aims at 1.25.
            m_BloomIntensity.SetTracking(
                Weakest + (Random.Shared.NextSingle() * (Strongest - Weakest)),
                Seconds,
                TRACKING_DATA_TYPE.TDT_SLOWER
            );
        }

        ZVCCamera.SetBloomIntensity(m_BloomIntensity.GetNowValue());
    }
}
