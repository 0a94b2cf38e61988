// property texture _MainTex
// property float _Phase 0
// property float _Intens 0

vec4 shade()
{
    vec2 wave = vec2(sin(uv.y * 21.0 + _Phase) + sin(uv.x * 13.0 + uv.y * 34.0 - _Phase * 1.7), cos(uv.x * 17.0 + _Phase * 1.3));
    return texture(_MainTex, uv + wave * 0.004 * _Intens);
}
