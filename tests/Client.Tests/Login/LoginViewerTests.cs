/*
 * Drives the login screen of a started client through its own controls and checks what is shown
 * and what is stored. Each test first brings the shell stage to the login scene, because Viewer
 * reaches the screen through the scene manager. The edition test also swaps the static publisher
 * factory, which Dispose restores after the stage is gone.
 */
using static Veltrane.Client.ZVCPublisherModule;

namespace Veltrane.Client.Tests;

public sealed class LoginViewerTests : IDisposable
{
    readonly Func<SceneObject, ZVCPublisherModule> factory = Factory;
    readonly ShellStage stage = new();

    ZVCUILoginViewer Viewer => stage.Manager.Get_SCEN_LOGIN()!.LoginViewerUI!;

    public void Dispose()
    {
        stage.Dispose();
        Factory = factory;
    }

    [Theory]
    [InlineData(ePublisherType.None, "Tessal Account Language")]
    [InlineData(ePublisherType.TL_Gamebase, "Tessal Account Plate")]
    [InlineData(ePublisherType.MorlenQob, "Tessal Morlen Account Plate")]
    [InlineData(ePublisherType.STEAM, "Tessal")]
    [InlineData(ePublisherType.Pirrek, "Pirrek Message Notice Account Plate")]
    public void Each_edition_shows_its_own_controls_and_no_others(ePublisherType edition, string expected)
    {
        SignedInPublisher.Type = edition;
        // The present publisher goes before the factory is replaced, so that the login scene meets
        // a SignedInPublisher of the chosen edition.
        Instance.Object.DestroyNow();
        Factory = static owner => owner.AddComponent<SignedInPublisher>();
        stage.UntilScen(ZVM_SCEN_ID.NSI_LOGIN);
        Viewer.m_objNUF_LOGIN_DEV_LOGIN.Show();

        string[] names = ["Tessal", "Morlen", "Pirrek", "NUF_LOGIN_MESSAGE", "Notice", "Code", "Account", "Plate", "Language", "Level"];
        // Names are joined in the order of the array, so each expected string must keep that
        // order. "Pirrek Message Notice Account Plate" is compared as "Pirrek NUF_LOGIN_MESSAGE
        // Notice Account Plate".
        Assert.Equal(expected.Replace("Message", "NUF_LOGIN_MESSAGE", StringComparison.Ordinal), string.Join(' ', names.Where(IsShown)));
    }

    [Fact]
    public void A_chosen_language_is_stored_for_the_next_start_and_a_closed_question_changes_nothing()
    {
        stage.UntilScen(ZVM_SCEN_ID.NSI_LOGIN);
        // A known stored value makes it visible that closing without the callback writes nothing.
        ZVCGameOptionData.SaveOnlyLang(ZVM_NATIONAL_CODE.NNC_KOREA);
        Viewer.m_comBtnLanguageSelect!.PointerClick.Invoke();
        ZVCUIPopupLanguageSelect.Instance!.CloseWithoutCallback();
        Assert.Equal(ZVM_NATIONAL_CODE.NNC_KOREA, ZVCGameOptionData.LoadLanguageCode(ZVM_NATIONAL_CODE.NNC_END));

        Viewer.m_comBtnLanguageSelect!.PointerClick.Invoke();
        ZVCUIPopupLanguageSelect.Instance.OnTglLanguage(true, (int)ZVM_NATIONAL_CODE.NNC_ENG);
        ZVCUIPopupLanguageSelect.Instance.Close();
        Assert.Equal(ZVM_NATIONAL_CODE.NNC_ENG, ZVCGameOptionData.LoadLanguageCode(ZVM_NATIONAL_CODE.NNC_END));
    }

    [Fact]
    public void A_typed_server_address_is_stored_and_counts_for_a_sign_in_by_touch()
    {
        stage.UntilScen(ZVM_SCEN_ID.NSI_LOGIN);
        Viewer.m_NUF_LOGIN_DEV_SERVER_LIST!.Show();
        Viewer.m_IFServerAddress!.Activate();
        Viewer.m_IFServerAddress.Text = "127.0.0.2:7100";
        Selection.Clear();
        Viewer.TouchLogin();

        // The typed text is split at the colon into the address and the port, while the setting
        // below keeps it whole.
        Assert.Equal(("127.0.0.2", 7100), (ZVCConnectionInfo.ServiceIP, ZVCConnectionInfo.ServicePort));
        Assert.Equal("127.0.0.2:7100", StoredSettings.Store.GetString("ZVM_LOCAL_SAVE_KEY_LOGIN_SERVER_LAST_EDITED"));
    }

    /// <summary>
    /// The pattern is also false for null, so a control that is not found counts as hidden.
    /// </summary>
    bool IsShown(string name) => Viewer.Object.FindDeep(name) is { IsActive: true };
}
