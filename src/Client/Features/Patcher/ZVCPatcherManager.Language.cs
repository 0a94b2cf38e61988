using System.Collections;

namespace Veltrane.Client;

public sealed partial class ZVCPatcherManager
{
    IEnumerator Localize()
    {
        Enter(PATCHER_STATE.SetNationCode);
        yield return SetNationCode();
        Enter(PATCHER_STATE.LoadPatcherString);
        LoadStrings(ZVCStringTable.m_NationalCode);
        Enter(PATCHER_STATE.Localizing);
        ZVCPublisherModule.Localization.ChangePatcherTextFont();
        ChooseVariants();
    }

    /// <summary>Asks in a language that is only borrowed: which ones there are depends on the server.</summary>
    IEnumerator SelectServer()
    {
        Enter(PATCHER_STATE.SetNationCodeForSelectServer);
        var language = ZVCGameOptionData.LoadLanguageCode(ZVCPublisherModule.Localization.GetDefaultLanguage());
        Log.Debug($"Set NationalCode Without Save : [{language}]");
        Enter(PATCHER_STATE.LoadPatcherStringForSelectServer);
        LoadStrings(language);
        Enter(PATCHER_STATE.SelectServer);
        m_ZVCSelectServer?.Open(bPatchScene: true);
        yield return ZVCPopupSelectServer.ProcessSelectServer();
        m_ZVCSelectServer?.Object.Hide();
        Enter(PATCHER_STATE.AddTagFromSelectedServer);
        foreach (var tag in ZVCConnectionInfo.CurrentLoginServerTagSet)
        {
            ZVMContentsVersionManager.AddTag(tag);
        }
    }

    static void LoadStrings(ZVM_NATIONAL_CODE language)
    {
        ZVCStringTable.m_NationalCode = language;
        ZVCPatcherStringList.LoadStrings("LUA_PATCH_STRING", "m_dicString", true);
    }

    static void ChooseVariants()
    {
        var voice = ZVCUIVoiceManager.LoadLocalVoiceCode();
        ZVCUIVoiceManager.SetVoiceCode(voice);
        AssetBundleManager.ActiveVariants = ZVCLocalization.GetVariants(ZVCStringTable.m_NationalCode, voice);
    }

    IEnumerator SetNationCode()
    {
        var language = ZVCGameOptionData.LoadLanguageCode(ZVM_NATIONAL_CODE.NNC_END);
        var selectable = ZVCLocalization.GetSelectLanguageSet();
        Log.Debug($"LoadLanguageCode : [{language}]");
        if (language == ZVM_NATIONAL_CODE.NNC_END)
        {
            if (ZVCPublisherModule.Localization.UseDefaultLanguageOnFirstRun())
            {
                language = DefaultLanguage(selectable);
            }
            else if (selectable.Count <= 1 || m_popupLanguageSelect is null)
            {
                language = selectable.Count == 0 ? ZVM_NATIONAL_CODE.NNC_KOREA : selectable.First();
            }
            else
            {
                yield return AskLanguage(m_popupLanguageSelect, selectable, chosen => language = chosen);
            }
        }

        Log.Debug($"Set NationalCode : [{language}]");
        ZVCGameOptionData.SaveOnlyLang(language);
        ZVCPublisherModule.Localization.SetPublisherModuleLanguage(language);
        ZVCStringTable.m_NationalCode = language;
    }

    static ZVM_NATIONAL_CODE DefaultLanguage(IReadOnlyCollection<ZVM_NATIONAL_CODE> selectable)
    {
        var language = ZVCPublisherModule.Localization.GetDefaultLanguage();
        return selectable.Count > 1 && !selectable.Contains(language) ? selectable.First() : language;
    }

    static IEnumerator AskLanguage(
        ZVCUIPopupLanguageSelect popup,
        IReadOnlyCollection<ZVM_NATIONAL_CODE> selectable,
        Action<ZVM_NATIONAL_CODE> onChosen
    )
    {
        // There is no way on without a language.
        popup.m_closeButton?.Object.Hide();
        popup.Open(selectable, onChosen);
        while (popup.IsOpen)
        {
            yield return null;
        }
    }
}
