// property texture _MainTex
// property range _SampleDist 0
// property vector _Center 0.5 0.5 0 0

vec4 shade()
{
    // The centre is counted from the lower left corner.
    vec2 away = uv - vec2(_Center.x, 1.0 - _Center.y);
    vec4 sum = texture(_MainTex, uv);
    for (int i = 1; i <= 6; i++)
        sum += texture(_MainTex, uv - away * _SampleDist * float(i) * 0.12);
    return sum / 7.0;
}
