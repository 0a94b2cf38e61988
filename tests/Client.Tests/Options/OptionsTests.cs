/*
 * Checks what the game options hold on a new device, what survives a save, how damaged volume text
 * is read and which changes are marked for the server. The constructor puts an in-memory store
 * into the static StoredSettings.Store, and Dispose puts the earlier one back. Load builds a fresh
 * options object over that store, so a second Load after Save sees only what was really stored.
 */
namespace Veltrane.Client.Tests;

public sealed class OptionsTests : IDisposable
{
    const string VolumesKey = "ZVM_LOCAL_SAVE_GAME_OPTION_SOUND_VOLUMES";

    readonly IStoredSettings before = StoredSettings.Store;
    readonly MemorySettings store = new();

    public OptionsTests() => StoredSettings.Store = store;

    public void Dispose()
    {
        StoredSettings.Store = before;
        // The frame rate is static and lies outside the store, so putting the store back would not
        // reset it.
        App.FrameRate = 0;
    }

    [Fact]
    public void A_new_device_has_its_own_beginning()
    {
        var options = Load();
        Assert.Equal((GameOptionCameraShake.Low, true, true), (options.CameraShakeLevel, options.UseBuffEffect, options.UseMemoryOptimize));

        options.Save();
        // Volumes that nobody has changed are not written, even by an explicit Save.
        Assert.False(store.Has(VolumesKey));
    }

    [Fact]
    public void What_is_saved_comes_back()
    {
        var options = Load();
        // The preset alone has to bring the limit of 30 and the missing hit effect asserted below;
        // the test sets neither itself.
        options.SetGameOptionDataByGrahpicQuality(ZVC_GAME_OPTION_GRAPHIC_QUALITY.VERY_LOW);
        // A change of -200 goes far below the range and must come back as 0, while VOICE, left
        // alone, stays at 80.
        options.ChangeSoundVolume(ZVC_GAME_OPTION_SOUND_GROUP.SE, -200);
        options.ZVM_NATIONAL_CODE = ZVM_NATIONAL_CODE.NNC_ENG;
        options.UseClassGuide = false;
        options.Save();

        var again = Load();
        Assert.Equal((30, false, false), (again.GetFrameLimit(), again.UseHitEffect, again.UseClassGuide));
        Assert.Equal(
            (0, 80),
            (again.GetSoundVolume(ZVC_GAME_OPTION_SOUND_GROUP.SE), again.GetSoundVolume(ZVC_GAME_OPTION_SOUND_GROUP.VOICE))
        );
        Assert.Equal(ZVM_NATIONAL_CODE.NNC_ENG, ZVCGameOptionData.LoadLanguageCode(ZVM_NATIONAL_CODE.NNC_END));
    }

    /// <summary>
    /// The text holds music, effects and voices in this order. "50:40" has no third value, so
    /// voices stay at 80; "loud" is no number, so effects stay at 60, yet the 30 behind it is still
    /// read.
    /// </summary>
    [Theory]
    [InlineData("50:40", 50, 40, 80)]
    [InlineData("50:loud:30:1:2", 50, 60, 30)]
    public void Volumes_that_cannot_be_read_keep_their_value(string stored, int music, int effects, int voices)
    {
        store.SetString(VolumesKey, stored);
        var options = Load();
        Assert.Equal(
            (music, effects, voices),
            (
                options.GetSoundVolume(ZVC_GAME_OPTION_SOUND_GROUP.BGM),
                options.GetSoundVolume(ZVC_GAME_OPTION_SOUND_GROUP.SE),
                options.GetSoundVolume(ZVC_GAME_OPTION_SOUND_GROUP.VOICE)
            )
        );
    }

    [Fact]
    public void Only_the_players_own_changes_go_back_to_the_server()
    {
        var options = Load();
        // With bForce the camera changes without being marked for the server; the same call
        // without it sets the mark.
        options.SetUseActionCamera(false, bForce: true);
        Assert.Equal((false, false), (options.ActionCamera, options.ChangedServerOption));

        options.SetUseActionCamera(true);
        Assert.True(options.ChangedServerOption);

        options.ePrivatePvpInviteOption = PrivatePvpInvitation.Everyone;
        Assert.True(options.ChangedPrivatePvpInvite);
        options.ConfirmPrivatePvpInvite(PrivatePvpInvitation.Everyone);
        Assert.False(options.ChangedPrivatePvpInvite);
    }

    static ZVCGameOptionData Load()
    {
        var options = new ZVCGameOptionData();
        options.LoadLocal();
        return options;
    }
}
