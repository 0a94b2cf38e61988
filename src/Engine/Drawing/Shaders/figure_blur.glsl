// property texture _MainTex
// property range _MAXU 1
// property float _BlurSize 2

vec4 shade()
{
    vec2 texel = _BlurSize / vec2(textureSize(_MainTex, 0));
    vec4 sum = vec4(0);
    for (int y = -2; y <= 2; y++)
        for (int x = -2; x <= 2; x++)
        {
            vec2 at = uv + vec2(x, y) * texel;
            // The figure fills only a part of its texture; beyond lies what was drawn before.
            sum += at.x <= _MAXU ? texture(_MainTex, at) : vec4(0);
        }
    return sum / 25.0 * color;
}
