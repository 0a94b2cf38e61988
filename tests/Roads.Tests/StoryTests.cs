/*
 * Plays films, cutscenes, the greeting at home and unit voices through the running client, each
 * test in a road of its own. Films are timed from the call to the message that ends them, and
 * cutscenes are counted by their closing callback. The greeting and the voices are checked through
 * what their managers answer, together with what the screen shows. Missing films, pictures and
 * characters are part of the tests: playback has to end with them as well.
 */
using static Veltrane.Client.ZVCUIComVideoPlayer;

namespace Veltrane.Roads.Tests;

[Collection(OwnProcess.BeginsFirst)]
public sealed class StoryTests
{
    [Fact]
    public Task A_film_takes_its_time_at_its_speed_and_a_lost_or_damaged_one_says_so() =>
        OwnProcess.Play(
            "rookie",
            static road =>
            {
                var video = ZVCCamera.GetSubUICameraVideoPlayer()!;
                // The time runs until the message is heard, so each range leaves room for a few
                // frames. At speed 2 a range of 2.4 to 2.7 seconds stands for a film of 4.8 to
                // 5.4.
                Assert.InRange(SecondsOf("Rearmament_Intro.mp4", speed: 1, eVideoMessage.PlayComplete), 1.4, 1.7);
                Assert.InRange(SecondsOf("Morning.mp4", speed: 2, eVideoMessage.PlayComplete), 2.4, 2.7);
                Assert.InRange(SecondsOf("Lost.mp4", speed: 1, eVideoMessage.PlayFailed), 0, 0.2);

                var path = PathOf("Morning.mp4", ".webp");
                var damaged = Path.GetTempFileName();
                // Forty bytes leave a file that exists but breaks off early, which is another case
                // than the lost film above.
                File.WriteAllBytes(damaged, File.ReadAllBytes(path)[..40]);
                var player = new SceneObject("Damaged").Attach(new VideoPlayer { File = damaged });
                player.Play();
                // Deleted ahead of the assertion, so that a failing test leaves no file behind.
                File.Delete(damaged);
                Assert.True(player is { HasFailed: true, IsPlaying: false });

                // A looping film gives no end to wait for, so it is looked at after a few frames
                // and then stopped by hand.
                video.Play("Rearmament_Intro.mp4", bLoop: true, bForcePlay: true);
                road.Frames(4);
                Assert.True(video.IsPlaying());
                video.Stop();

                double SecondsOf(string film, float speed, eVideoMessage end)
                {
                    // The clock is read before the film is asked for, so the time to open it
                    // counts too. Messages other than the awaited one are kept in the list and do
                    // not end the wait.
                    var (heard, start) = (new List<eVideoMessage>(), Time.UnscaledNow);
                    video.SetPlaybackSpeed(speed);
                    video.Play(film, bLoop: false, bPlaySound: true, heard.Add, bForcePlay: true);
                    road.Until(() => heard.Contains(end), $"{end} of {film}");
                    return Time.UnscaledNow - start;
                }
            }
        );

    [Fact]
    public Task Every_cutscene_plays_to_its_end_by_itself_and_so_does_one_that_names_what_is_not_there() =>
        OwnProcess.Play(
            "rookie",
            static road =>
            {
                road.WatchCutscenes();
                road.Patience = 1500;
                StoredSettings.Store.SetInt("ZVM_LOCAL_SAVE_CUTSCEN_AUTO", 1);
                var player = ZVCUICutScenPlayer.Instance!;
                // The cutscenes go in as one queue with one callback, so a single end is expected
                // for all of them together.
                PlayOut(done => player.Play(new Queue<string>(ZVCCutScenManager.GetCutScenTempletStrIDList()), 0, done));

                road.Allow("NOBODY");
                road.Allow("NOWHERE");
                // Each cut names something missing: a speaker, a background with its image, a
                // jump's target and a film. The last also waits for a click, which nobody gives
                // unless a choice is open.
                List<ZVCCutTemplet> cuts =
                [
                    new() { m_CharStrID = "NOBODY", m_Talk = "Hello" },
                    new() { m_BGFileName = "NOWHERE", m_ImageName = "NOWHERE" },
                    new() { m_Action = ZVCCutTemplet.eCutsceneAction.JUMP, m_ActionStrKey = "NOWHERE" },
                    new() { m_MovieName = "Lost.mp4", m_bWaitClick = true },
                ];
                road.Allow("nowhere");
                PlayOut(done => player.Play(new ZVCCutScenTemplet { m_listCutTemplet = cuts }, 0, done));

                void PlayOut(Action<ZVCUICutScenPlayer.CutScenCallBack> play)
                {
                    var ends = 0;
                    play(() => ends++);
                    while (player.IsPlaying())
                    {
                        road.Until(() => !player.IsPlaying() || player.m_objSelectionRoot.IsActive, "a choice or the end");
                        // The first choice is taken. When the wait is over because the player has
                        // stopped, this clicks once more, so the count below also shows that a
                        // late click brings no second end.
                        player.m_aSelectionButtons[0].PointerClick.Invoke();
                    }

                    Assert.Equal(1, ends);
                }
            }
        );

