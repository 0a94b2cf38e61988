namespace Veltrane.Model;

/// <summary>Odds of the four grades, in percent.</summary>
public readonly record struct RatioData(float ratio_SSR, float ratio_SR, float ratio_R, float ratio_N);
