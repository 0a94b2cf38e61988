// property texture _MainTex
// property vector _Threshhold 0.5 0.5 0.5 0

vec4 shade()
{
    vec4 picture = texture(_MainTex, uv);
    vec3 over = max(picture.rgb - _Threshhold.rgb, vec3(0)) / max(1.0 - _Threshhold.rgb, vec3(0.01));
    // A light shines in its own colour, and little where only one channel is bright: amber would get a red halo otherwise.
    float brightness = (over.r + over.g + over.b) / 3.0;
    return vec4(picture.rgb * brightness * brightness, 1);
}
