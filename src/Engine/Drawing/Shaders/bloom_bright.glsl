// property texture _MainTex
// property vector _Threshhold 0.5 0.5 0.5 0

vec4 shade()
{
    vec4 picture = texture(_MainTex, uv);
    return vec4(max(picture.rgb - _Threshhold.rgb, vec3(0)) / max(1.0 - _Threshhold.rgb, vec3(0.01)), 1);
}
