// property texture _MainTex
// property color _Color 1 1 1 1

// The colour falls on the picture as light does, the more of it the farther it is from white. White leaves it as it is.
vec4 shade()
{
    vec4 picture = texture(_MainTex, uv);
    vec3 light = color.rgb / max(color.a, 0.001);
    float strength = 1.0 - min(light.r, min(light.g, light.b));
    return vec4(picture.rgb + (picture.a - picture.rgb) * light * strength, picture.a) * color.a;
}
