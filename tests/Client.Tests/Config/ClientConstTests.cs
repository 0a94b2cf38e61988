namespace Veltrane.Client.Tests;

public sealed class ClientConstTests : IDisposable
{
    const string FileName = "LUA_CLIENT_CONST";

    public void Dispose() => ZVMLua.Source = new ScriptTexts();

    [Theory]
    [InlineData("Dive = { fAutoSpeed = 2 } Cutscen = { fNextTalkChangeSpeedWhenAuto_Fast = 0.8 }", 2, 0.8, 0.8, 0.8, 1)]
    [InlineData("Cutscen = { fNextTalkChangeSpeedWhenAuto_Normal = 3, fNextTalkChangeSpeedWhenAuto_Slow = 4 }", 1, 1, 3, 4, 2)]
    public void What_is_left_out_is_reported_and_follows_what_is_there(
        string table,
        float dive,
        float fast,
        float normal,
        float slow,
        int errorCount
    )
    {
        ZVMLua.Source = new ScriptTexts { [FileName] = table };
        var errors = LogLines.Of(static () => ZVCClientConst.LoadFromLUA(FileName));

        Assert.Equal(
            (dive, fast, normal, slow),
            (
                ZVCClientConst.DiveAutoSpeed,
                ZVCClientConst.NextTalkChangeSpeedWhenAuto_Fast,
                ZVCClientConst.NextTalkChangeSpeedWhenAuto_Normal,
                ZVCClientConst.NextTalkChangeSpeedWhenAuto_Slow
            )
        );
        Assert.Equal(errorCount, errors.Count);
        Assert.StartsWith("fail loading lua file:" + FileName, errors[^1], StringComparison.Ordinal);
    }
}
