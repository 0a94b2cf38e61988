// property texture _MainTex
// property color _Color 1 1 1 1
// property float _subIntense 0

vec4 shade()
{
    vec4 word = texture(_MainTex, uv) * color * vec4(_Color.rgb * _Color.a, _Color.a);
    // Wiped in from the left, leaning like the letters.
    return word * clamp((_subIntense * 1.3 - uv.x - (1.0 - uv.y) * 0.15) * 12.0, 0.0, 1.0);
}
