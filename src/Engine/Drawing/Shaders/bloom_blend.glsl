// property texture _MainTex
// property texture _ColorBuffer
// property float _Intensity 0.5

vec4 shade()
{
    vec3 light = clamp(texture(_MainTex, uv).rgb * _Intensity, 0.0, 1.0);
    vec4 picture = texture(_ColorBuffer, uv);
    // Bright places take less, so that they never burn out.
    return vec4(picture.rgb + light * (1.0 - picture.rgb), picture.a);
}
