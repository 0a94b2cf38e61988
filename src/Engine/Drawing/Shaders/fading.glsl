// property texture _MainTex
// property color _Color 1 1 1 1
// property range _FxGlobalTransparency 0
// plain without _FxGlobalTransparency

vec4 shade()
{
    return texture(_MainTex, uv) * color * (1.0 - _FxGlobalTransparency);
}
