// property texture _MainTex

vec4 shade()
{
    vec4 picture = texture(_MainTex, uv);
    return vec4(dot(picture.rgb, vec3(0.299, 0.587, 0.114)) * vec3(1.08, 0.92, 0.7), picture.a);
}
