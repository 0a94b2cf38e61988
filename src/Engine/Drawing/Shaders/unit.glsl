// property texture _MainTex
// property color _Color 1 1 1 1
// property keyword DISSOLVE_ON
// property range _DissolveBlend 0
// property color _DissolveGlowColor 1 0.7 0.14 1
// plain without DISSOLVE_ON

float dots(vec2 at)
{
    return fract(sin(dot(floor(at), vec2(12.9898, 78.233))) * 43758.5453);
}

float noise(vec2 at)
{
    vec2 part = smoothstep(0.0, 1.0, fract(at));
    return mix(mix(dots(at), dots(at + vec2(1, 0)), part.x), mix(dots(at + vec2(0, 1)), dots(at + vec2(1, 1)), part.x), part.y);
}

vec4 shade()
{
    vec4 figure = texture(_MainTex, uv) * color * vec4(_Color.rgb * _Color.a, _Color.a);
    if (DISSOLVE_ON < 0.5)
        return figure;

    // From 0, all there, to 1, all gone; the edge glows while it eats its way.
    float grain = clamp((noise(uv * 9.0) * 0.65 + noise(uv * 23.0) * 0.35 - 0.22) / 0.56, 0.0, 1.0);
    float left = grain - _DissolveBlend * 1.12 + 0.06;
    float edge = clamp(1.0 - left / 0.06, 0.0, 1.0) * step(0.001, _DissolveBlend);
    figure.rgb = mix(figure.rgb, _DissolveGlowColor.rgb * figure.a, edge * _DissolveGlowColor.a);
    return _DissolveBlend < 0.001 ? figure : figure * step(0.0, left);
}
