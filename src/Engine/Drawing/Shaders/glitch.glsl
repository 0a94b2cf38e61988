// property texture _MainTex
// property color _Color 1 1 1 1
// property range _Intensity 0
// property vector _ScanLineJitter 0 1 0 0
// property vector _VerticalJump 0 0 0 0
// property float _HorizontalShake 0

float dots(float a, float b)
{
    return fract(sin(a * 12.9898 + b * 78.233) * 43758.5453);
}

vec4 shade()
{
    float jitter = dots(floor(uv.y * 128.0), floor(time * 30.0)) * 2.0 - 1.0;
    jitter *= step(_ScanLineJitter.y, abs(jitter)) * _ScanLineJitter.x;
    float jump = mix(uv.y, fract(uv.y + _VerticalJump.y), _VerticalJump.x);
    float shake = (dots(floor(time * 30.0), 2.0) - 0.5) * _HorizontalShake;
    return texture(_MainTex, fract(vec2(uv.x + jitter + shake, jump))) * color * vec4(_Color.rgb * _Color.a, _Color.a);
}
