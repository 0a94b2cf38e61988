// property texture _MainTex
// property vector _Tiling 1 1 0 0
// property texture _MaskTex
// property color _Color 1 1 1 1
// property float _Intensity 1
// property texture _DissolveTex
// property range _DissolveBlend 0
// property range _FxGlobalTransparency 0

vec4 shade()
{
    vec4 picture = texture(_MainTex, uv * _Tiling.xy + _Tiling.zw) * color * vec4(_Color.rgb * _Color.a, _Color.a);
    picture *= texture(_MaskTex, uv).a * (1.0 - _FxGlobalTransparency);
    if (_DissolveBlend > 0.0)
        picture *= smoothstep(_DissolveBlend - 0.04, _DissolveBlend + 0.04, texture(_DissolveTex, uv).r * 0.92 + 0.04);
    return vec4(picture.rgb * _Intensity, picture.a);
}
