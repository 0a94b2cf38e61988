using static Veltrane.Client.ZVCSoundManager;

namespace Veltrane.Client.Tests;

/// <summary>Sounds on the real mixer, without a sound card.</summary>
public sealed class SoundTests : IDisposable
{
    readonly ShellStage stage = new();

    public SoundTests() => stage.UntilScen(ZVM_SCEN_ID.NSI_LOGIN);

    public void Dispose() => stage.Dispose();

    [Theory]
    [InlineData(1200, 500, 0.3f)]
    [InlineData(600, 500, 0.4f)]
    [InlineData(400, 500, 1)]
    [InlineData(5000, 0, 1)]
    public void Distance_takes_loudness_and_never_all_of_it(float distance, float range, float expected) =>
        Assert.Equal(expected, GetFinalVoiceVolume(distance, range, 1) / GetFinalVoiceVolume(0, 0, 1), 3);

    [Fact]
    public void A_faded_piece_stays_silent_until_the_next_one()
    {
        PlayMusic("UI_LOBBY", true, 1, true, 0);
        Frames(1.5f);
        Assert.True(GetAudioSource() is { IsPlaying: true, Volume: > 0 });

        FadeOutMusic();
        Frames(3);
        Assert.False(GetAudioSource()!.IsPlaying);

        PlayMusic("UI_LOBBY", true, 1, false, 0);
        Frames(1.5f);
        Assert.True(GetAudioSource() is { IsPlaying: true, Volume: > 0 });
    }

    [Fact]
    public void Equal_effects_in_one_moment_make_room_for_each_other()
    {
        ListSounds("FX_SHOT", "FX_HIT");

        PlaySound("FX_SHOT", 1, 0, 0);
        PlaySound("FX_SHOT", 1, 0, 0);
        PlaySound("FX_HIT", 1, 0, 0);
        var loudest = Heard().Max();
        Assert.Equal([loudest / 2, loudest, loudest], Heard().Order());

        Frames(1);
        PlaySound("FX_SHOT", 1, 0, 0);
        Assert.Equal([loudest], Heard());

        static IEnumerable<float> Heard() =>
            World
                .Find("ZVM_SOUND")!
                .GetComponentsBelow<AudioSource>()
                .Where(static source => source.IsPlaying && source.Clip!.Name.StartsWith("FX_", StringComparison.Ordinal))
                .Select(static source => source.Volume);
    }

    [Fact]
    public void What_a_fight_repeats_is_heard_in_turns()
    {
        ListSounds("FX_BLOW", "FX_BLOW_2", "FX_BLOW_3", "FX_SINGLE");
        Assert.Equal(["FX_BLOW", "FX_BLOW_2", "FX_BLOW_3", "FX_BLOW"], Enumerable.Range(0, 4).Select(static _ => NextTake("FX_BLOW")));
        Assert.Equal(["FX_SINGLE", "FX_SINGLE"], Enumerable.Range(0, 2).Select(static _ => NextTake("FX_SINGLE")));
    }

    static void ListSounds(params string[] names)
    {
        const string Files = "LUA_ASSET_BUNDLE_FILE_LIST";
        var rows = string.Join(", ", names.Select(static name => $$"""{ "{{name}}", "ab_sound" }"""));
        ZVMLua.Source = new ScriptTexts { [Files] = $$"""AssetBundleFileList = { {{rows}} }""" };
        ZVCAssetResourceManager.LoadAssetBundleNamingFromLua("AB_SCRIPT", Files);
    }

    static void Frames(float seconds)
    {
        for (var left = seconds; left > 0; left -= 1f / 30)
        {
            ShellStage.Frame(1f / 30);
        }
    }
}