    [Fact]
    public Task Home_greets_once_when_the_greeting_is_due() =>
        OwnProcess.Play(
            "rookie",
            static road =>
            {
                road.WatchCutscenes();
                var greeting = ZVCLoginCutSceneManager.Templets.Single();
                StoredSettings.Store.SetInt($"LOGIN_CUT_SCENE_KEY_{road.User.m_UserUID}_{greeting.Key}", 0);
                // The stored value is set to 0 first, so this answer comes from the greeting's
                // condition and not from an earlier showing.
                Assert.False(ZVCLoginCutSceneManager.CheckLoginCutScene());

                greeting.m_CondType = EventUnlockCond.None;
                // Home has to be entered anew for the greeting to come, hence the way through the
                // shop.
                road.GoToScene(ZVM_SCEN_ID.NSI_SHOP);
                road.Click("Home");
                road.ReadUntil("in the paper");
                road.Press(Key.Escape);
                road.Expect("Operation");
                // The condition is still None here, so only the showing itself can have made the
                // answer false.
                Assert.False(ZVCLoginCutSceneManager.CheckLoginCutScene());
            }
        );

    [Fact]
    public Task A_voice_is_the_skin_s_the_base_unit_s_or_a_shared_one_and_gives_way_by_priority_with_its_subtitle() =>
        OwnProcess.Play(
            "rookie",
            static road =>
            {
                const VOICE_BUNDLE Anywhere = VOICE_BUNDLE.SKIN | VOICE_BUNDLE.UNIT | VOICE_BUNDLE.COMMON;
                // The order counts: the skin's bundle comes before the base unit's. Without a
                // skin, as in the next line, a variant of the unit still finds the base unit's
                // voice.
                Assert.Equal(["MAREN_RAINCOAT", "ZVM_UNIT_MAREN"], Bundles("ZVM_UNIT_MAREN", 100101));
                Assert.Equal(["ZVM_UNIT_MAREN"], Bundles("ZVM_UNIT_MAREN_LAST_TRAIN", 0));
                Assert.Equal(["PAPER"], Bundles("ZVM_UNIT_MEMO", 0));
                Assert.Empty(Bundles("ZVM_UNIT_HUSK", 0));
                Assert.Equal(
                    2,
                    ZVCUIPopupVoice.ListLines("ZVM_UNIT_MAREN", 100101, false).Count(static one => one.voiceBundle == VOICE_BUNDLE.SKIN)
                );

                var victory = ZVCUIVoiceManager.PlayVoice(VOICE_TYPE.VT_BATTLE_VICTORY, 1001);
                road.Frame();
                // A request that has to give way returns the number of the voice that is already
                // playing. One that wins gets a new and higher number, as the next line checks.
                Assert.Equal(victory, ZVCUIVoiceManager.PlayVoice(VOICE_TYPE.VT_TOUCH, 1003));
                Assert.True(ZVCUIVoiceManager.PlayVoice(VOICE_TYPE.VT_BATTLE_FAIL, 1003, bShowCaption: true) > victory);

                var subtitles = ZVCUIManager.ZVCUIOverlayCaption!.Object;
                Assert.True(subtitles.ActiveSelf);
                ZVCUIVoiceManager.StopVoice();
                Assert.False(subtitles.ActiveSelf);

                // Cuts the common prefix off by its length, so AB_UI_UNIT_VOICE_PAPER is compared
                // as PAPER.
                static IEnumerable<string> Bundles(string unit, int skin) =>
                    ZVCUIVoiceManager
                        .GetAssetList(unit, skin, "TOUCH", Anywhere)
                        .Select(static clip => clip.m_BundleName["AB_UI_UNIT_VOICE_".Length..]);
            }
        );
}
