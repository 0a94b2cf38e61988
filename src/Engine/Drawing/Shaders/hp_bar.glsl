// property texture _MainTex
// property color _Color 0.35 0.83 0.6 1
// property range _Percent 1
// property range _BarrierPercent 0
// property float _Max 1
// property float _BigStep 0
// property float _SmallStep 0
// property range _SmallStepSize 0

// How much of a tick covers the pixel; ticks are as wide as that many pixels.
float tick(float health, float every, float width)
{
    float steps = health / every;
    float pixel = fwidth(steps);
    // Closer than a few pixels they would only darken the bar.
    if (every <= 0.0 || pixel > 0.3 || steps < 0.5)
        return 0.0;
    return clamp(width * 0.5 + 0.5 - abs(steps - floor(steps + 0.5)) / pixel, 0.0, 1.0);
}

vec4 shade()
{
    float pixel = fwidth(uv.x);
    float filled = clamp((_Percent - uv.x) / pixel + 0.5, 0.0, 1.0);
    float guarded = clamp((_Percent + _BarrierPercent - uv.x) / pixel + 0.5, 0.0, 1.0) - filled;
    vec3 bar = _Color.rgb * filled + mix(_Color.rgb, vec3(1), 0.75) * guarded;
    float health = uv.x * _Max;
    float dark = tick(health, _BigStep, 2.0);
    if (uv.y < _SmallStepSize)
        dark = max(dark, tick(health, _SmallStep, 1.0));
    return vec4(bar * (1.0 - dark * 0.75), filled + guarded) * texture(_MainTex, uv).a * color * _Color.a;
}
