// property texture _MainTex
// property color _Color 1 1 1 1

vec4 shade()
{
    vec4 figure = texture(_MainTex, uv);
    // The tint comes after the grey: holograms are grey figures in blue light.
    return vec4(vec3(dot(figure.rgb, vec3(0.299, 0.587, 0.114))), figure.a) * color * vec4(_Color.rgb * _Color.a, _Color.a);
}
