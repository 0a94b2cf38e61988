namespace Veltrane.Client.Tests;

public sealed class KoreanTests
{
    [Theory]
    [InlineData("사과(을)를", "사과를")]
    [InlineData("책(을)를", "책을")]
    [InlineData("서울(으)로", "서울로")]
    [InlineData("집(으)로", "집으로")]
    [InlineData("바다(으)로", "바다로")]
    [InlineData("(이)가 앞", "이 앞")]
    [InlineData("ABC(은)는", "ABC는")]
    [InlineData("철수 (와)과", "철수 와")]
    [InlineData("책, (와)과 <b>집</b>(이)가", "책, 과 <b>집</b>이")]
    [InlineData("(없음)", "(없음)")]
    public void Particles_follow_the_last_sound(string text, string expected) => Assert.Equal(expected, Korean.ReplaceJosa(text));
}
