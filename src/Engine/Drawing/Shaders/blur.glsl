// property texture _MainTex
// property vector _Offsets 0 0 0 0

vec4 shade()
{
    vec2 far = _Offsets.xy;
    return texture(_MainTex, uv) * 0.4
        + (texture(_MainTex, uv + far) + texture(_MainTex, uv - far)) * 0.15
        + (texture(_MainTex, uv + far * 2.0) + texture(_MainTex, uv - far * 2.0)) * 0.1
        + (texture(_MainTex, uv + far * 3.0) + texture(_MainTex, uv - far * 3.0)) * 0.05;
}
